import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { TabBar } from '../../kit/tabs/TabBar';
import type { Swipe } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import type { MatchDetailController } from './MatchDetailController';

interface Props {
  match: MatchDetailController;
  swipe: Swipe;
  className: string;
}

export const DetailTabBar = observer(({ match, swipe, className }: Props) => {
  const { tabs, sport } = match;
  const labels = useMemo(() => tabs.map(title => <Label key={title} match={match} title={title} />), [match, tabs]);
  const tap = (index: number) => {
    onEvent('bsxq', { bsxq: sport.tabs.find(({ title }) => title === tabs[index])!.event });
    match.show(index);
  };
  return (
    <TabBar
      layout="around"
      // Eight tabs have room on the narrowest phone, too: nobody would look for one behind its edge.
      className={`h-40 bg-white text-16 max-[350px]:text-14 ${className}`}
      tabClass="px-4 max-[350px]:px-2"
      labels={labels}
      index={match.index}
      onIndex={tap}
      swipe={swipe}
    />
  );
});

const Label = observer(({ match, title }: { match: MatchDetailController; title: string }) => (
  <>
    {title}
    {match.hasNews(title) && <span className="mb-10 ml-2 size-6 rounded-full bg-brand" />}
  </>
));
