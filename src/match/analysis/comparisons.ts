import { decimal } from '../../core/text';
import type { LqTeamAvgEntity, LqTeamCompareEntity, LqTeamStandingEntity } from './LqTeamCompareEntity';

interface Figure {
  text: string;
  /** 0 where one of both is no number: then there is nothing to compare. */
  value: number;
}

/** What both teams have in some respect. */
export interface Comparison {
  label: string;
  away: Figure;
  home: Figure;
}

type Field<T> = readonly [label: string, field: keyof T & string, unit?: '%'];

const standings: readonly Field<LqTeamStandingEntity>[] = [
  ['场均得分', 'avgScore'],
  ['场均失分', 'pointsLostAvg'],
  ['胜率', 'wonRate', '%'],
  ['近10场', 'tenRecord', '%'],
  ['主场', 'homeRecord', '%'],
  ['客场', 'awayRecord', '%'],
  ['胜差', 'gameBack'],
];

const averages: readonly Field<LqTeamAvgEntity>[] = [
  ['得分', 'points'],
  ['篮板', 'rebounds'],
  ['助攻', 'assists'],
  ['盖帽', 'blocks'],
  ['抢断', 'steals'],
  ['失误', 'turnovers'],
  ['三分命中率', 'threePointsTotal'],
  ['两分命中率', 'twoPointsTotal'],
  ['罚球命中数', 'freeThrowsTotal'],
  ['投篮命中率', 'fieldGoalsScored'],
];

export const compareStandings = ({ appTeamSimple: teams }: LqTeamCompareEntity) =>
  compare(standings, teams?.awayInfo, teams?.homeInfo);

export const compareAverages = ({ appBbMatchAvgData: teams }: LqTeamCompareEntity) =>
  compare(averages, teams?.away, teams?.home);

/** What neither side has is left out. */
function compare<T extends object>(fields: readonly Field<T>[], away: T | null = null, home: T | null = null) {
  return fields.flatMap(([label, field, unit = '']): Comparison | [] => {
    const texts = [away, home].map(team => (team?.[field] ?? null) as string | null);
    if (texts.every(text => text === null)) return [];
    const values = texts.map(text => numberOf(text ?? '0'));
    const areNumbers = !values.includes(null);
    const [awaySide, homeSide] = values.map((value, i) => ({
      text: value === null ? texts[i]! : decimal(value) + unit,
      value: areNumbers ? value! : 0,
    }));
    return { label, away: awaySide!, home: homeSide! };
  });
}

function numberOf(text: string) {
  const value = text.trim() ? Number(text) : Number.NaN;
  return Number.isFinite(value) ? value : null;
}
