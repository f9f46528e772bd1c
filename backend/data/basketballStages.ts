import { gamesBehind, streakOf } from '../match/basketballComparison.ts';
import type { Season } from '../match/Season.ts';
import { logoOf } from '../match/sharedFields.ts';
import type { Call } from '../world/Call.ts';
import { introductionOf } from './introductionOf.ts';
import { zonesOf } from './zones.ts';

/** How a basketball season stands. */
export function basketballStages(season: Season, call: Call) {
  const groups = season.tables.at(call.now).map(({ name, rows }) => ({
    name,
    lineList: zonesOf(season.league, rows.length),
    rankList: rows.map(row => ({
      teamId: row.team.id,
      teamName: row.team.name,
      teamLogo: logoOf(row.team),
      position: row.rank,
      won: row.won,
      lost: row.lost,
      wonRate: row.played ? row.won / row.played : 0,
      gameBack: gamesBehind(row, rows[0]!),
      streaks: row.form.length ? String(streakOf(row)) : '',
    })),
  }));
  return {
    introduce: introductionOf(season.league),
    list: [{ name: groups.length > 1 ? '小组赛' : '积分榜', rankGroupList: groups }],
  };
}
