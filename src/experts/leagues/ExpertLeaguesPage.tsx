/*
 * Lists the leagues of one expert as a table and opens the plans of a league when its row is
 * tapped. A single Loaded feeds the page: pulling down calls its reload, and LoadingWidget hands
 * its value to the rows. The column for the hit ratio hangs on a feature switch, which the header
 * and the rows share.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { RefreshList } from '../../kit/list/RefreshList';
import { PageFrame } from '../../kit/PageFrame';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { ExpertApi } from '../ExpertApi';
import { ExpertLeagueItemEntity } from '../home/ExpertLeagueEntity';
import type { UserHomeEntity } from '../home/UserHomeEntity';

/** A row of three columns. */
const columns = 'grid h-40 grid-cols-3 items-center px-26 *:nth-2:text-center *:nth-3:text-right';

/** A line to the row before. */
const divided =
  "relative before:absolute! before:inset-x-16 before:top-0 before:border-line before:border-t-[0.5px] before:content-['']";

/** How an expert has done in each league. */
export default observer(function ExpertLeaguesPage({ args: expert }: { args: UserHomeEntity | null }) {
  // Created once and kept across renders; a new Loaded on each render would lose what has been
  // fetched.
  const [leagues] = useState(() => new Loaded(how => ExpertApi.getExpertLeagues(expert?.userId ?? '', how)));
  // When this is off, the third cell is left out of the header and of the rows together, while the
  // grid keeps its three columns, so the first two stay where they are.
  const { expertRecord } = FeatureSwitches;
  // The key joins both ids, as a league id alone might occur in two sports: sport 1 with league 7
  // gives "1 7". Row 0 gets no dividing line, and a missing content or hit ratio shows a dash. The
  // args for the next page are built from the expert and the league together.
  return (
    <PageFrame title="联赛分布" leadingColor="white" barClass="bg-transparent text-white" className="bg-brand">
      <AssetImage name="user_header_bg.png" className="-z-1 absolute inset-x-0 top-0 w-full max-w-none" />
      <div className="relative min-h-0 flex-1 overflow-clip rounded-t-10 bg-white">
        <RefreshList
          onRefresh={leagues.reload}
          above={
            <div className={`sticky top-0 z-2 shrink-0 bg-white text-faint ${columns}`}>
              <span>联赛</span>
              <span>发文数</span>
              {expertRecord && <span>命中率</span>}
            </div>
          }
        >
          <LoadingWidget load={leagues} emptyView={null}>
            {rows =>
              rows.map((league, i) => (
                <button
                  key={`${league.sportsId} ${league.leagueId}`}
                  type="button"
                  className={`w-full text-left ${columns} ${i > 0 ? divided : ''}`}
                  onClick={() =>
                    void pages.push('/expert/leagues/list', { args: ExpertLeagueItemEntity.from(expert, league) })
                  }
                >
                  <span className="line-clamp-2 text-balance leading-17">{league.leagueName}</span>
                  <span>{league.content ?? '-'}</span>
                  {expertRecord && <span className="font-din text-20 text-brand">{league.hitRatio ?? '-'}</span>}
                </button>
              ))
            }
          </LoadingWidget>
        </RefreshList>
      </div>
    </PageFrame>
  );
});
