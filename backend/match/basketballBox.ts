/*
 * Turns the actions of a match so far into a line of numbers per player, and those into box
 * scores, totals and leaders. countAll makes an empty line for each starter and bench player, adds
 * the minutes from the stints, then goes once through the actions. boxScore puts one side's lines
 * in order and marks who is on court; totalsOf and leaderIn work on its rows. Nothing is kept
 * between calls.
 */
import type { BasketballMatch } from './BasketballMatch.ts';
import type { Action } from './basketballGame.ts';
import type { Side } from './Match.ts';
import type { Player } from './Player.ts';

const makeLine = () => ({
  points: 0,
  rebounds: 0,
  offensiveRebounds: 0,
  defensiveRebounds: 0,
  assists: 0,
  steals: 0,
  blocks: 0,
  turnovers: 0,
  personalFouls: 0,
  fieldGoalsScored: 0,
  fieldGoalsTotal: 0,
  threePointsScored: 0,
  threePointsTotal: 0,
  freeThrowsScored: 0,
  freeThrowsTotal: 0,
  minutes: 0,
  /** By how much his side won while he was on court. */
  plusMinus: 0,
});

export type Line = ReturnType<typeof makeLine>;

/** What every player of both sides has done so far. */
export function countAll(match: BasketballMatch, now: number) {
  const elapsed = match.elapsed(now);
  const lines = new Map<Player, Line>();
  for (const { starters, bench, stints } of match.lineups) {
    for (const player of [...starters, ...bench]) lines.set(player, makeLine());
    for (const { from, end, minutes, players } of stints) {
      // A stint gives its minutes in proportion to the time gone, rounded down: with 4 minutes
      // over 420000 ms, an elapsed time of 209999 counts as 210000 and gives 2. The + 1 completes
      // a stint in its last millisecond, and a stint still to come gives 0.
      const played = Math.floor((minutes * Math.max(0, Math.min(end, elapsed + 1) - from)) / (end - from));
      for (const player of players) lines.get(player)!.minutes += played;
    }
  }
  for (const action of match.actions(now)) {
    if (action.player) countOwn(lines.get(action.player)!, action);
    if (action.other) countOther(lines.get(action.other)!, action);
    if (action.kind === 'basket') {
      for (const isHome of [0, 1] as const) {
        // A basket counts for everybody on court, free throws too: a three gives the scoring
        // side's players +3 and the others -3.
        const gain = action.isHome === Boolean(isHome) ? action.points : -action.points;
        for (const player of playersAt(match, isHome, action.at)) lines.get(player)!.plusMinus += gain;
      }
    }
  }
  return lines;
}

/**
 * Takes the last stint begun by then, so the stints must be in order of time. In a pause it is
 * still the stint before; ahead of the first there is nobody.
 */
const playersAt = (match: BasketballMatch, isHome: Side, at: number) =>
  match.lineups[isHome].stints.findLast(({ from }) => from <= at)?.players ?? [];

function countOwn(line: Line, { kind, points }: Action) {
  switch (kind) {
    case 'basket':
    case 'miss': {
      // A miss bears the points it would have brought, which tell a free throw from a field goal.
      // A missed three thus adds 1 to fieldGoalsTotal and threePointsTotal, and nothing to the
      // points.
      const scored = kind === 'basket' ? 1 : 0;
      line.points += points * scored;
      line[points === 1 ? 'freeThrowsScored' : 'fieldGoalsScored'] += scored;
      line[points === 1 ? 'freeThrowsTotal' : 'fieldGoalsTotal'] += 1;
      if (points === 3) {
        line.threePointsScored += scored;
        line.threePointsTotal += 1;
      }
      break;
    }
    case 'offensiveRebound':
    case 'defensiveRebound':
      // The field's name is built from the kind, so the two must keep matching: offensiveRebound
      // counts in offensiveRebounds.
      line[`${kind}s`] += 1;
      line.rebounds += 1;
      break;
    case 'turnover':
      line.turnovers += 1;
      break;
    case 'foul':
      line.personalFouls += 1;
  }
}

/**
 * What the second player did depends on the kind: he passed, blocked or stole. Who is fouled gets
 * nothing for it.
 */
function countOther(line: Line, { kind }: Action) {
  if (kind === 'basket') line.assists += 1;
  if (kind === 'miss') line.blocks += 1;
  if (kind === 'turnover') line.steals += 1;
}

/** The box score of a side so far: the starters, then the others. */
export function boxScore(match: BasketballMatch, isHome: Side, now: number, lines = countAll(match, now)) {
  const { starters, bench } = match.lineups[isHome];
  const onCourt = match.isPlaying(now) ? playersAt(match, isHome, match.elapsed(now)) : [];
  return [...starters, ...bench].map(player => ({
    ...lines.get(player)!,
    player,
    isStarter: starters.includes(player),
    isOnCourt: onCourt.includes(player),
  }));
}

type Row = ReturnType<typeof boxScore>[number];

/** The sums of a side's box score. */
export function totalsOf(rows: readonly Row[]) {
  const totals = makeLine();
  // The names come from a fresh line, which leaves out player, isStarter and isOnCourt. Minutes
  // and plusMinus are summed over the players as well, so with five on court a lead of 3 adds up
  // to 15.
  for (const name of Object.keys(totals) as (keyof Line)[])
    totals[name] = rows.reduce((sum, row) => sum + row[name], 0);
  return totals;
}

/** Who leads a side in something; the first one if several do. */
export const leaderIn = (rows: readonly Row[], name: 'points' | 'rebounds' | 'assists') =>
  rows.reduce((best, row) => (row[name] > best[name] ? row : best));
