import { Random } from '../world/Random.ts';
import type { Fixture, Score } from './Match.ts';
import { shootOut } from './shootOut.ts';

interface FootballScore {
  /** After the two halves. */
  regular: Score;
  /** In extra time and in the penalty shoot-out alone, if there were any. */
  extra: Score | undefined;
  shootOut: Score | undefined;
}

/** How matches that need a winner end. Friendlies take turns; every other match ends after two halves. */
const endings = ['shootOut', 'extraTime', 'halves', 'halves', 'halves'] as const;

/** The most goals that fall in each half of a match, unless it has to find a winner. */
export const mostInHalf = ({ level }: Fixture['league']) => (level === 'small' ? 4 : 3);

/** How a match ends when it is played to its end. Tables ask this of thousands, so it is all they need to draw. */
export function footballScore(fixture: Fixture): FootballScore {
  const { id, number, league, seed, needsWinner, homeChance } = fixture;
  const ahead = aheadOf(fixture);
  const random = new Random(seed, id, 'score');
  const ending = !needsWinner ? 'halves' : league.cup ? random.pick(endings) : endings[number % 3];
  const lastGoal = (): Score => (random.chance(homeChance) ? [1, 0] : [0, 1]);

  if (ending === 'halves') {
    const most = mostInHalf(league);
    const total = random.between(0, most) + random.between(0, most);
    let home = 0;
    for (let i = 0; i < total; i++) if (random.chance(homeChance)) home++;
    const [homeMore, awayMore] = needsWinner && home * 2 + ahead === total ? lastGoal() : [0, 0];
    return { regular: [home + homeMore, total - home + awayMore], extra: undefined, shootOut: undefined };
  }
  const each = random.between(0, 2);
  const regular: Score = [each + Math.max(0, -ahead), each + Math.max(0, ahead)];
  if (ending === 'extraTime') return { regular, extra: lastGoal(), shootOut: undefined };
  const scored = shootOut(fixture).filter(({ isGoal }) => isGoal);
  const home = scored.filter(({ isHome }) => isHome).length;
  return { regular, extra: [0, 0], shootOut: [home, scored.length - home] };
}

/** By how much the home side leads before a second leg begins. */
function aheadOf({ firstLeg }: Fixture) {
  if (!firstLeg) return 0;
  const [home, away] = finalScore(firstLeg);
  return away - home;
}

/** The score that counts in tables: that before the shoot-out. */
export function finalScore(fixture: Fixture): Score {
  const { regular, extra } = footballScore(fixture);
  return extra ? [regular[0] + extra[0], regular[1] + extra[1]] : regular;
}

/** Whether the home side goes on, after two legs if there are two. */
export function homeWins(fixture: Fixture) {
  const { shootOut } = footballScore(fixture);
  const [home, away] = shootOut ?? finalScore(fixture);
  return home + (shootOut ? 0 : aheadOf(fixture)) > away;
}
