/*
 * Turns a player's figures into a rating and into short remarks, and picks the best player by
 * comparing those ratings across both lineups.
 */
import { Random } from '../world/Random.ts';
import { isCovered } from './coverage.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { type PlayerFigures, playerFigures } from './footballFigures.ts';
import type { Player } from './Player.ts';

/** What a player deserves so far, from 3 to 10, once he has played for ten minutes. */
export function ratingOf(
  match: FootballMatch,
  player: Player,
  now: number,
  figures = playerFigures(match, player, now),
) {
  if (!isCovered(match.fixture, 'ratings') || figures.minutes < 10) return null;
  const { seed, id } = match.fixture;
  // The random part is seeded with the match and the player, so repeated calls agree and only his
  // figures move the rating. If it is 0.4, two goals, an assist and a yellow card give 6 + 0.4 +
  // 1.8 + 0.5 - 0.2 = 8.5.
  const rating =
    6 +
    new Random(seed, id, player.id, 'rating').next() +
    figures.goals * 0.9 +
    figures.assists * 0.5 +
    figures.saves * 0.15 +
    figures.keyPass * 0.08 +
    figures.tackles * 0.04 -
    figures.errorLeadToGoal * 0.9 -
    figures.yellow * 0.2 -
    figures.red * 1.2;
  return Math.max(3, Math.min(10, rating));
}

/** The best player of a match that is over, if anybody rates it. */
export function bestPlayer(match: FootballMatch, now: number) {
  if (!match.isOver(now)) return null;
  // A player without a rating counts as 0, which no real rating can be, as those start at 3. If
  // the best is still 0, nobody was rated.
  const ratings = match.lineups
    .flatMap(({ starters, bench }) => [...starters, ...bench])
    .map(player => ({ player, rating: ratingOf(match, player, now) ?? 0 }));
  // On equal ratings the earlier player stays: away before home, and starters before the bench.
  const best = ratings.reduce((best, other) => (other.rating > best.rating ? other : best));
  return best.rating ? best.player : null;
}

/** What stood out, for better (1) or worse (2). */
export function highlightsOf(figures: PlayerFigures) {
  // The limits are strict, so three saves go unmentioned and four are told.
  const lines: [isTold: boolean, info: string, type: 1 | 2][] = [
    [figures.goals > 0, `打入${figures.goals}球`, 1],
    [figures.assists > 0, `助攻${figures.assists}次`, 1],
    [figures.penaltySave > 0, `扑出${figures.penaltySave}个点球`, 1],
    [figures.saves > 3, `完成${figures.saves}次扑救`, 1],
    [figures.keyPass > 2, `送出${figures.keyPass}次关键传球`, 1],
    [figures.tackles > 3, `完成${figures.tackles}次抢断`, 1],
    [figures.errorLeadToGoal > 0, '失误导致丢球', 2],
    [figures.red > 0, '被红牌罚下', 2],
    [figures.turnover > 3, `失误${figures.turnover}次`, 2],
  ];
  return lines.filter(([isTold]) => isTold).map(([, info, type]) => ({ info, type }));
}
