import { observer } from 'mobx-react-lite';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { useLoad } from '../../kit/list/useLoad';
import { useReload } from '../../kit/list/useReload';
import { Pager } from '../../kit/tabs/Pager';
import { PictureTabs } from '../../kit/tabs/PictureTabs';
import { onEvent } from '../../platform/analytics';
import { resourceList } from '../../resources/resourceList';
import { sports } from '../../sport/Sport';
import { matchTab } from './MatchTabController';
import { SportView } from './SportView';

/** The tab "赛事": football and basketball side by side. */
export default observer(function MatchTabView() {
  const tab = matchTab();
  const { sportIndex, current } = tab;
  const { event, configRoute, filterRoute } = current.sport;

  // While the page is covered, or another bottom tab is on show, it runs no effects.
  useReload(10, current.list.matches);
  // Without a connection at the start, the hot lists are still missing.
  useLoad(...tab.sports.map(({ sport }) => resourceList(sport.hotLists)));

  function goSetting() {
    onEvent(event, { [event]: 1 });
    void pages.push(configRoute);
  }

  return (
    <div className="flex h-full flex-col bg-ground">
      <header className="app-bar">
        <button type="button" aria-label="设置" className="justify-self-start px-16 py-10" onClick={goSetting}>
          <AssetImage name="match_config.png" width={24} height={24} />
        </button>
        <PictureTabs
          tabs={sports}
          index={sportIndex}
          onIndex={index => {
            onEvent('bspd_dbqhl', { bspd_dbqhl: '' });
            tab.changeSport(index);
          }}
        />
        <button
          type="button"
          aria-label="筛选"
          className="justify-self-end px-16 py-10"
          onClick={() => void pages.push(filterRoute, { args: current.names.tag })}
        >
          <AssetImage name="match_filter.png" width={22} />
        </button>
      </header>
      <Pager index={sportIndex} onIndex={index => tab.changeSport(index)}>
        {tab.sports.map(sport => (
          <section key={sport.sport.key} className="h-full">
            {!tab.loading && <SportView sport={sport} />}
          </section>
        ))}
      </Pager>
    </div>
  );
});
