import type { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { ExpertApi } from '../ExpertApi';
import type { ExpertRankEntity } from '../ExpertRankEntity';
import { RankOptionEntity } from '../RankOptionEntity';

type Options = Promise<readonly RankOptionEntity[] | Failure>;

/** By what experts are ranked, and which calls tell it. */
export interface TopType {
  title: string;
  /** What the ranking can be limited to, or what else can be chosen. */
  getConditions: (how: How) => Options;
  /** The name of the condition that it starts with, if the server has it; else the first one. */
  start?: string;
  /** The leagues of which each has a ranking of its own. */
  getLeagues?: (sportsId: number, how: How) => Options;
  getRows: (chosen: Chosen, sportsId: number, how: How) => Promise<readonly ExpertRankEntity[] | Failure>;
  empty: string;
}

/** The numbers of what has been chosen. */
interface Chosen {
  condition: number | null;
  league: number | null;
}

const fixed = (...names: readonly string[]) => {
  const options = names.map((name, i) => new RankOptionEntity({ id: i + 1, name }));
  return async () => options;
};

const empty = '暂无排名，去全部专家看看吧~';

export const topTypes: readonly TopType[] = [
  {
    title: '命中榜',
    getConditions: ExpertApi.getMingzhongCondition,
    start: '近7天',
    getRows: ({ condition }, ...rest) => ExpertApi.getHitTop(condition, ...rest),
    empty,
  },
  {
    title: '回报榜',
    getConditions: ExpertApi.getHuibaoCondition,
    getRows: ({ condition }, ...rest) => ExpertApi.getProfitTop(condition, ...rest),
    empty,
  },
  {
    title: '连红榜',
    getConditions: fixed('当前连红', '历史连红'),
    getRows: ({ condition }, ...rest) => ExpertApi.getRedTop(condition, ...rest),
    empty,
  },
];

export const leagueTop: TopType = {
  title: '赛事榜',
  getConditions: fixed('命中', '回报'),
  getLeagues: ExpertApi.getTopLeagues,
  getRows: ({ condition, league }, sportsId, how) => ExpertApi.getLeagueTop(condition, sportsId, league, how),
  empty: '暂无上榜专家',
};
