import type { Team } from './leagues.ts';

type Pair = readonly [home: Team, away: Team];

/**
 * The pairs of one round, in which an even number of teams all meet each other. The next as many rounds bring the
 * same pairs the other way round, and so on. The last team stays, while the others move on around it.
 */
export function roundRobin(teams: readonly Team[], round: number): Pair[] {
  const around = teams.length - 1;
  const turn = round % around;
  const isReverse = Math.floor(round / around) % 2 === 1;
  return Array.from({ length: teams.length / 2 }, (_, i) => {
    const one = teams[(turn + i) % around]!;
    const other = i ? teams[(turn - i + around) % around]! : teams[around]!;
    // Who is at home in one round mostly travels in the next.
    const isHome = (i ? i : turn) % 2 === 1;
    return isHome === isReverse ? [other, one] : [one, other];
  });
}
