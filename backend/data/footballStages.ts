import { footballStanding } from '../match/footballStandings.ts';
import type { Season } from '../match/Season.ts';
import { logoOf } from '../match/sharedFields.ts';
import type { Call } from '../world/Call.ts';
import { introductionOf } from './introductionOf.ts';
import { zonesOf } from './zones.ts';

/** How a football season stands: its bracket, the ties before it, and its tables. */
export function footballStages(season: Season, call: Call) {
  const { league, name } = season;
  const groups = season.tables.at(call.now).map(table => ({
    name: table.name ?? '联赛',
    standingList: {
      groupName: table.name,
      isGroup: table.name ? 1 : 0,
      qualifying: zonesOf(league, table.rows.length).map(({ begin, end, name: leagueName, ...colors }) => ({
        ...colors,
        beginRank: begin,
        endRank: end,
        leagueId: league.id,
        leagueName,
        season: name,
      })),
      teamStanding: table.rows.map(row => ({
        ...footballStanding(row, season, table.name),
        teamLogo: logoOf(row.team),
      })),
    },
  }));
  return {
    introduce: introductionOf(league),
    list: [...(groups.length ? [{ name: groups.length > 1 ? '小组赛' : '积分榜', list: groups }] : [])],
  };
}
