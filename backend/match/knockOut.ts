import { leagueSize, type Team } from './leagues.ts';
import type { Fixture } from './Match.ts';
import type { Season } from './Season.ts';

/** Two teams of whom one goes on, with all matches that they play for it. */
export interface Tie {
  /** Who begins at home comes first. */
  teams: readonly [Team, Team];
  fixtures: readonly Fixture[];
  winner: Team;
}

/** In which matches the second team is at home, by how many there may be. */
const turned: Record<number, readonly number[]> = { 1: [], 2: [1], 3: [1], 5: [2, 3], 7: [2, 3, 5] };

/** Lets two teams play: two legs, or until one has won most of the matches. */
export function playTie(
  teams: Tie['teams'],
  most: number,
  draw: (match: number, teams: Tie['teams'], before: readonly Fixture[]) => Fixture,
  homeWins: (fixture: Fixture) => boolean,
): Tie {
  const fixtures: Fixture[] = [];
  const wins = [0, 0];
  const winnerOf = (fixture: Fixture) => (homeWins(fixture) ? fixture.home : fixture.away);
  const isSeries = most % 2 === 1;
  while (fixtures.length < most && !(isSeries && wins.some(count => count > most / 2))) {
    const isTurned = turned[most]!.includes(fixtures.length);
    const fixture = draw(fixtures.length, isTurned ? [teams[1], teams[0]] : teams, fixtures);
    fixtures.push(fixture);
    if (isSeries) wins[teams.indexOf(winnerOf(fixture))]! += 1;
  }
  return { teams, fixtures, winner: isSeries ? teams[wins[0]! > wins[1]! ? 0 : 1] : winnerOf(fixtures.at(-1)!) };
}

/** The best third of a cup's teams waits for the second round. */
const waiting = leagueSize / 3;

export const firstEntrants = (teams: readonly Team[]) => teams.slice(waiting);

/** The places of a table in the order of a bracket, in which the best meet last. */
const seeds = [1, 16, 8, 9, 4, 13, 5, 12, 2, 15, 7, 10, 3, 14, 6, 11];

/** Who is left of a table or of four groups when the knock-outs begin, each beside the next. */
export function qualified(season: Season): Team[] {
  const tables = season.tables.at(Number.POSITIVE_INFINITY).map(({ rows }) => rows.map(({ team }) => team));
  const [a, b, c, d] = tables;
  if (!b) return seeds.map(place => a![place - 1]!);
  // Who has met in a group meets again in the final at the earliest.
  return [a![0]!, b[1]!, c![0]!, d![1]!, b[0]!, a![1]!, d![0]!, c![1]!];
}

/** Who meets in a later round: the winners of the one before, and those of a cup who have waited for them. */
export function goOn(season: Season, knockOut: number): Team[] {
  const winners = season.ties(knockOut - 1).map(({ winner }) => winner);
  const isSecond = knockOut === 1 && !season.groups.length;
  return isSecond ? winners.flatMap((winner, i) => [winner, season.teams[i]!]) : winners;
}
