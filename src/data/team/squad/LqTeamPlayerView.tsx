/*
 * Shows a basketball team's players and their averages for a chosen part of a season. The seasons
 * load first, as the selectors and the request for players depend on them. The selectors change
 * one SeasonChoice, which reloads the players; meanwhile the old table stays and is marked as
 * busy.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '../../../core/PageStackView';
import { useVisits } from '../../../kit/list/useVisits';
import { Scroller } from '../../../kit/Scroller';
import { fades } from '../../../kit/state/fades';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { SegmentedSelector } from '../../../kit/tabs/SegmentedSelector';
import type { LqTeamInfoEntity } from '../LqTeamInfoEntity';
import { ScopeRow } from '../seasons/ScopeRow';
import { SeasonButton } from '../seasons/SeasonButton';
import type { SeasonChoice } from '../seasons/SeasonChoice';
import { useTeam } from '../TeamController';
import { LqTeamPlayerController } from './LqTeamPlayerController';
import { PlayerTable } from './PlayerTable';

/** What the players of a basketball team reach in a match. Those of a nation play in several leagues. */
export const LqTeamPlayerView = observer(() => {
  const { id, profile, sport } = useTeam<LqTeamInfoEntity>();
  const { seasons, choice, players } = useController(() => new LqTeamPlayerController(id));
  // A missing value counts as 0, a club. Clubs get the season button beside the scopes, while for
  // 1, a nation, it moves to the bar on top together with the leagues, so the two places don't
  // both show it.
  const national = profile.value?.national ?? 0;
  useVisits(players);
  return (
    <div className="flex h-full flex-col bg-[#f7f7f7]">
      <LoadingWidget load={seasons}>
        {() => (
          <>
            {national === 1 && <LeagueBar choice={choice} />}
            <Scroller className="pb-50">
              <section className={`rounded-8 bg-white p-16 ${sport.cardClass}`}>
                <h2 className="mb-16 font-medium text-16">球员数据</h2>
                <ScopeRow choice={choice}>{national === 0 && <SeasonButton choice={choice} />}</ScopeRow>
                <div className={fades} aria-busy={choice.isAhead}>
                  <LoadingWidget load={players} data={false}>
                    {players => <PlayerTable players={players} />}
                  </LoadingWidget>
                </div>
              </section>
            </Scroller>
          </>
        )}
      </LoadingWidget>
    </div>
  );
});

/**
 * Just this bar can choose a league, so a club stays with the first one of its season. Another
 * league keeps the place of the scope if it has that many: place 2 in a league with two scopes
 * becomes 0.
 */
const LeagueBar = observer(({ choice }: { choice: SeasonChoice }) => (
  <div className="flex shrink-0 items-center gap-5 bg-white py-5 pr-8 pl-12">
    <SeasonButton choice={choice} className="h-24 w-58 shrink-0 border-transparent bg-[#f5f7fa] text-ink!" />
    <SegmentedSelector
      items={choice.options.leagues.map(({ leagueName }) => leagueName ?? '')}
      index={choice.options.places.league}
      onChanged={index => choice.choose('league', index)}
      flexible
      itemClass="h-24 px-15 text-14"
      selectedClass="bg-[#ffecee] text-brand"
      otherClass="text-sub"
      className="min-w-0 flex-1"
    />
  </div>
));
