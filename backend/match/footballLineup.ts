import type { Random } from '../world/Random.ts';
import type { Absence } from './absences.ts';
import type { Player, Squad } from './squads.ts';

export interface FootballLineup {
  coach: string;
  /** The players of each line, from the back to the front, such as "433"; nothing when it is not known. */
  formation: string | null;
  /** The goalkeeper, then line by line. */
  starters: readonly Player[];
  bench: readonly Player[];
  captain: Player;
  absent: readonly Absence[];
}

const formations = ['433', '442', '4231', '352', '4141', '343', '532', '41212', '3421', '4321'];

/** Lets the best play who can, with a change now and then. */
export function makeLineup(squad: Squad, absent: readonly Absence[], random: Random): FootballLineup {
  // A team mostly keeps to its own formation.
  const formation = random.chance(0.7)
    ? formations[squad.players[0]!.id % formations.length]!
    : random.pick(formations);
  const missing = absent.map(({ player }) => player);
  const ready: Player[] = [];
  const resting: Player[] = [];
  for (const player of squad.players) {
    if (!missing.includes(player)) (random.chance(0.15) ? resting : ready).push(player);
  }
  const left = [...ready, ...resting];

  /** Takes players of a position, and others where there are too few. */
  const take = (position: string, count: number) =>
    Array.from({ length: count }, () => {
      const fitting = left.findIndex(player => player.position === position);
      const index = fitting < 0 ? left.findIndex(player => player.position !== '守门员') : fitting;
      return left.splice(index, 1)[0]!;
    });

  const lines = [...formation].map(Number);
  const starters = [
    ...take('守门员', 1),
    ...lines.flatMap((count, i) => take(i === 0 ? '后卫' : i === lines.length - 1 ? '前锋' : '中场', count)),
  ];
  const bench = left.filter(({ position }) => position !== '守门员').slice(0, 8);
  const keeper = left.find(({ position }) => position === '守门员');
  if (keeper) bench.unshift(keeper);
  const captain = starters.reduce((oldest, player) => ((player.age ?? 0) > (oldest.age ?? 0) ? player : oldest));
  return { coach: squad.coach, formation: random.chance(0.08) ? null : formation, starters, bench, captain, absent };
}
