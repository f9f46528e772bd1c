/*
 * Works out the figures of a player at a given time from two sources. Goals, shots, cards and
 * fouls are counted from the match's events and actions, so they agree with what is told
 * elsewhere. Passes, tackles and the like are drawn from a generator seeded by match and player,
 * then scaled by the time he has played. Team figures are sums over the players, so both levels
 * match.
 */
import { minute } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { actionKinds, dominance } from './footballActions.ts';
import type { FootballEvent } from './footballCast.ts';
import { kinds, type Period } from './footballCourse.ts';
import type { Side } from './Match.ts';
import type { Player } from './Player.ts';

/**
 * The index here selects the column in each list of rates below.
 */
const positions = ['守门员', '后卫', '中场', '前锋'];

/** The time that a spell shares with the periods, in milliseconds. */
const timeIn = (periods: readonly Period[], from: number, until: number) =>
  periods.reduce((sum, period) => sum + Math.max(0, Math.min(until, period.end) - Math.max(from, period.from)), 0);

/** The minute of the match at a time, without what was added. */
const minuteOf = (periods: readonly Period[], at: number) =>
  periods.reduce((sum, { from, minutes }) => sum + Math.min(minutes, Math.max(0, Math.floor((at - from) / minute))), 0);

/** What happened up to a time, and who was in it. */
const happened = (match: FootballMatch, now: number) => [
  ...match.events(now),
  ...match.actions.filter(({ at }) => at <= match.elapsed(now)),
];

/** What a player has done so far. It grows while he plays, and agrees with the events. */
export function playerFigures(match: FootballMatch, player: Player, now: number, told = happened(match, now)) {
  const { fixture, course, cast } = match;
  const elapsed = match.elapsed(now);
  // A player who never came on gets an empty spell, which makes his share 0.
  const spell = cast.spells.get(player) ?? { isHome: 1, from: 0, until: 0 };
  // Kept within the spell: before he comes on it equals the start, and after he leaves it stops
  // growing.
  const until = Math.max(spell.from, Math.min(spell.until, elapsed));
  // About 1 for a full match of an even side. Added time counts, so 96 minutes give 1.07.
  const share = (timeIn(course.periods, spell.from, until) / (90 * minute)) * dominance(match, spell.isHome);

  // Seeded without the time, so each call repeats the same draws and figures only grow with the
  // share. Adding or moving a draw changes those after it, including the ones in the returned
  // object.
  const random = new Random(fixture.seed, fixture.id, player.id, 'figures');
  const place = positions.indexOf(player.position);
  const habit = (rates: readonly number[]) => {
    // Both are drawn before the share is looked at, so a share of 0 uses up as many draws as any
    // other.
    const [pace, start] = [0.7 + random.next() * 0.6, random.next()];
    // The random start varies where the rounding falls: a rate of 4.5 at pace 1, share 0.5 and
    // start 0.8 gives 3.05, so 3.
    return share && Math.floor(rates[place]! * pace * share + start);
  };
  const success = (attempts: number, least: number, most: number) =>
    Math.floor(attempts * (least + random.next() * (most - least)));
  const totalPass = habit([24, 43, 48, 24]);
  const crossNum = habit([0, 2, 3, 1.5]);
  const longBall = habit([11, 5, 4, 1]);
  const throughBall = habit([0, 0.3, 0.9, 0.6]);
  const clearances = habit([1, 4.5, 1.3, 0.5]);

  // Compared by identity, so the player must be the very object that the cast holds.
  const own = told.filter(event => event.player === player);
  const others = told.filter(event => event.other === player);
  const count = (events: readonly FootballEvent[], ...counted: readonly number[]) =>
    events.filter(({ kind }) => counted.includes(kind)).length;
  const did = (...counted: readonly number[]) => count(own, ...counted);
  const met = (...counted: readonly number[]) => count(others, ...counted);
  const { saved, wide, blocked, post, foul, offside } = actionKinds;
  const goals = did(kinds.goal, kinds.penalty);
  const assists = did(kinds.assist);
  const missed = own.filter(({ kind }) => kind === kinds.missedPenalty);
  // A missed penalty with another player was saved and counts as on target; without one it went
  // wide.
  const stopped = missed.filter(({ other }) => other).length;

  // A second yellow card counts as yellow and as red: after both cards, yellow is 2 and red is 1.
  return {
    hasPlayed: spell.until > 0 && elapsed >= spell.from,
    minutes: minuteOf(course.periods, until) - minuteOf(course.periods, spell.from),
    goals,
    penaltyGoals: did(kinds.penalty),
    assists,
    shots: goals + missed.length + did(saved, wide, blocked, post),
    shotsTarget: goals + stopped + did(saved),
    shotsWide: missed.length - stopped + did(wide, post),
    shotOnPost: did(post),
    shotsBlocked: met(blocked),
    saves: met(saved, kinds.missedPenalty),
    penaltySave: met(kinds.missedPenalty),
    errorLeadToGoal: did(kinds.ownGoal),
    corners: did(kinds.corner),
    fouls: did(foul),
    wasFouled: met(foul),
    offsides: did(offside),
    offsidesProvoked: met(offside),
    yellow: did(kinds.yellow, kinds.secondYellow),
    secondYellow: did(kinds.secondYellow),
    red: did(kinds.red, kinds.secondYellow),
    totalPass,
    accuratePass: success(totalPass, 0.72, 0.93),
    crossNum,
    crossWon: success(crossNum, 0.2, 0.5),
    longBall,
    longBallWon: success(longBall, 0.4, 0.7),
    throughBall,
    throughBallWon: success(throughBall, 0.3, 0.7),
    clearances,
    clearanceWon: success(clearances, 0.6, 0.95),
    keyPass: assists + habit([0, 0.4, 1.5, 1.1]),
    touches: totalPass + habit([6, 14, 16, 16]),
    tackles: habit([0, 2.4, 2.5, 0.8]),
    interception: habit([0, 2, 1.5, 0.4]),
    aerialWon: habit([0.3, 2, 1, 1.6]),
    dribblesWon: habit([0, 0.5, 1.5, 2]),
    dispossessed: habit([0, 0.5, 1.4, 2]),
    turnover: habit([0.1, 0.6, 1.3, 2]),
  };
}

export type PlayerFigures = ReturnType<typeof playerFigures>;

/** What all players of a side have done so far, by its name. */
export function teamFigures(match: FootballMatch, isHome: Side, now: number) {
  const { starters, bench } = match.lineups[isHome];
  // Gathered once and handed to each player's figures, which would otherwise collect it again.
  const told = happened(match, now);
  const players = [...starters, ...bench].map(player => playerFigures(match, player, now, told));
  // Number turns hasPlayed into 0 or 1, so its sum is how many have played.
  return (name: keyof PlayerFigures) => players.reduce((sum, figures) => sum + Number(figures[name]), 0);
}
