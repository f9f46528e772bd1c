/*
 * Lays out both teams in mirror image around the score, all inside one button. Team is also used
 * on its own by the pick cell, which puts the score elsewhere.
 */
import { NetworkImage } from '../../kit/NetworkImage';
import { openMatch } from '../../sport/openMatch';
import { football } from '../../sport/Sport';
import type { AiMatchEntity } from '../AiMatchEntity';

/** Both teams side by side, with the score between them. A tap opens the match. */
export function AiMatchTeams({ match }: { match: AiMatchEntity }) {
  const { homeScore90, guestScore90, matchId } = match;
  // Compares with null because 0 is a real score: 0 and 0 give "0 : 0". If just one side is known,
  // "vs" stays.
  const hasScore = homeScore90 !== null && guestScore90 !== null;
  return (
    <button type="button" className="flex h-40 w-full items-center text-14" onClick={() => openMatch(1, matchId)}>
      <Team logo={match.homeLogo} name={match.homeName} ranking={match.homeRanking} />
      <span className="shrink-0 whitespace-nowrap px-8 font-medium text-sub">
        {hasScore ? `${homeScore90} : ${guestScore90}` : 'vs'}
      </span>
      <Team logo={match.guestLogo} name={match.guestName} ranking={match.guestRanking} className="flex-row-reverse" />
    </button>
  );
}

/**
 * What Team needs of either side. Each text may be null; a null or empty ranking leaves out its
 * brackets too. A className of flex-row-reverse puts the logo last, as for the guests.
 */
interface TeamProps {
  logo: string | null;
  name: string | null;
  ranking: string | null;
  className?: string;
}

/** By default the logo comes first. */
export const Team = ({ logo, name, ranking, className = '' }: TeamProps) => (
  <span className={`flex min-w-0 flex-1 items-center ${className}`}>
    <NetworkImage src={logo} fallback={football.placeholder} className="size-28" />
    <span className="mx-6 truncate font-medium">{name}</span>
    {ranking && <small className="shrink-0 text-11 text-faint">[{ranking}]</small>}
  </span>
);
