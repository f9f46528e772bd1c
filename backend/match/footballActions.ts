import { second } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { type FootballEvent, pickPlayer, playingAt } from './footballCast.ts';
import { minuteAt } from './footballCourse.ts';
import type { Side } from './Match.ts';

/** What happens between the events of a match, with the numbers that the text live gives them. */
export const actionKinds = { saved: 201, wide: 202, blocked: 203, post: 204, foul: 205, offside: 206 } as const;

/** How often a side does each in ninety minutes, and how likely a defender, a midfielder and a forward do it. */
const habits: readonly (readonly [kind: number, least: number, most: number, shares: readonly number[]])[] = [
  [actionKinds.saved, 1, 6, [1, 3, 6]],
  [actionKinds.wide, 2, 8, [1, 4, 6]],
  [actionKinds.blocked, 1, 5, [1, 4, 5]],
  [actionKinds.post, 0, 1, [1, 3, 5]],
  [actionKinds.foul, 5, 15, [4, 5, 3]],
  [actionKinds.offside, 0, 4, [0, 1, 6]],
];

/** How much more than usual a side does. */
export const dominance = ({ fixture }: FootballMatch, isHome: Side) =>
  0.7 + 0.6 * (isHome ? fixture.homeChance : 1 - fixture.homeChance);

/** All shots that were no goals, fouls and offsides of a match, by time. The other is who saves, blocks or is fouled. */
export function playActions(match: FootballMatch): readonly FootballEvent[] {
  const { fixture, course, cast } = match;
  const { spells } = cast;
  const random = new Random(fixture.seed, fixture.id, 'actions');
  const made: FootballEvent[] = [];
  for (const isHome of [0, 1] as const) {
    for (const [kind, least, most, shares] of habits) {
      for (const period of course.periods) {
        const count = Math.round(
          ((least + random.next() * (most - least)) * dominance(match, isHome) * period.minutes) / 90,
        );
        for (let i = 0; i < count; i++) {
          const at = Math.floor((period.from + random.next() * (period.end - period.from)) / second) * second;
          const others = playingAt(spells, isHome ? 0 : 1, at);
          made.push({
            at,
            kind,
            isHome,
            time: minuteAt(period, at),
            player: pickPlayer(random, playingAt(spells, isHome, at), shares),
            other: kind === actionKinds.saved ? others[0]! : pickPlayer(random, others),
          });
        }
      }
    }
  }
  return made.sort((a, b) => a.at - b.at);
}
