import type { Random } from '../world/Random.ts';
import { type FootballCourse, kinds, type Moment } from './footballCourse.ts';
import type { FootballLineup } from './footballLineup.ts';
import type { Side } from './Match.ts';
import type { Player } from './Player.ts';

/** A moment with who was in it. */
export interface FootballEvent extends Moment {
  player: Player;
  /** Who goes off for the player, or saves his penalty. */
  other: Player | null;
}

/** When a player is on the pitch, in milliseconds after the kick-off. */
interface Spell {
  isHome: Side;
  from: number;
  until: number;
}

/** How likely a defender, a midfielder and a forward are to be in an event. */
const shares: Record<number, readonly [number, number, number]> = {
  [kinds.goal]: [1, 3, 7],
  [kinds.penalty]: [0, 2, 6],
  [kinds.missedPenalty]: [0, 2, 6],
  [kinds.assist]: [2, 6, 4],
  [kinds.ownGoal]: [8, 2, 0.5],
  [kinds.substitution]: [1, 3, 3],
};
const positions = ['后卫', '中场', '前锋'];

export function pickPlayer(random: Random, players: readonly Player[], share: readonly number[] = [1, 1, 1]) {
  const weigh = ({ position }: Player) => share[positions.indexOf(position)] ?? 0;
  let left = 0;
  for (const player of players) left += weigh(player);
  left *= random.next();
  return players.find(player => (left -= weigh(player)) < 0) ?? players.at(-1)!;
}

/** Who of a side is on the pitch at a time, the goalkeeper first. */
export const playingAt = (spells: ReadonlyMap<Player, Spell>, isHome: Side, at: number) =>
  [...spells].flatMap(([player, spell]) =>
    spell.isHome === isHome && spell.from <= at && at < spell.until ? player : [],
  );

/** Gives every moment of a match its players, among those who are on the pitch by then. */
export function castFootball(
  { moments, length }: FootballCourse,
  lineups: readonly [FootballLineup, FootballLineup],
  random: Random,
) {
  const sides = lineups.map(({ starters, bench, sentOff }) => ({
    playing: [...starters],
    bench: bench.filter(({ position }) => position !== '守门员'),
    booked: new Set<Player>(),
    sentOff,
  }));
  const spells = new Map<Player, Spell>();
  for (const isHome of [0, 1] as const) {
    for (const player of lineups[isHome].starters) spells.set(player, { isHome, from: 0, until: length });
  }

  let last: Player | undefined;
  const events = moments.map((moment): FootballEvent => {
    const { at, kind, isHome, time } = moment;
    const side = sides[kind === kinds.ownGoal ? 1 - isHome : isHome]!;
    const pick = (players: readonly Player[]) => pickPlayer(random, players, shares[kind]);
    const leave = (player: Player) => {
      side.playing.splice(side.playing.indexOf(player), 1);
      spells.get(player)!.until = at;
    };
    let player: Player;
    let other: Player | null = null;

    switch (kind) {
      case kinds.substitution: {
        other = pick(side.playing.filter(player => spells.get(player)!.from === 0 && !side.sentOff.includes(player)));
        const fresh = side.bench.filter(({ position }) => position === other!.position);
        player = fresh[0] ?? side.bench[0]!;
        side.bench.splice(side.bench.indexOf(player), 1);
        leave(other);
        side.playing.push(player);
        spells.set(player, { isHome, from: at, until: length });
        break;
      }
      case kinds.red:
      case kinds.secondYellow:
        player = side.sentOff[kind === kinds.red ? 0 : 1]!;
        leave(player);
        break;
      case kinds.yellow: {
        const [, twice] = side.sentOff;
        const isFirst = twice && !side.booked.has(twice);
        player = isFirst ? twice : pick(side.playing.filter(player => !side.booked.has(player)));
        side.booked.add(player);
        break;
      }
      case kinds.assist:
        player = pick(side.playing.filter(player => player !== last));
        break;
      case kinds.corner:
        // Always the same one, as long as he plays.
        player = side.playing.find(({ position }) => position === '中场') ?? side.playing.at(-1)!;
        break;
      case kinds.missedPenalty:
        player = pick(side.playing);
        if (random.chance(0.6)) other = sides[1 - isHome]!.playing[0]!;
        break;
      default:
        player = pick(side.playing);
    }
    last = player;
    return { at, kind, isHome, time, player, other };
  });
  return { events, spells };
}
