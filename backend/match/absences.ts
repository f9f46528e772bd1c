import { hour } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { Player } from './Player.ts';

/** Why a player misses a match. */
export interface Absence {
  player: Player;
  kind: 'injured' | 'suspended' | 'other';
  reason: string;
  /** When it became known. */
  since: number;
}

type Cause = Pick<Absence, 'kind' | 'reason'>;

const day = 24 * hour;

/** Every so often a player may fall out, for some time within such a span. */
const span = 90 * day;

const injuries = '膝伤,脚踝扭伤,大腿拉伤,小腿拉伤,肌肉疲劳,背部不适,腹股沟拉伤,肩部挫伤'.split(',');

/** Who of a squad is out at a time, mostly injured. The last player of each position always stands by. */
export function absencesAt(players: readonly Player[], time: number, seed: number, otherCauses: readonly Cause[]) {
  const absences: Absence[] = [];
  for (const [i, player] of players.entries()) {
    if (player.position !== players[i + 1]?.position) continue;
    const shifted = time + (player.id % 90) * day;
    const random = new Random(seed, player.id, Math.floor(shifted / span), 'absence');
    if (!random.chance(0.2)) continue;
    const from = random.next() * 0.6 * span;
    const length = random.between(6, 35) * day;
    const passed = (shifted % span) - from;
    if (passed < 0 || passed >= length) continue;
    const cause = random.chance(0.85)
      ? ({ kind: 'injured', reason: random.pick(injuries) } as const)
      : random.pick(otherCauses);
    absences.push({ player, since: time - passed, ...cause });
  }
  return absences;
}
