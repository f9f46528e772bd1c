import { rewriteTime } from '../../../core/DateFormatUtils';
import { pages } from '../../../core/pages';
import { openMatch } from '../../../sport/openMatch';
import { football } from '../../../sport/Sport';
import type { ZqScheduleMatchEntity } from '../schedule/ZqScheduleMatchEntity';
import { aggregateOf } from '../standings/aggregateOf';
import type { ZqKnockoutTieEntity, ZqRoad } from '../standings/ZqLeaguePointsEntity';
import { Bracket } from './Bracket';
import type { BracketTie } from './BracketTie';
import { GamesSheet } from './GamesSheet';

/** The bracket of a cup. A tie of one match opens it, one of two a sheet with both. */
export const ZqCupBracket = ({ road }: { road: ZqRoad }) => (
  <Bracket
    rounds={[read(road.roadVs16), read(road.roadVs8), read(road.roadVs4)]}
    final={read(road.roadVs)[0]}
    placeholder={football.placeholder}
  />
);

const read = (ties: readonly ZqKnockoutTieEntity[] | null) => (ties ?? []).map(readTie);

function readTie(tie: ZqKnockoutTieEntity): BracketTie {
  const legs = tie.scheduleList ?? [];
  const [first] = legs;
  const onTap = () => {
    if (!first?.opens) return;
    if (legs.length > 1) void pages.popup('sheet', () => <ZqTieMatchesSheet legs={legs} />);
    else openMatch(football.id, first.opens);
  };
  const sideOf = (side: 'home' | 'guest') => {
    const name = first?.[`${side}Name`] ?? '';
    return { name, label: tie.name ?? name, logo: first?.[`${side}Logo`] ?? null, onTap };
  };
  return {
    sides: [sideOf('home'), sideOf('guest')],
    homeWon: first && tie.winTeamId ? first.homeId === tie.winTeamId : null,
    score: first && <Score legs={legs} className="font-semibold" />,
    result: first?.isFinished && <Score legs={legs} className="font-semibold text-20 text-white" />,
    onTap,
  };
}

/** How each leg has ended, seen from who began at home, or when it is played. */
const Score = ({ legs, className }: { legs: readonly ZqScheduleMatchEntity[]; className: string }) => (
  <>
    {legs.map((leg, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a leg is its place
      <span key={i} className={`block ${leg.isFinished ? className : 'text-12 text-sub'}`}>
        {leg.isFinished ? scoreOf(leg, i === 1) : rewriteTime(leg.matchTime, 'MM/dd')}
      </span>
    ))}
    {legs.length === 1 && <span className="block text-9">{endOf(legs[0]!)}</span>}
  </>
);

function scoreOf({ homeScore90, guestScore90 }: ZqScheduleMatchEntity, isTurned: boolean) {
  if (homeScore90 === null) return '';
  const score = [homeScore90, guestScore90 ?? 0];
  return (isTurned ? score.reverse() : score).join('-');
}

/** What came after the two halves. */
function endOf({ homeScoreOt, guestScoreOt, homeScorePk, guestScorePk }: ZqScheduleMatchEntity) {
  const extra = homeScoreOt === null ? [] : `加时${homeScoreOt}-${guestScoreOt ?? 0}`;
  const shootOut = guestScorePk === null ? [] : `点球${homeScorePk ?? 0}-${guestScorePk}`;
  return [extra, shootOut].flat().join(' ');
}

function ZqTieMatchesSheet({ legs }: { legs: readonly ZqScheduleMatchEntity[] }) {
  const [first] = legs;
  const { homeName, homeLogo, guestName, guestLogo, leagueName, round } = first!;
  const sum = aggregateOf(legs);
  const hasResult = first!.isFinished;
  const notes = [
    sum.homeScoreOt === null ? [] : `加时${sum.homeScoreOt}-${sum.guestScoreOt}`,
    sum.homeScorePk === null ? [] : `点球${sum.homeScorePk}-${sum.guestScorePk}`,
  ].flat();
  return (
    <GamesSheet
      teams={[
        { name: homeName, logo: homeLogo },
        { name: guestName, logo: guestLogo },
      ]}
      title={`${leagueName ?? ''}${round ?? ''}`}
      score={hasResult ? (sum.result ?? '') : 'vs'}
      notes={hasResult ? notes : []}
      placeholder={football.placeholder}
      games={legs.slice(0, 2).map((leg, i) => {
        const scores = [leg.homeScore90, leg.guestScore90].map(goals => (leg.isFinished ? String(goals ?? 0) : null));
        return {
          time: leg.matchTime,
          scores: (i ? scores.reverse() : scores) as [string | null, string | null],
          isHome: i === 0,
          onTap: leg.opens ? () => openMatch(football.id, leg.opens) : undefined,
        };
      })}
    />
  );
}
