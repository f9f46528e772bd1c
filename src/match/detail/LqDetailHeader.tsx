import { formatedString } from '../../core/DateFormatUtils';
import { hasValue } from '../../core/text';
import { basketball } from '../../sport/Sport';
import { VideoButton } from '../video/VideoButton';
import { type BbDetailHeadInfoEntity, statuses } from './BbDetailHeadInfoEntity';
import { HeaderTeam } from './HeaderTeam';

/** Who plays whom in a basketball match, the guests first, and how it stands. */
export function LqDetailHeader({ head }: { head: BbDetailHeadInfoEntity | null }) {
  const fallback = head ? basketball.placeholder : undefined;
  return (
    <>
      <HeaderTeam
        fallback={fallback}
        id={head?.awayTeamId}
        logo={head?.awayTeamLogo}
        name={head?.awayTeamName}
        note={sideNote('客', head?.awayPosition)}
        event={3}
      />
      <div className="flex w-140 shrink-0 flex-col items-center whitespace-pre pb-15 text-12 leading-18">
        {head && <Standing head={head} />}
        {head?.video === 1 && (
          <div className="mt-auto">
            <VideoButton />
          </div>
        )}
      </div>
      <HeaderTeam
        fallback={fallback}
        id={head?.homeTeamId}
        logo={head?.homeTeamLogo}
        name={head?.homeTeamName}
        note={sideNote('主', head?.homePosition)}
        event={2}
      />
    </>
  );
}

const sideNote = (side: string, position: string | null | undefined) =>
  hasValue(position) ? `${side}/${position}` : side;

function Standing({ head }: { head: BbDetailHeadInfoEntity }) {
  const { statusId, matchDateTime, matchPursueScore, matchScore } = head;
  if (statusId === statuses.notStarted && matchDateTime) {
    return <p className="pt-35 font-din text-22 leading-28">{formatedString(matchDateTime, 'MM-dd HH:mm')}</p>;
  }
  return (
    <>
      <p className={`mt-5 mb-4 leading-20 ${statusId === statuses.finished ? 'rounded-full bg-white/25 px-9' : ''}`}>
        {head.statusName + head.getRemainingTime}
      </p>
      <p className="mb-4 font-din font-medium text-22 leading-28">
        {head.awayScore} - {head.homeScore}
      </p>
      <p className="mb-4 empty:hidden">{head.halfScore}</p>
      {matchPursueScore !== null && matchScore !== null && <p>{`差 ${matchPursueScore}  总 ${matchScore}`}</p>}
    </>
  );
}
