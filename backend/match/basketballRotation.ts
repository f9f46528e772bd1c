/*
 * Groups the ready players by position, starts the first of each group and cuts each period into
 * equal stints, where a draw per position picks who plays.
 */
import type { Random } from '../world/Random.ts';
import type { Absence } from './absences.ts';
import type { BasketballPeriod } from './basketballCourse.ts';
import type { Player } from './Player.ts';

/**
 * This order also runs through the starters and the players of each stint.
 */
const positions = ['PG', 'SG', 'SF', 'PF', 'C'];

/** Who is on court for some minutes of a period, one for each position. */
interface Stint {
  /** Milliseconds after the kick-off. */
  from: number;
  end: number;
  minutes: number;
  players: readonly Player[];
}

export interface BasketballLineup {
  starters: readonly Player[];
  bench: readonly Player[];
  absent: readonly Absence[];
  stints: readonly Stint[];
}

/** Lets the players of each position take turns, the better ones longer. */
export function rotate(
  squad: readonly Player[],
  absent: readonly Absence[],
  periods: readonly BasketballPeriod[],
  random: Random,
): BasketballLineup {
  const missing = absent.map(({ player }) => player);
  const ready = squad.filter(player => !missing.includes(player));
  const choices = positions.map(name => ready.filter(({ position }) => position === name));
  // Squad order ranks the players of a position, so each position needs at least one ready player.
  const starters = choices.map(([best]) => best!);

  const stints = periods.flatMap(({ from, end, minutes }, period) => {
    // Twelve minutes give 3 stints of 4 minutes, and an overtime of 5 gives a single one.
    const count = Math.max(1, Math.floor(minutes / 4));
    const time = (end - from) / count;
    return Array.from({ length: count }, (_, i): Stint => {
      const isStart = period === 0 && i === 0;
      const players = choices.map(([best, second = best, third = second]) => {
        // Drawn for the opening stint too, though unused there, so later draws keep their place.
        const turn = random.next();
        return isStart || turn < 0.66 ? best! : turn < 0.95 ? second! : third!;
      });
      return { from: from + i * time, end: from + (i + 1) * time, minutes: minutes / count, players };
    });
  });
  return { starters, bench: ready.filter(player => !starters.includes(player)), absent, stints };
}
