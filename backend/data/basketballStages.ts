import { gamesBehind, streakOf } from '../match/basketballComparison.ts';
import type { League, Team } from '../match/leagues.ts';
import type { Season } from '../match/Season.ts';
import { logoOf } from '../match/sharedFields.ts';
import type { Standing } from '../match/Table.ts';
import type { Call } from '../world/Call.ts';
import { basketballGame } from './basketballGame.ts';
import { introductionOf } from './introductionOf.ts';
import { type KnownTie, roads, tiesAt } from './tiesAt.ts';
import { zonesOf } from './zones.ts';

const divisions = ['东部赛区', '西部赛区', '南部赛区', '北部赛区'];

/** Only the large leagues have some. */
export const divisionOf = ({ id }: Team, { level, cup }: League) =>
  level === 'first' && !cup ? divisions[id % 4]! : null;

/** How a basketball season stands: its playoffs or knock-outs, and its tables. */
export function basketballStages(season: Season, call: Call) {
  const { league, tables } = season;
  return { introduce: introductionOf(league), list: [...writeKnockOuts(season, call), writeTables()] };

  function writeTables() {
    const groups = tables.at(call.now).map(({ name, rows }) => writeGroup(name, rows, zonesOf(league, rows.length)));
    if (league.cup) return { name: '小组赛', rankGroupList2: groups };
    const [table] = tables.at(call.now);
    const byDivision = divisions.map(name =>
      writeGroup(
        name,
        table!.rows.filter(({ team }) => divisionOf(team, league) === name),
      ),
    );
    return { name: '积分榜', rankGroupList: groups, ...(league.level === 'first' && { rankGroupList2: byDivision }) };
  }
}

const writeGroup = (name: string | null, rows: readonly Standing[], lineList: readonly object[] = []) => ({
  name,
  lineList,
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
});

/** A championship of nations ends with single matches, anything else with series. */
function writeKnockOuts(season: Season, call: Call) {
  const rounds = tiesAt(season, call.world.basketball, call.now);
  if (!rounds.length) return [];
  if (season.league.nations) {
    const fixtures = rounds.flat().flatMap(({ fixtures }) => fixtures);
    return [{ name: '淘汰赛', scheduleList: fixtures.reverse().map(fixture => basketballGame(fixture, call)) }];
  }
  const series = rounds.map(ties => [roads[ties.length], ties.map((tie, i) => writeSeries(tie, i, call))]);
  return [{ road: { name: season.league.name, ...Object.fromEntries(series) } }];
}

function writeSeries({ teams: [home, away], fixtures, winner }: KnownTie, place: number, call: Call) {
  const games = fixtures.map(fixture => basketballGame(fixture, call));
  const over = games.filter(({ homeScore }) => homeScore !== undefined);
  /** Nothing before the first match is over. */
  const winsOf = (team: typeof home) =>
    over.length && team
      ? over.filter(game => (game.homeScore! > game.awayScore! ? game.homeTeamId : game.awayTeamId) === team.id).length
      : null;
  return {
    sort: place + 1,
    name: fixtures[0]?.stage ?? null,
    winTeamId: winner?.id ?? 0,
    homeTeamId: home?.id ?? null,
    homeName: home?.name ?? null,
    homeLogo: home ? logoOf(home) : null,
    homeScore: winsOf(home),
    awayTeamId: away?.id ?? null,
    awayName: away?.name ?? null,
    awayLogo: away ? logoOf(away) : null,
    awayScore: winsOf(away),
    list: games,
  };
}
