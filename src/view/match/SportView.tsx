import { observer } from 'mobx-react-lite';
import type { ListTab } from '../../controller/match/list/ListTab';
import type { SportTabs } from '../../controller/match/list/MatchTabController';
import { Utils } from '../../utils/Utils';
import { NetworkImage } from '../../widgets/NetworkImage';
import { Pager } from '../../widgets/tabs/Pager';
import { TabBar } from '../../widgets/tabs/TabBar';
import { useSwipe } from '../../widgets/tabs/useSwipe';
import { DayTabView } from './DayTabView';
import { FocusTabView, ListTabView } from './ListTabView';

/** The match lists of a sport side by side. */
export const SportView = observer(({ sport: tabs }: { sport: SportTabs }) => {
  const swipe = useSwipe();
  const { event } = tabs.sport;
  const tap = (index: number) => {
    Utils.onEvent(event, { [event]: String(index + 2) });
    tabs.changeTab(index);
  };
  return (
    <div className="flex h-full flex-col">
      <TabBar
        layout="around"
        className="h-40 bg-white text-16"
        labels={tabs.tabs.map(labelOf)}
        index={tabs.index}
        onIndex={tap}
        swipe={swipe}
      />
      <Pager index={tabs.index} onIndex={index => tabs.changeTab(index)} swipe={swipe}>
        {tabs.tabs.map((tab, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two hot lists may have one label
          <TabView key={i} tab={tab} tabs={tabs} />
        ))}
      </Pager>
    </div>
  );
});

const labelOf = ({ label, alt = '' }: ListTab) =>
  label.includes('http') ? <NetworkImage src={label} alt={alt} className="h-29 object-contain" /> : label;

function TabView({ tab, tabs }: { tab: ListTab; tabs: SportTabs }) {
  if (tab.kind === 'focus') return <FocusTabView tab={tab} onFollow={() => tabs.changeMatchTab()} />;
  return tab.kind === 'schedule' || tab.kind === 'end' ? <DayTabView tab={tab} /> : <ListTabView tab={tab} />;
}
