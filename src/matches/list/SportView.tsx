import { observer } from 'mobx-react-lite';
import { usePagesAhead } from '../../kit/list/usePagesAhead';
import { NetworkImage } from '../../kit/NetworkImage';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import { DayTabView } from './DayTabView';
import type { ListTab } from './ListTab';
import { FocusTabView, ListTabView } from './ListTabView';
import type { SportTabs } from './SportTabs';

/** The match lists of a sport side by side. */
export const SportView = observer(({ sport: tabs }: { sport: SportTabs }) => {
  const pager = useTabs(tabs.index, index => tabs.changeTab(index));
  const { event } = tabs.sport;
  usePagesAhead(tabs.sport.matchRoute, tabs.sport.configRoute);
  const tap = (index: number) => {
    onEvent(event, { [event]: String(index + 2) });
    tabs.changeTab(index);
  };
  return (
    <div className="flex h-full flex-col">
      <TabBar
        layout="around"
        className="h-40 bg-white text-16"
        labels={tabs.tabs.map(labelOf)}
        {...pager}
        onIndex={tap}
      />
      <Pager {...pager}>
        {tabs.tabs.map(tab => (
          <TabView key={tab.id} tab={tab} tabs={tabs} />
        ))}
      </Pager>
    </div>
  );
});

const labelOf = ({ names: { label, alt = '' } }: ListTab) =>
  label.includes('http') ? (
    <NetworkImage src={label} alt={alt} instead={alt} className="h-29 min-w-32 object-contain" />
  ) : (
    label
  );

function TabView({ tab, tabs }: { tab: ListTab; tabs: SportTabs }) {
  if (tab.kind === 'focus') return <FocusTabView tab={tab} onFollow={() => tabs.changeMatchTab()} />;
  return tab.days ? <DayTabView tab={tab} /> : <ListTabView tab={tab} />;
}
