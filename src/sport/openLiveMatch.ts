import { pages } from '../core/pages';
import { openMatch } from './openMatch';

/** Tells on which match an expert is live, if they are. */
interface Host {
  expertId: string | null;
  liveId: number | null;
  /** 1 soccer, anything else basketball. */
  liveSportsId: number | null;
  matchId: number | null;
}

/** Opens the match that an expert talks about right now. False if there is none, or it is open already. */
export function openLiveMatch({ expertId, liveId, liveSportsId, matchId }: Host) {
  if (!liveId || !matchId) return false;
  const { top } = pages;
  // While it still opens, this is a double tap.
  if (top?.args === matchId && top.params.expertId === expertId) return top.phase !== 'open';
  openMatch(liveSportsId, matchId, { expertId: expertId ?? '' });
  return true;
}
