import { onEvent } from '../../../platform/analytics';
import { openMatch } from '../../../sport/openMatch';
import { useLeague } from '../LeagueContext';
import type { ScheduledMatch } from './ScheduledMatch';

interface Props {
  /** Without one, nothing is known of the match. */
  match: ScheduledMatch | undefined;
  /** Every other row is grey. */
  shaded: boolean;
  /** Whether the colour of the score tells who has won. */
  colored?: boolean;
  className?: string;
}

const colorOf = ({ homeLead }: ScheduledMatch) =>
  homeLead > 0 ? 'text-[#f13333]' : homeLead < 0 ? 'text-[#29a878]' : 'text-brand';

/** A match in one row: when it is, who plays, and how it ended. A tap opens it. */
export const ScheduleCell = ({ match, shaded, colored = true, className = 'px-16' }: Props) => {
  const { id, matchEvent } = useLeague().sport;
  const time = match?.when;
  const [left, right] = match?.sides ?? [];
  function open() {
    if (!match?.opens) return;
    if (matchEvent) onEvent(matchEvent);
    openMatch(id, match.opens);
  }
  return (
    <button
      type="button"
      className={`grid h-48 w-full grid-cols-[auto_1fr_1fr_1fr_auto] items-center gap-x-4 whitespace-pre-line text-13 ${shaded ? 'bg-[#f5f7fa]' : 'bg-white'} ${className}`}
      onClick={open}
    >
      <span className="text-12 text-sub leading-16">{time}</span>
      <span className="line-clamp-2 text-balance text-right">{left}</span>
      <Result match={match} colored={colored} />
      <span className="line-clamp-2 text-balance text-left">{right}</span>
      <span aria-hidden className="invisible text-12 leading-16">
        {time}
      </span>
    </button>
  );
};

function Result({ match, colored }: Pick<Props, 'match' | 'colored'>) {
  if (!match || match.state !== null) return <span className="text-15 text-faint">{match?.state ?? 'vs'}</span>;
  return (
    <span className="text-center">
      <span className={`block font-medium text-15 ${colored ? colorOf(match) : ''}`}>{match.result}</span>
      {match.note && <span className="block text-10 text-sub">{match.note}</span>}
    </span>
  );
}
