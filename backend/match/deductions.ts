import { Random } from '../world/Random.ts';
import type { Team } from './leagues.ts';
import type { Season } from './Season.ts';

/** Points that a team has lost before the first match. */
export interface Deduction {
  team: Team;
  points: number;
  reason: string;
}

const reasons = ['拖欠球员薪资', '报名材料不实', '上赛季弃赛'];

/** Who has lost points in a season, if anybody. It happens in small leagues, whose order decides nothing elsewhere. */
export function deductionIn({ league, year, teams }: Season, seed: number): Deduction | undefined {
  const random = new Random(seed, league.id, year, 'deduction');
  if (league.level !== 'small' || !random.chance(0.4)) return undefined;
  return { team: random.pick(teams), points: random.pick([3, 6]), reason: random.pick(reasons) };
}
