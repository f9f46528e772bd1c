import { openLeague } from '../../sport/openMatch';
import type { MatchInfoEntity } from './MatchInfoEntity';
import { RunningMinute } from './RunningMinute';

interface Props {
  head: MatchInfoEntity | null;
}

/** When the match began, and its league, whose page a tap opens. */
export const ZqDetailTitle = ({ head }: Props) => (
  <button
    type="button"
    className="mx-auto flex min-h-40 max-w-full flex-col justify-center text-14"
    onClick={() => openLeague(1, head?.baseInfo?.leagueId)}
  >
    {head && head.state !== 'notStart' && <span className="block truncate">{head.time}</span>}
    <span className="block truncate">{head?.baseInfo?.nameChs}</span>
  </button>
);

/** Both teams in one line, with the score between them. */
export const ZqFoldedTitle = ({ head }: Props) => (
  <div className="flex items-center text-14">
    <span className="min-w-0 flex-1 truncate text-right">{head?.baseInfo?.homeName}</span>
    <div className="mx-10 flex shrink-0 items-center whitespace-pre text-center text-12">
      <Standing head={head} />
    </div>
    <span className="min-w-0 flex-1 truncate">{head?.baseInfo?.guestName}</span>
  </div>
);

function Standing({ head }: Props) {
  if (!head) return 'VS';
  const { state, baseInfo } = head;
  if (state === 'notStart') return head.time.replace(' ', '\n');
  if (state === 'end') return head.scoreRate ?? 'VS';
  if (state !== 'inMatch') return baseInfo?.statusName ?? 'VS';
  return (
    <>
      <Score value={head.homeScore} />
      <span className="mx-5">
        {head.minute === null ? baseInfo?.statusName : <RunningMinute minute={head.minute} />}
      </span>
      <Score value={head.awayScore} />
    </>
  );
}

const Score = ({ value }: { value: string | null }) => (
  <span className="h-16 min-w-15 bg-white px-2 text-brand leading-16">{value}</span>
);
