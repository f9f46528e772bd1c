import type { Expert } from '../experts/Expert.ts';
import type { Match } from '../match/Match.ts';
import { endOf, isVoid } from '../plans/matches.ts';
import type { Call } from '../world/Call.ts';
import { minute } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';

/** The kinds, as the app numbers them. */
export const newsTypes = { article: 1, post: 2, video: 3 };

/** What an expert publishes for everybody about a match that they have written a plan on. */
export interface News {
  id: number;
  type: number;
  expert: Expert;
  match: Match;
  publishedAt: number;
}

interface Habit {
  /** Whose habit it is. */
  has: (expert: Expert) => boolean;
  /** On how many of the matches. */
  share: number;
  /** Minutes after the end, or before the kick-off when they are less than 0. */
  delays: readonly number[];
}

const habits: Readonly<Record<number, Habit>> = {
  [newsTypes.article]: { has: ({ number }) => number % 3 === 2, share: 0.5, delays: [-300, -180, 25, 40] },
  [newsTypes.post]: { has: ({ number }) => number % 2 === 1, share: 0.6, delays: [-90, -20, 5, 10] },
  [newsTypes.video]: { has: ({ number }) => number % 7 === 0, share: 0.3, delays: [30, 60] },
};

export const publishes = (expert: Expert, type: number) => habits[type]?.has(expert) ?? false;

/** What an expert has published of one kind, the newest first. */
export function newsOf(expert: Expert, type: number, { world, now }: Pick<Call, 'world' | 'now'>): News[] {
  if (!publishes(expert, type)) return [];
  const { share, delays } = habits[type]!;
  const plans = expert.sports.flatMap(sportsId => world.plans.ofExpert(expert, sportsId, now));
  return [...new Set(plans.flatMap(({ matches }) => matches))]
    .flatMap(match => {
      const { id, kickOff } = match.fixture;
      const random = new Random(world.seed, id, expert.number, type, 'news');
      if (isVoid(match) || !random.chance(share)) return [];
      const delay = random.pick(delays) * minute;
      const publishedAt = delay < 0 ? kickOff + delay : endOf(match) + delay;
      return { id: (id * 1000 + expert.number) * 10 + type, type, expert, match, publishedAt };
    })
    .filter(({ publishedAt }) => publishedAt <= now)
    .sort((a, b) => b.publishedAt - a.publishedAt || b.id - a.id);
}
