import type { Expert } from '../experts/Expert.ts';
import { expertsOf } from '../experts/Experts.ts';
import { findMatch } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { plansOf } from '../plans/Plans.ts';
import type { Call } from '../world/Call.ts';
import { minute } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { postsOf, type UserPost } from './Posts.ts';
import { newsTypes, type Publication } from './Publication.ts';

type Moment = Pick<Call, 'world' | 'now'>;

/** What an expert publishes for everybody about a match that they have written a plan on. */
export interface News extends Publication {
  publisher: Expert;
  match: Match;
}

export type Published = News | UserPost;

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
export function newsOf(expert: Expert, type: number, moment: Moment, days?: number): News[] {
  if (!publishes(expert, type)) return [];
  const { world, now } = moment;
  const plans = expert.sports.flatMap(sportsId => plansOf(world).ofExpert(expert, sportsId, now, days));
  return [...new Set(plans.flatMap(({ matches }) => matches))]
    .flatMap(match => newsOn(match, expert, type, moment) ?? [])
    .sort(newestFirst);
}

/** What somebody has published of one kind: an expert, or any user. */
export function newsBy(userId: string, type: number, moment: Moment): readonly Published[] {
  const { world } = moment;
  const expert = expertsOf(world).find(userId);
  if (expert) return newsOf(expert, type, moment);
  const account = world.accounts.withId(userId);
  return account && type === newsTypes.post ? postsOf(world).of(account) : [];
}

/** What an expert who has written about a match tells everybody, if they do. */
function newsOn(match: Match, expert: Expert, type: number, { world, now }: Moment): News | undefined {
  const { id, kickOff } = match.fixture;
  const { share, delays } = habits[type]!;
  const random = new Random(world.seed, id, expert.number, type, 'news');
  if (match.isVoid || !random.chance(share)) return undefined;
  const delay = random.pick(delays) * minute;
  const publishedAt = delay < 0 ? kickOff + delay : match.end + delay;
  if (publishedAt > now) return undefined;
  return { id: (id * 1000 + expert.number) * 10 + type, type, publisher: expert, match, publishedAt };
}

export const newestFirst = (a: Published, b: Published) => b.publishedAt - a.publishedAt || b.id - a.id;

/** How many days back the lists of all news reach. */
const memory = 3;

/** What experts and users have published lately, the newest first. */
export const latestNews = (moment: Moment): Published[] =>
  [
    ...expertsOf(moment.world).all.flatMap(expert =>
      Object.values(newsTypes).flatMap(type => newsOf(expert, type, moment, memory)),
    ),
    ...postsOf(moment.world).all,
  ].sort(newestFirst);

/** Finds something published by its id, which tells of news who has written them, and about what. */
export function findNews(id: number, moment: Moment): Published | undefined {
  const { world, now } = moment;
  const post = postsOf(world).find(id);
  if (post) return post;
  const type = id % 10;
  const expert = expertsOf(world).all[Math.floor(id / 10) % 1000];
  const match = findMatch(world, Math.floor(id / 10_000));
  if (!expert || !match || !publishes(expert, type)) return undefined;
  const hasPlan = plansOf(world)
    .ofMatch(match, now)
    .some(plan => plan.expert === expert);
  return hasPlan ? newsOn(match, expert, type, moment) : undefined;
}
