/*
 * Lays out a plan's matches as a list, each line with its kick-off, league, two names and a score
 * or "vs" between them. The sport of the plan, football if it names none, decides for all its
 * lines which team stands first and which scores count.
 */
import { basketball, football, sportOf } from '../sport/Sport';
import { MatchLine } from './MatchLine';
import type { PlanMatchBriesEntity } from './PlanMatchBriesEntity';
import type { Rows } from './Rows';

const notStarted = 1;
const cancelled = 3;

/** The matches of a plan, a line for each. */
export function PlanMatches({ plan }: { plan: Rows }) {
  const sport = sportOf(plan.sportsId ?? football.id);
  // The stamp of a plan that is settled lies over the end of the lines.
  const room = plan.planStatus ? 'pr-36' : 'pr-8';
  return (
    <ul className={`mt-10 rounded-5 bg-ground pl-8 ${room}`}>
      {plan.matchBries?.map(match => (
        <li key={match.matchId} className="not-last:border-line not-last:border-b-[0.5px]">
          <MatchLine
            sportsId={sport.id}
            kickOff={match.matchTimeDate}
            league={match.leagueName}
            {...pairing(match, sport === basketball, plan.planStatus === cancelled)}
            className="h-30"
          />
        </li>
      ))}
    </ul>
  );
}

function pairing(match: PlanMatchBriesEntity, isBasketball: boolean, isVoid: boolean) {
  const [left, right] = match.sides(isBasketball);
  // Only null means that a score is missing, so 0 and 2 still give "0:2".
  const hasScore = match.status !== notStarted && !isVoid && left.score !== null && right.score !== null;
  // Basketball names the guest first, so these words must keep the order of sides.
  const unknown = isBasketball ? ['客队未知', '主队未知'] : ['主队未知', '客队未知'];
  return {
    names: [left.name ?? unknown[0]!, right.name ?? unknown[1]!] as const,
    middle: hasScore ? `${left.score}:${right.score}` : 'vs',
  };
}
