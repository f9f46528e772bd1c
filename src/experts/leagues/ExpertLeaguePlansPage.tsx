/*
 * Shows the plans of one expert in one league as a paged list, under a header with the league's
 * logo, name and content. The league item in the page's args supplies both the header and the ids
 * for the requests; without one, the ids are null.
 */
import { useState } from 'react';
import { PagedList } from '../../core/PagedList';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { useVisits } from '../../kit/list/useVisits';
import { NetworkImage } from '../../kit/NetworkImage';
import { PageFrame } from '../../kit/PageFrame';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { PlanApi } from '../../plans/PlanApi';
import { PlanCard } from '../../plans/PlanCard';
import type { Rows } from '../../plans/Rows';
import type { ExpertLeagueItemEntity } from '../home/ExpertLeagueEntity';

/** The plans of an expert in one league. */
export default function ExpertLeaguePlansPage({ args: league }: { args: ExpertLeagueItemEntity | null }) {
  const { expertId = null, sportsId = null, leagueId = null } = league ?? {};
  // The initialiser runs once, so the list and its loaded pages survive a new render. Its loader
  // keeps the ids of the first render.
  const [plans] = useState(
    () =>
      new PagedList((page, how) => PlanApi.getExpertLeaguePlan(expertId, sportsId, leagueId, page, how), {
        personal: 'partly',
      }),
  );
  useVisits(plans);
  return (
    <PageFrame title={league?.expertName}>
      <div className="flex shrink-0 items-center gap-8 px-16 py-10">
        <NetworkImage src={league?.leagueLogo} className="size-28 object-contain" />
        <span className="min-w-0 flex-1 truncate font-medium">{league?.leagueName}</span>
        <span className="text-brand">{league?.content}</span>
      </div>
      <PagedRows list={plans} cell={Plan} rowHeight={160} empty="暂无相关方案" loadingView={<LoadingExpertList />} />
    </PageFrame>
  );
}

/**
 * Declared outside the page so that the component stays the same from render to render and rows
 * are not mounted anew.
 */
const Plan = ({ row }: CellProps<Rows>) => <PlanCard row={row} hideExpert />;
