import { formatedString } from '../../core/DateFormatUtils';
import { toInt } from '../../core/text';
import { openLeague } from '../../sport/openMatch';
import { type BbDetailHeadInfoEntity, statuses } from './BbDetailHeadInfoEntity';

interface Props {
  head: BbDetailHeadInfoEntity | null;
}

/** The league, whose page a tap opens, and when a match that is over began. */
export const LqDetailTitle = ({ head }: Props) => (
  <button
    type="button"
    className="mx-auto flex min-h-40 max-w-full flex-col justify-center text-14 leading-17"
    onClick={() => openLeague(2, toInt(head?.leagueId))}
  >
    {(head?.statusId ?? 0) > statuses.overtime && <span className="block truncate">{timeOf(head!)}</span>}
    <span className="flex justify-center gap-6">
      <span className="truncate">{head?.leagueName}</span>
      {head?.kindName}
    </span>
  </button>
);

const timeOf = ({ matchDateTime }: BbDetailHeadInfoEntity, pattern = 'MM-dd HH:mm') =>
  matchDateTime ? formatedString(matchDateTime, pattern) : '';

/** Both teams in one line, with the score between them. */
export const LqFoldedTitle = ({ head }: Props) => (
  <div className="flex items-center gap-5 text-14">
    <span className="min-w-0 flex-1 truncate text-right">{head?.awayTeamName}</span>
    <span className="shrink-0 whitespace-pre text-center text-12 leading-16">{head && standingOf(head)}</span>
    <span className="flex min-w-0 flex-1">
      <span className="truncate">{head?.homeTeamName}</span>[主]
    </span>
  </div>
);

function standingOf(head: BbDetailHeadInfoEntity) {
  const { statusId, awayScore, homeScore, statusName } = head;
  const score = `${awayScore ?? ''}-${homeScore ?? ''}`;
  if (statusId === statuses.notStarted) return timeOf(head, 'MM-dd\nHH:mm');
  if (statusId === statuses.finished) return score;
  return head.isInPlay && statusId !== statuses.overtime ? `${statusName}\n${score}` : statusName;
}
