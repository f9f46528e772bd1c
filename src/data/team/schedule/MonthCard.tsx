import { memo } from 'react';
import { openMatch } from '../../../sport/openMatch';
import { useTeam } from '../TeamController';
import type { TeamMatch, TeamMonth } from './TeamSchedule';

const colors = { 胜: 'bg-[#f13333]', 平: 'bg-brand', 负: 'bg-[#29a878]' };

/** A month with its matches. Its height is known, so it need not be laid out before it comes into sight. */
export const MonthCard = memo(({ month: { month, matches } }: { month: TeamMonth }) => (
  <section
    className="px-12 pt-10 [content-visibility:auto]"
    style={{ containIntrinsicHeight: 46 + matches.length * 50 }}
  >
    <div className="overflow-clip rounded-8 bg-white pb-8">
      <h2 className="text-center font-medium text-13 leading-38">{`${(month ?? '').replaceAll('-', '年')}月`}</h2>
      {matches.map((match, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may send no id
        <MatchRow key={i} match={match} />
      ))}
    </div>
  </section>
));

/** When the team plays whom, and how that has ended. A tap opens the match. */
function MatchRow({ match }: { match: TeamMatch }) {
  const { id, scoreClass } = useTeam().sport;
  const { result } = match;
  const [left, right] = match.sides;
  return (
    <button
      type="button"
      className="relative flex h-50 w-full items-center pr-18 pl-12 text-13"
      onClick={() => openMatch(id, match.opens)}
    >
      <span className="w-[max(78px,26%)] shrink-0 pr-2 text-left text-12 text-sub">
        <span className="block truncate">{match.when}</span>
        <span className="block truncate text-10 text-faint">{match.league}</span>
      </span>
      <span className="line-clamp-2 min-w-0 flex-1 text-balance wrap-anywhere text-right">{left}</span>
      <span className={`shrink-0 text-center font-medium text-15 ${scoreClass}`}>
        {match.score}
        {match.note && <span className="block font-normal text-10 text-sub">{match.note}</span>}
      </span>
      <span className="line-clamp-2 min-w-0 flex-1 text-balance wrap-anywhere text-left">{right}</span>
      {result && (
        <span
          className={`absolute top-18 right-0 grid size-14 place-items-center rounded-tr-2 rounded-bl-2 text-10 text-white ${colors[result]}`}
        >
          {result}
        </span>
      )}
    </button>
  );
}
