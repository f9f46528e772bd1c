/*
 * Writes what a team plays in one year, for football and for basketball. In both, matchesIn
 * supplies the matches, an inner write turns each into a row, byMonth groups them, and a list of
 * filters is drawn from the same matches. For a year that matchesIn doesn't accept, no month and
 * only the filter for everything are left.
 */
import { finalScore, footballScore } from '../../match/footballScore.ts';
import type { Fixture } from '../../match/Match.ts';
import type { Call } from '../../world/Call.ts';
import { shortTime, writeTime } from '../../world/calendar.ts';
import { basketballGame } from '../basketballGame.ts';
import { parts, titleOf } from '../schedules.ts';
import { outcomeFor } from './form.ts';
import { findTeam } from './teamFacts.ts';
import { matchesIn } from './years.ts';

/** The matches of each month that has any. */
function byMonth(matches: readonly Fixture[]) {
  // A Map keeps the order in which keys were first set, so the months follow the order of the
  // matches and need no sorting.
  const months = new Map<string, Fixture[]>();
  for (const match of matches) {
    // The first seven characters are year and month, such as 2027-01, which also serves as the
    // title.
    const month = writeTime(match.kickOff).slice(0, 7);
    months.set(month, [...(months.get(month) ?? []), match]);
  }
  return [...months];
}

/** The leagues of some matches, each once. */
const leaguesIn = (matches: readonly Fixture[]) => [...new Set(matches.map(({ league }) => league))];

/** How the server numbers the results in a football team's schedule, from a loss on. */
const results = [0, 2, 1];

const extraTime = 5;
const shootOut = 6;

/** The matches of a football team in a year. */
export function footballSchedule(id: number, year: number, call: Call) {
  const { football } = call.world;
  const { team } = findTeam(football, id, call);
  const matches = matchesIn(year, football, id, call);

  // isWin stays null until the match is finished. A draw has outcome 0, so it takes index 1 and is
  // written as 2, whereas the team's profile writes it as 1. All six score keys are always there:
  // the loose comparison turns undefined into null but keeps a score of 0 as text.
  function write(match: Fixture) {
    const { league, home, away, kickOff } = match;
    const status = football.statusOf(match, call.now);
    const scores = scoresOf(match, status, call);
    return {
      vtlMatchId: match.id,
      matchTime: writeTime(kickOff),
      status,
      leagueId: league.id,
      leagueName: league.name,
      groupCn: titleOf(match),
      homeName: home.name,
      guestName: away.name,
      isWin: status === football.sport.finished ? results[1 + outcomeFor(team, match, football)] : null,
      ...Object.fromEntries(scoreKeys.map(key => [key, scores[key] == null ? null : String(scores[key])])),
    };
  }
  return {
    leagueArray: [
      { leagueId: 0, leagueName: '全部' },
      ...leaguesIn(matches).map(({ id, name }) => ({ leagueId: id, leagueName: name })),
    ],
    matchGroup: byMonth(matches).map(([title, matches]) => ({ title, matchArray: matches.map(write) })),
  };
}

/**
 * The order matters: scoresOf fills these keys by their index, in pairs of home and guest.
 */
const scoreKeys = ['homeScore90', 'guestScore90', 'homeScoreOt', 'guestScoreOt', 'homeScorePk', 'guestScorePk'];

/** What both sides have scored in 90 minutes, up to the end of extra time, and in the shoot-out. */
function scoresOf(match: Fixture, status: number, { world: { football }, now }: Call): Record<string, unknown> {
  // The row may hold more than the scores, as write picks only the keys it knows.
  if (status === extraTime || status === shootOut) return football.find(match.id)!.row(now);
  if (status !== football.sport.finished) return {};
  const { regular, extra, shootOut: kicks } = footballScore(match);
  const all = extra && finalScore(match);
  // Two nulls keep the place of extra time, so that the kicks land on the last two keys. With 1:1,
  // no extra time and kicks of 4:3 the list is 1, 1, null, null, 4, 3. Without kicks the last two
  // are undefined, which write turns into null.
  return Object.fromEntries(
    scoreKeys.map((key, i) => [key, [...regular, ...(all ?? [null, null]), ...(kicks ?? [])][i]]),
  );
}

/** The matches of a basketball team in a year. Clubs tell them apart by the part of their season, and by their cups. */
export function basketballSchedule(id: number, year: number, call: Call) {
  const { basketball } = call.world;
  const { team, league: own } = findTeam(basketball, id, call);
  const matches = matchesIn(year, basketball, id, call);
  // The first part that accepts a match counts, and at least one has to, or write fails when it
  // takes the part's kind.
  const partOf = (match: Fixture) => parts.find(({ has }) => has(match))!;

  function write(match: Fixture) {
    const { homeName, awayName, homeScore, awayScore, statusId } = basketballGame(match, call);
    const { kind, kindName } = partOf(match);
    return {
      matchId: String(match.id),
      matchTime: shortTime(match.kickOff),
      statusId,
      leagueId: match.league.id,
      leagueName: match.league.name,
      kind,
      kindName,
      homeTeamName: homeName,
      awayTeamName: awayName,
      homePoints: homeScore,
      awayPoints: awayScore,
      matchResult: homeScore === undefined ? null : outcomeFor(team, match, basketball) > 0 ? 1 : 0,
      national: own.nations ? 1 : 0,
    };
  }
  // For a nation this is empty, so all its matches are listed by league below.
  const inLeague = matches.filter(({ league }) => league === own && !own.nations);
  const elsewhere = matches.filter(match => !inLeague.includes(match));
  // The Set tells parts apart by identity, which works because partOf hands out the entries of
  // parts themselves. Rows carry both kind and leagueId, the two sorts of id used here.
  return {
    categoryArr: [
      { id: 0, name: '全部' },
      ...[...new Set(inLeague.map(partOf))].map(({ kind, kindName }) => ({ id: kind, name: kindName })),
      ...leaguesIn(elsewhere).map(({ id, name }) => ({ id, name })),
    ],
    appTeamMatch: byMonth(matches).map(([matchMonth, matches]) => ({
      matchMonth,
      appTeamMatchInfo: matches.map(write),
    })),
  };
}
