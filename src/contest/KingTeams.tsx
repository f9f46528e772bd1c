import { NetworkImage } from '../kit/NetworkImage';
import { football } from '../sport/Sport';
import type { KingMatchEntity } from './KingMatchEntity';

/** Both teams, with the score or the state of their match between them. */
export const KingTeams = ({ match }: { match: KingMatchEntity }) => {
  const isFigure = match.guessTime?.includes(':');
  return (
    <div className="grid grid-cols-[1fr_auto_1fr] items-center gap-8 text-center">
      <Team logo={match.homeLogo} name={match.homeName} />
      <span className={isFigure ? 'font-din font-medium text-22' : 'text-14 text-faint'}>{match.guessTime}</span>
      <Team logo={match.guestLogo} name={match.guestName} />
    </div>
  );
};

const Team = ({ logo, name }: { logo: string | null; name: string | null }) => (
  <span className="flex min-w-0 flex-col items-center gap-6 self-start">
    <NetworkImage src={logo} fallback={football.placeholder} className="size-52 object-contain" />
    <span className="line-clamp-2 text-balance min-h-20 font-medium text-14">{name}</span>
  </span>
);
