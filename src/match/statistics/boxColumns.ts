import { hasValue } from '../../core/text';
import type { LqPlayerTechnicEntity } from './LqPlayerTechnicEntity';

type Figure = number | null;

const ofAll = (scored: Figure, total: Figure) => [scored, total].filter(count => count !== null).join('/');

/** The columns of a box score. */
export const boxColumns: readonly (readonly [
  title: string,
  write: (player: LqPlayerTechnicEntity) => Figure | string,
])[] = [
  ['时间', ({ minutesPlayed }) => (hasValue(minutesPlayed) ? `${minutesPlayed}'` : '')],
  ['得分', player => player.points],
  ['篮板', player => player.rebounds],
  ['助攻', player => player.assists],
  ['投篮', player => ofAll(player.fieldGoalsScored, player.fieldGoalsTotal)],
  ['三分', player => ofAll(player.threePointsScored, player.threePointsTotal)],
  ['罚球', player => ofAll(player.freeThrowsScored, player.freeThrowsTotal)],
  ['前板', player => player.offensiveRebounds],
  ['后板', player => player.defensiveRebounds],
  ['抢断', player => player.steals],
  ['盖帽', player => player.blocks],
  ['失误', player => player.turnovers],
  ['犯规', player => player.personalFouls],
  ['+/-', player => player.bpm],
];
