import { footballStanding } from '../match/footballStandings.ts';
import type { Season } from '../match/Season.ts';
import { logoOf } from '../match/sharedFields.ts';
import type { Table } from '../match/Table.ts';
import type { Call } from '../world/Call.ts';
import { footballGame } from './footballGame.ts';
import { introductionOf } from './introductionOf.ts';
import { type KnownTie, roads, tiesAt } from './tiesAt.ts';
import { zonesOf } from './zones.ts';

/** How a football season stands: its bracket, the ties before it, and its tables. */
export function footballStages(season: Season, call: Call) {
  const { league } = season;
  const rounds = tiesAt(season, call.world.football, call.now);
  // Where most ties have two legs, the bracket begins with the semi-finals.
  const widest = league.groups || league.knockOuts?.[1] === 1 ? 8 : 2;
  const road = rounds.filter(({ length }) => length <= widest);
  const isRoadOpen = road[0]?.some(({ fixtures }) => fixtures.length);
  const others = rounds.slice(0, rounds.length - road.length).filter(([tie]) => tie!.fixtures.length);
  const write = (ties: readonly KnownTie[]) => ties.map((tie, i) => writeTie(tie, i, call));

  const groups = season.tables.at(call.now).map(table => writeTable(table, season));
  return {
    introduce: introductionOf(league),
    list: [
      ...(isRoadOpen ? [{ road: Object.fromEntries(road.map(ties => [roads[ties.length], write(ties)])) }] : []),
      ...others.reverse().map(ties => ({
        name: ties[0]!.fixtures[0]!.stage,
        list: [{ scheduleList: write(ties) }],
      })),
      ...(groups.length ? [{ name: league.cup ? '小组赛' : '积分榜', list: groups }] : []),
    ],
  };
}

function writeTie({ fixtures, winner }: KnownTie, place: number, call: Call) {
  return {
    name: fixtures.length ? null : '待定',
    sort: place + 1,
    winTeamId: winner?.id ?? 0,
    scheduleList: fixtures.map(fixture => ({
      ...footballGame(fixture, call),
      leagueName: fixture.league.name,
      round: fixture.stage,
    })),
  };
}

function writeTable(table: Table, season: Season) {
  const { league, name } = season;
  return {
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
        deductionExplainCn: row.deduction && `因${row.deduction.reason}，赛季开始前被扣除${row.deduction.points}分。`,
      })),
    },
  };
}
