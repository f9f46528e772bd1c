import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useController, usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { PageFrame } from '../../kit/PageFrame';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { LeagueContext } from './LeagueContext';
import { LeagueDetailController } from './LeagueDetailController';
import { LeagueHeader } from './LeagueHeader';
import { LeagueTabView } from './LeagueTabView';
import { SeasonButton } from './SeasonButton';

/** The page of a league: what it is, and all that is told of its seasons. */
export default observer(function LeagueDetailPage({ args: id }: { args: number }) {
  const { params } = usePage();
  const controller = useController(() => new LeagueDetailController(id, params));
  const { channel } = controller;
  // Only a failure, or that there is no such league, stands on a sheet of its own.
  const isBare = !channel.value && channel.phase !== 'loading';
  return (
    <PageFrame className="bg-[#20232d]" barClass="bg-transparent text-white" leadingColor="white">
      <AssetImage name="channel_background.png" className="absolute inset-x-0 top-0 -z-1 h-320 w-full object-cover" />
      <div className={`flex min-h-0 flex-1 flex-col ${isBare ? 'rounded-t-10 bg-white' : ''}`}>
        <LoadingWidget load={channel} loadingView={<Sheet className="mt-123" />}>
          {() => (
            <>
              <LeagueHeader controller={controller} />
              <Tabs controller={controller} />
            </>
          )}
        </LoadingWidget>
      </div>
    </PageFrame>
  );
});

const Tabs = observer(({ controller }: { controller: LeagueDetailController }) => {
  const { league } = controller;
  const tabs = useTabs(league.index, index => league.show(index));
  return (
    <Sheet>
      <div className="flex shrink-0 items-center pr-12">
        <TabBar labels={league.tabs} {...tabs} className="h-40 min-w-0 flex-1 text-15" />
        <SeasonButton league={league} onSeason={index => controller.chooseSeason(index)} />
      </div>
      <LeagueContext value={league}>
        <Pager {...tabs}>
          {league.tabs.map(title => (
            <LeagueTabView key={title} title={title} />
          ))}
        </Pager>
      </LeagueContext>
    </Sheet>
  );
});

/** What lies below the header; empty in its place until the league comes. */
const Sheet = ({ className = '', children = <LateSpinner /> }: { className?: string; children?: ReactNode }) => (
  <div className={`flex min-h-0 flex-1 flex-col overflow-hidden rounded-t-10 bg-white ${className}`}>{children}</div>
);
