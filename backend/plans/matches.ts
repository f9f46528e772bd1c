import { basketballScore } from '../match/basketballScore.ts';
import { fixturesOf, soccer, sportOf } from '../match/bySport.ts';
import { FootballMatch } from '../match/FootballMatch.ts';
import { footballScore } from '../match/footballScore.ts';
import type { Match } from '../match/Match.ts';
import { changeTimes, oddsCompanies, offeredPlays, pricesAfter, quotedPlays } from '../match/odds.ts';
import { startOf } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import type { Score } from './plays.ts';

// What plans and all other picks take from a match.

/**
 * The matches of a day that experts write about, by kick-off: those of the larger leagues that stakes are taken on. They
 * are the same whenever somebody asks, as the day before knew them.
 */
export const matchesOf = (world: World, sportsId: number, day: number) =>
  fixturesOf(world, sportsId)
    .listed(startOf(day), startOf(day + 1), startOf(day - 1))
    .filter(({ fixture }) => fixture.league.level !== 'small' && offeredPlays(fixture) > 0);

/** The score that picks go by: in football that of 90 minutes. */
export function scoreOf(match: Match): Score {
  const { fixture } = match;
  if (match instanceof FootballMatch) {
    const [home, away] = footballScore(fixture).regular;
    const [first] = match.course.periods;
    return { home, away, half: () => match.score(fixture.kickOff + first!.end - 1) };
  }
  const periods = basketballScore(fixture);
  const points = (side: 0 | 1) => periods.reduce((sum, period) => sum + period[side], 0);
  return { home: points(0), away: points(1), half: () => [0, 0] };
}

/** What the first company asks for a play at a time: its line and the prices of its options. Nothing for rare plays. */
export function quote({ fixture }: Match, code: number, time: number) {
  const play = quotedPlays.get(code);
  if (!play) return undefined;
  const [company] = oddsCompanies;
  const change = changeTimes(fixture, company!, play).findLast(change => change.time <= time)?.change ?? 0;
  const prices = new Map(pricesAfter(fixture, company!, play, change).map(({ i, o }) => [i, o]));
  return { line: play.line?.(fixture.homeChance) ?? null, prices };
}

/** A match as plans show it. In basketball the guests go by another name. */
export function briefOf(match: Match, now: number) {
  const row = match.row(now);
  const isSoccer = sportOf(match) === soccer;
  const guest = isSoccer ? 'guest' : 'away';
  const rank = isSoccer ? 'Ranking' : 'Position';
  const number = (value: unknown) => (value == null ? null : Number(value));
  const side = (name: 'home' | 'guest', key: string) => ({
    [`${name}Id`]: match.fixture[name === 'home' ? 'home' : 'away'].id,
    [`${name}Logo`]: row[`${key}Logo`],
    [`${name}Name`]: row[`${key}Name`],
    [`${name}Ranking`]: row[`${key}${rank}`],
    [`${name}Score`]: number(isSoccer ? (row[`${key}ScoreOt`] ?? row[`${key}Score90`]) : row[`${key}Score`]),
    [`${name}Score90`]: number(row[`${key}Score90`]),
    [`${name}ScoreHalf`]: number(row[`${key}ScoreHalf`]),
  });
  return {
    ...side('guest', guest),
    ...side('home', 'home'),
    leagueId: row.leagueId,
    leagueName: row.leagueName,
    locationCn: row.locationCn ?? null,
    matchId: row.id,
    matchTime: row.matchTime,
    rounds: row.rounds ? `第${row.rounds}轮` : null,
    sportsId: sportOf(match),
    status: Number(row.status ?? row.statusId),
    weatherCn: null,
    jcMatchNo: row.jcMatchNo ?? row.jcNo ?? null,
  };
}
