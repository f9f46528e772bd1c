import { pages } from '../core/pages';

/** Tells on which match an expert is live, if they are. */
interface Host {
  expertId: string | null;
  liveId: number | null;
  /** 1 soccer, anything else basketball. */
  liveSportsId: number | null;
  matchId: number | null;
}

/** Opens the match that an expert talks about right now. Whether there is one. */
export function openLiveMatch({ expertId, liveId, liveSportsId, matchId }: Host) {
  if (!liveId) return false;
  const name = liveSportsId === 1 ? '/soccer/detail' : '/basket/detail';
  void pages.push(name, { args: matchId, params: { expertId: expertId ?? '' } });
  return true;
}
