import type { Account } from '../account/Accounts.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import { crowdComments, crowdSize } from './crowdComments.ts';
import { findNews, type Published } from './News.ts';
import type { Person } from './people.ts';

export interface Comment {
  id: number;
  newsId: number;
  /** The comment that began its thread; null for that itself. */
  originId: number | null;
  /** The one that it replies to. */
  answered: Comment | null;
  writer: Account | Person;
  text: string;
  place: string;
  time: number;
  /** By readers who have no account. */
  likes: number;
  /** 2 and 3 mean that review has removed it. */
  verdict: number;
}

/** What is said about news. The crowd's part follows from the news; only what users write is stored. */
export class Comments {
  readonly #world: World;
  #written: readonly Comment[] = [];
  #count = 0;

  constructor(world: World) {
    this.#world = world;
  }

  /** All that has been said so far about something published. */
  on(news: Published, now: number) {
    const said = crowdComments(news, this.#world.seed).filter(({ time }) => time <= now);
    return [...said, ...this.#written.filter(({ newsId }) => newsId === news.id)];
  }

  /** What other users have answered to somebody. */
  repliesTo(account: Account) {
    return this.#written.filter(({ answered, writer }) => answered?.writer === account && writer !== account);
  }

  find(id: number, now: number) {
    const written = this.#written.find(comment => comment.id === id);
    if (written) return written;
    const news = findNews(Math.floor(id / 1000), { world: this.#world, now });
    return news && this.on(news, now).find(comment => comment.id === id);
  }

  add(comment: Omit<Comment, 'id' | 'likes' | 'verdict'>) {
    // Beyond the ids of the crowd.
    const added = { ...comment, id: ++this.#count * 1000 + crowdSize, likes: 0, verdict: 1 };
    this.#written = [...this.#written, added];
    return added;
  }

  remove(comment: Comment) {
    this.#written = this.#written.filter(other => other !== comment);
  }
}

export const commentsOf = kept((world: World) => new Comments(world));
