import { formatedString } from '../core/DateFormatUtils';
import { KeywordText } from '../kit/KeywordText';
import { basketball, football, sportOf } from '../sport/Sport';
import type { PlanMatchBriesEntity } from './PlanMatchBriesEntity';
import type { Rows } from './Rows';

const notStarted = 1;
const cancelled = 3;

/** The matches of a plan, a line for each. */
export function PlanMatches({ plan }: { plan: Rows }) {
  const sport = sportOf(plan.sportsId ?? football.id);
  return (
    <ul className="mt-10 rounded-5 bg-ground px-8 text-12 text-sub">
      {plan.matchBries?.map(match => (
        <li
          key={match.matchId}
          className="flex h-30 items-center gap-5 whitespace-nowrap not-last:border-line not-last:border-b-[0.5px]"
        >
          <span>
            [{sport.short}] {match.matchTimeDate && formatedString(match.matchTimeDate, 'MM/dd HH:mm')}
          </span>
          <i className="h-10 w-1 bg-hollow" />
          <span className="max-w-60 shrink-0 truncate">{match.leagueName ?? '未知联赛'}</span>
          {pairing(match, sport === basketball, plan.planStatus === cancelled)}
        </li>
      ))}
    </ul>
  );
}

function pairing(match: PlanMatchBriesEntity, isBasketball: boolean, isVoid: boolean) {
  const [left, right] = match.sides(isBasketball);
  const hasScore = match.status !== notStarted && !isVoid && left.score !== null && right.score !== null;
  const unknown = isBasketball ? ['客队未知', '主队未知'] : ['主队未知', '客队未知'];
  return (
    <>
      <span className="min-w-0 truncate">
        <KeywordText text={left.name ?? unknown[0]} />
      </span>
      <span>{hasScore ? `${left.score}:${right.score}` : 'vs'}</span>
      <span className="min-w-0 truncate">
        <KeywordText text={right.name ?? unknown[1]} />
      </span>
    </>
  );
}
