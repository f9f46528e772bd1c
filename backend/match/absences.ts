import { hour } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { Player } from './squads.ts';

/** Why a player misses a match. */
export interface Absence {
  player: Player;
  kind: 'injured' | 'suspended' | 'other';
  reason: string;
}

const day = 24 * hour;

/** Every so often a player may fall out, for some time within such a span. */
const span = 90 * day;

const injuries = '膝伤,脚踝扭伤,大腿拉伤,小腿拉伤,肌肉疲劳,背部不适,腹股沟拉伤,肩部挫伤'.split(',');
const others = '个人原因,病假,等待注册'.split(',');

/** Who of a squad is injured or away at a time. The last player of each position always stands by. */
export function absencesAt(players: readonly Player[], time: number, seed: number) {
  const absences: Absence[] = [];
  for (const [i, player] of players.entries()) {
    if (player.position !== players[i + 1]?.position) continue;
    const started = time + (player.id % 90) * day;
    const random = new Random(seed, player.id, Math.floor(started / span), 'absence');
    if (!random.chance(0.2)) continue;
    const from = random.next() * 0.6 * span;
    const length = random.between(6, 35) * day;
    if (started % span < from || started % span >= from + length) continue;
    const isInjured = random.chance(0.9);
    absences.push({
      player,
      kind: isInjured ? 'injured' : 'other',
      reason: random.pick(isInjured ? injuries : others),
    });
  }
  return absences;
}
