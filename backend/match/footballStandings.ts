import type { Call } from '../world/Call.ts';
import type { FootballMatch } from './FootballMatch.ts';
import type { Team } from './leagues.ts';
import type { Season } from './Season.ts';
import type { Standing } from './Table.ts';
import type { Venue } from './Tallies.ts';

const venues: readonly (readonly [type: number, venue: Venue])[] = [
  [1, 'all'],
  [3, 'home'],
  [4, 'away'],
];

/** A row of a table. */
export const footballStanding = (row: Standing, { league, name }: Season, groupCn: string | null) => ({
  leagueId: league.id,
  leagueName: league.name,
  season: name,
  groupCn,
  rank: row.rank,
  teamId: row.team.id,
  teamName: row.team.name,
  totalCount: row.played,
  winCount: row.won,
  drawCount: row.drawn,
  loseCount: row.lost,
  getScore: row.scored,
  loseScore: row.conceded,
  goalDifference: row.scored - row.conceded,
  integral: row.points,
});

/** How the teams of a match stood in their leagues and cups when it began; each table shows the places around one of them. */
export function footballStandings({ fixture }: FootballMatch, { world: { football }, now }: Call) {
  const { id, kickOff, league, home, away } = fixture;
  const time = Math.min(now, kickOff);

  const writeRow = (season: Season, groupCn: string | null, type: number) => (row: Standing) => ({
    ...footballStanding(row, season, groupCn),
    sourceleagueId: season.league.id,
    type,
    // The sides of the match stand out.
    tag: [home, away].indexOf(row.team) + 1,
  });
  const around = (season: Season | undefined, team: Team, [type, venue]: (typeof venues)[number]) => {
    const table = season?.tables.at(time, venue).find(table => table.standingOf(team));
    if (!table) return [];
    const { rows } = table;
    const from = Math.max(0, Math.min(table.standingOf(team)!.rank - 3, rows.length - 5));
    return rows.slice(from, from + 5).map(writeRow(season!, table.name, type));
  };
  const tablesOf = (team: Team) => {
    const seasons = football.seasonsOf(team, time).filter(({ groups }) => groups.length);
    const leagueSeason = seasons.find(season => !season.league.cup);
    const cups = seasons.filter(season => season.league.cup);
    const cup = cups.find(season => season.league === league) ?? cups[0];
    return {
      league: leagueSeason ? venues.flatMap(venue => around(leagueSeason, team, venue)) : null,
      cup: cup ? around(cup, team, venues[0]!) : null,
    };
  };
  const [homeTables, guestTables] = [tablesOf(home), tablesOf(away)];
  return {
    matchId: id,
    leagueId: league.id,
    homeId: home.id,
    guestId: away.id,
    standingList1: homeTables.league,
    standingList2: guestTables.league,
    standingCupList1: homeTables.cup,
    standingCupList2: guestTables.cup,
  };
}
