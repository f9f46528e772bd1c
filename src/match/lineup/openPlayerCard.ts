import { pages } from '../../core/pages';
import { toInt } from '../../core/text';
import type { Side } from '../detail/DetailSport';
import type { ZqLineupEntity, ZqLineupPlayerEntity } from './ZqLineupEntity';

/** Shows what a player has done in the match that the lineup is from. */
export function openPlayerCard(lineup: ZqLineupEntity, { playerId }: ZqLineupPlayerEntity, side: Side) {
  const matchId = lineup.isPrevious ? lineup[`${side}VtlMatchId`] : lineup.matchId;
  void pages.push('/soccer/detail/dialog', { args: [matchId ?? 0, toInt(playerId) ?? 0] });
}
