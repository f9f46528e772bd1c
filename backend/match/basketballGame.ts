/*
 * Fills in what the score board leaves open: who scored, assisted and fouled, and the misses,
 * rebounds and turnovers in between. Baskets, fouls and time-outs keep the times and sides given
 * by the periods; the rest is drawn at random. playGame goes through the periods in order, and
 * pick chooses each player from those on court. One random source and one count of fouls run
 * through the whole match, so the order of the draws matters.
 */
import { second } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import type { BasketballPeriod } from './basketballCourse.ts';
import type { Player } from './Player.ts';

/** Something that a side does. */
export interface Action {
  /** Milliseconds after the kick-off. */
  at: number;
  kind: 'basket' | 'miss' | 'offensiveRebound' | 'defensiveRebound' | 'turnover' | 'foul' | 'timeOut';
  /**
   * The side that acts: for a foul the one that commits it, for a rebound the one that gets the
   * ball.
   */
  isHome: boolean;
  /** What a throw is worth. */
  points: number;
  /** Nobody takes a time-out. */
  player: Player | null;
  /** Who assists, blocks, steals or is fouled. */
  other: Player | null;
}

/** How often the players of each position do something, from the point guard to the center. */
const shares = {
  shoot: [5, 6, 5, 4, 4],
  rebound: [1, 1, 2, 4, 5],
  assist: [6, 3, 2, 1, 1],
  block: [0.3, 0.5, 1, 2, 4],
  steal: [4, 3, 2, 1, 1],
  any: [1, 1, 1, 1, 1],
};

/** With one more a player would have to leave. */
const mostFouls = 5;

/** All that happens in a match, by time: the baskets and fouls of the score board, and what lies between them. */
export function playGame({ fixture, periods, lineups }: BasketballMatch): readonly Action[] {
  // Seeded by the match, so the same input gives the same game each time. One draw more or less
  // changes everything drawn after it.
  const random = new Random(fixture.seed, fixture.id, 'game');
  const fouls = new Map<Player, number>();

  function pick(isHome: boolean, at: number, share: readonly number[], favour = (_: Player) => 1) {
    const { players } = lineups[isHome ? 1 : 0].stints.findLast(({ from }) => from <= at)!;
    // The share goes by place in the stint, so its players must stand in the order of the
    // positions.
    const weights = players.map((player, i) => share[i]! * (0.5 + player.profile.skill) * favour(player));
    let left = random.next() * weights.reduce((sum, weight) => sum + weight, 0);
    // Takes off the weights until the rest falls below 0: with 2, 3 and 5 a draw of 0.4 starts at
    // 4, leaves 2, then -1, and picks the second. A weight of 0 is passed over; the first player
    // steps in if nobody is found.
    return players.find((_, i) => (left -= weights[i]!) < 0) ?? players[0]!;
  }

  function playPeriod({ from, end, minutes, baskets, fouls: stops, timeOuts }: BasketballPeriod) {
    // Whole seconds, at the latest one second before the end: in a period of 1260 seconds, 0.5
    // gives second 630.
    const drawTime = () => from + Math.ceil((random.next() * (end - from - second)) / second) * second;
    const act = (action: Partial<Action> & Pick<Action, 'at' | 'kind' | 'isHome'>): Action => ({
      points: 0,
      player: null,
      other: null,
      ...action,
    });
    const miss = (at: number, isHome: boolean, points: number, player: Player) => {
      // A free throw can't be blocked, and the thrower's side gets its rebound less often.
      const isBlocked = points > 1 && random.chance(0.09);
      const isOwn = random.chance(points > 1 ? 0.26 : 0.15);
      const catches = isOwn ? isHome : !isHome;
      return [
        act({ at, kind: 'miss', isHome, points, player, other: isBlocked ? pick(!isHome, at, shares.block) : null }),
        act({
          at,
          kind: isOwn ? 'offensiveRebound' : 'defensiveRebound',
          isHome: catches,
          player: pick(catches, at, shares.rebound),
        }),
      ];
    };

    // Comes before the fouls, which need to know who threw. The scorer has weight 0 among the
    // passers, so he can't assist himself.
    const throws = baskets.map(({ at, isHome, points }) => {
      const player = pick(isHome, at, shares.shoot);
      const isAssisted = points > 1 && random.chance(0.58);
      const other = isAssisted ? pick(isHome, at, shares.assist, other => Number(other !== player)) : null;
      return act({ at, kind: 'basket', isHome, points, player, other });
    });
    const actions = stops.map(({ at, isHome }) => {
      // The more fouls a player has, the less likely is the next: the factor is 25 with none, 1
      // with four and 0 with five.
      const player = pick(isHome, at, shares.any, player => (mostFouls - (fouls.get(player) ?? 0)) ** 2);
      fouls.set(player, (fouls.get(player) ?? 0) + 1);
      // The score board gives a free throw and its foul the same time and opposite sides. So the
      // one fouled is the one who throws; for other fouls he is drawn.
      const free = throws.find(basket => basket.at === at && basket.points === 1 && basket.isHome !== isHome);
      return act({ at, kind: 'foul', isHome, player, other: free?.player ?? pick(!isHome, at, shares.shoot) });
    });
    for (const basket of throws) {
      actions.push(basket);
      // Of two free throws the second may miss.
      if (basket.points === 1 && random.chance(0.3)) actions.push(...miss(basket.at, basket.isHome, 1, basket.player!));
    }
    for (const isHome of [true, false]) {
      // The number is drawn once per side and grows with the minutes: for 12 the bounds are 8 and
      // 13 misses, and below 2 and 5 turnovers.
      for (let left = random.between(Math.round(minutes * 0.65), Math.round(minutes * 1.05)); left > 0; left--) {
        const at = drawTime();
        actions.push(...miss(at, isHome, random.chance(0.52) ? 3 : 2, pick(isHome, at, shares.shoot)));
      }
      for (let left = random.between(Math.round(minutes * 0.15), Math.round(minutes * 0.4)); left > 0; left--) {
        const at = drawTime();
        const other = random.chance(0.55) ? pick(!isHome, at, shares.steal) : null;
        actions.push(act({ at, kind: 'turnover', isHome, player: pick(isHome, at, shares.assist), other }));
      }
    }
    actions.push(...timeOuts.map(({ at, isHome }) => act({ at, kind: 'timeOut', isHome })));
    // Sorting keeps the order of equal times, so a foul stays before its free throw, and a miss
    // before its rebound.
    return actions.sort((a, b) => a.at - b.at);
  }
  return periods.flatMap(playPeriod);
}
