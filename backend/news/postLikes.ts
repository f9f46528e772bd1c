import { hour } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { UserPost } from './Posts.ts';
import { type Person, pickReader } from './people.ts';

interface Like {
  reader: Person;
  time: number;
}

/** The readers without an account who like a user's post, in the two days after it. */
export function crowdLikes(post: UserPost, seed: number, now: number): Like[] {
  const random = new Random(seed, post.id, 'likes');
  return Array.from({ length: random.below(12) }, () => ({
    reader: pickReader(random, seed),
    time: post.publishedAt + Math.ceil(48 * hour * random.next() ** 2),
  })).filter(({ time }) => time <= now);
}
