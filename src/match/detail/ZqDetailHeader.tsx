import { football } from '../../sport/Sport';
import { VideoButton } from '../video/VideoButton';
import { HeaderTeam } from './HeaderTeam';
import type { MatchInfoEntity } from './MatchInfoEntity';
import { RunningMinute } from './RunningMinute';

/** Who plays whom in a football match, and how it stands. */
export function ZqDetailHeader({ head }: { head: MatchInfoEntity | null }) {
  const base = head?.baseInfo;
  const fallback = head ? football.placeholder : undefined;
  return (
    <>
      <HeaderTeam
        fallback={fallback}
        id={base?.homeId}
        logo={base?.homeLogo}
        name={base?.homeNameAll}
        note={base?.homeRanking}
        event={2}
      />
      <div className="flex w-128 shrink-0 flex-col items-center whitespace-nowrap pb-15">
        <Status head={head} />
        <p className="whitespace-normal text-center font-din text-22 leading-28">{head?.centerTitle}</p>
        {head?.scoreLines.map(line => (
          <p key={line} className="text-12 leading-18">
            {line}
          </p>
        ))}
        {base?.video === 1 && (
          <div className="mt-auto">
            <VideoButton event="bsxq_spzb" />
          </div>
        )}
      </div>
      <HeaderTeam
        fallback={fallback}
        id={base?.guestId}
        logo={base?.guestLogo}
        name={base?.guestNameAll}
        note={base?.guestRanking}
        event={3}
      />
    </>
  );
}

function Status({ head }: { head: MatchInfoEntity | null }) {
  if (head?.state === 'notStart') return <div className="h-35 shrink-0" />;
  return (
    <p className="mt-8 mb-6 h-20 min-w-42 shrink-0 rounded-full bg-white/25 px-6 text-center text-13 leading-20">
      {head?.minute != null ? <RunningMinute minute={head.minute} /> : head?.baseInfo?.statusName}
    </p>
  );
}
