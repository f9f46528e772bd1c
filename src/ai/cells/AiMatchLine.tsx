/*
 * Draws the league, the time and the number of a match as one button. The number comes from the
 * surrounding AiPlace, so the same match can go by another one elsewhere.
 */
import { observer } from 'mobx-react-lite';
import { rewriteTime } from '../../core/DateFormatUtils';
import { openLeague } from '../../sport/openMatch';
import type { AiMatchEntity } from '../AiMatchEntity';
import { useAiPlace } from '../AiPlace';

/** In which league a match is played, and when. A tap opens the league. */
export const AiMatchLine = observer(({ match, className = '' }: { match: AiMatchEntity; className?: string }) => {
  // Needs a provider of AiPlaceContext above it, since destructuring its null default would throw.
  // The function is called on its own, so an implementation can't rely on `this`.
  const { ticketName } = useAiPlace();
  return (
    <button
      type="button"
      disabled={match.leagueId === null}
      className={`touch-40 flex max-w-full gap-6 whitespace-nowrap text-11 text-sub leading-16 ${className}`}
      onClick={() => openLeague(1, match.leagueId)}
    >
      <span className="truncate">{match.leagueName}</span>
      <span>{rewriteTime(match.matchTime, 'MM-dd HH:mm')}</span>
      <span>{ticketName(match)}</span>
    </button>
  );
});
