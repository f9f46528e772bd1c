import type { Account } from '../account/Accounts.ts';
import { kept } from '../world/kept.ts';

/** Something that a user has kept, with what was to be seen of it then. */
interface Collected {
  type: number;
  time: number;
  title: string;
  picture: string | null;
  author: string | null;
}

/** What a user has kept, liked and read of the news and posts, by their ids, and which comments they like. */
export const marksOf = kept((_: Account) => ({
  collected: new Map<number, Collected>(),
  likes: new Set<number>(),
  read: new Set<number>(),
  commentLikes: new Set<number>(),
}));
