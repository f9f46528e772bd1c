/*
 * Builds the flat record of a basketball match for a given time, with scores, clock, standings and
 * odds as ready texts. The row asks the match for its status and its begun periods, and the number
 * of these decides whether figures are written or left null. The score board is made once per
 * side, and both halves are merged into one object, which works because their keys start with the
 * side's name.
 */
import { weekday, writeTime } from '../world/calendar.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { countStops, pointsOf, type Stop } from './basketballCourse.ts';
import { basketballPlays, makeOdds } from './odds.ts';
import { logoOf, lotteryNumber, makeSharedFields } from './sharedFields.ts';
import type { Outcome } from './Tallies.ts';

/** The word of each status from 0, and those that a match in halves has instead. */
const words =
  '比赛异常,未,第一节,第一节完,第二节,第二节完,第三节,第三节完,第四节,加时,完场,中断,取消,延期,腰斩,待定'.split(',');
const wordsOfHalves = new Map([
  [2, '上半场'],
  [3, '中场'],
  [4, '下半场'],
]);

/** The statuses around those of the periods. */
export const [notBegun, overtime, finished] = [1, 9, 10];

/** The name of the period and the minutes left on its clock, or the word of the status. */
function show(match: BasketballMatch, now: number, status: number) {
  // Status 4 reads 下半场 in halves and 第二节 otherwise; a status that the map lacks falls through to
  // the common words.
  const word = (match.fixture.league.halves && wordsOfHalves.get(status)) || words[status]!;
  const elapsed = now - match.fixture.kickOff;
  // Between two periods each begun one has ended, so nothing is found and the word stands without
  // a clock.
  const running = match.begun(now).find(({ end }) => elapsed < end);
  if (!running || status >= finished) return word;
  // Scales the time left to clock minutes: with three quarters of a 12-minute period to go it
  // shows 9. Rounding up keeps it at 1 or more until the end.
  return `${word} ${Math.ceil(((running.end - elapsed) / (running.end - running.from)) * running.minutes)}`;
}

/** The score board's texts of one side, each under the side's name and its own. */
export function scoreBoard(match: BasketballMatch, now: number, side: 'home' | 'away') {
  const isHome = side === 'home';
  const begun = match.begun(now);
  const elapsed = match.elapsed(now);
  const points = begun.map(({ baskets }) => pointsOf(baskets, isHome, elapsed));
  const stops = (stops: readonly Stop[]) => countStops(stops, isHome, elapsed);
  // A period that has not begun gives null, while a score of 0 is still written as "0".
  const text = (value: number | undefined) => value?.toString() ?? null;
  // Cutting here keeps an overtime out of the regular columns: with two regular periods, the third
  // entry goes to Ot, and Three and Four stay null.
  const regular = points.slice(0, match.regular);
  // Fouls are those of the latest begun period alone, whereas time-outs add up over all begun
  // periods and are taken from 7.
  return {
    [`${side}One`]: text(regular[0]),
    [`${side}Two`]: text(regular[1]),
    [`${side}Three`]: text(regular[2]),
    [`${side}Four`]: text(regular[3]),
    [`${side}Ot`]: text(points[match.regular]),
    [`${side}Score`]: text(points.reduce((sum, count) => sum + count, 0)),
    [`${side}Foul`]: text(stops(begun.at(-1)?.fouls ?? [])),
    [`${side}TimeOut`]: text(7 - begun.reduce((taken, { timeOuts }) => taken + stops(timeOuts), 0)),
  };
}

/** A match as the lists show it. */
export function basketballRow(match: BasketballMatch, now: number) {
  const { fixture } = match;
  const { kickOff, home, away } = fixture;
  const status = match.status(now);
  const begun = match.begun(now).length;
  const [homeScore, awayScore] = match.score(now);
  const figure = (value: number) => (begun ? String(value) : null);
  const [homeStanding, awayStanding] = [match.standingOf(home, now), match.standingOf(away, now)];
  // Whatever is not won counts as lost: three wins in five give 3胜2负. Without a standing the form
  // is empty and gives 0胜0负.
  const write = (form: readonly Outcome[] = []) => {
    const wins = form.filter(outcome => outcome === 'won').length;
    return `${wins}胜${form.length - wins}负`;
  };

  const row = {
    appMatchScore: begun ? Object.assign(scoreBoard(match, now, 'away'), scoreBoard(match, now, 'home')) : null,
    jcNo: lotteryNumber(fixture),
    matchHour: writeTime(kickOff).slice(11, 16),
    matchWeek: weekday(kickOff),
    show: show(match, now, status),
    color: status === notBegun || status > finished ? '#999999' : status === finished ? '#666666' : '#E0402D',
    statusId: status,
    matchPursueScore: figure(Math.abs(homeScore - awayScore)),
    matchScore: figure(homeScore + awayScore),
    homeScore: figure(homeScore),
    awayScore: figure(awayScore),
    homeTeamId: home.id,
    homePosition: homeStanding?.rank.toString() ?? null,
    awayTeamId: away.id,
    awayName: away.name,
    awayLogo: logoOf(away),
    awayPosition: awayStanding?.rank.toString() ?? null,
    lineup: 0,
    needPeriod: begun,
    periodCount: match.regular,
    homeInfoRecentRecord: write(homeStanding?.form),
    awayInfoRecentRecord: write(awayStanding?.form),
    oddsList: status === notBegun ? makeOdds(fixture, basketballPlays, now) : null,
  };
  return Object.assign(row, makeSharedFields(fixture));
}
