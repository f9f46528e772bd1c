import type { Account } from '../account/Accounts.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import { newsTypes, type Publication } from './Publication.ts';

/** What any user has posted. */
export interface UserPost extends Publication {
  publisher: Account;
  content: string;
  /** The addresses of the pictures. */
  pictures: readonly string[];
}

/** What users have posted in this run. */
export class Posts {
  #posts: readonly UserPost[] = [];
  #count = 0;

  /** The newest first. */
  get all() {
    return this.#posts;
  }

  of(account: Account) {
    return this.#posts.filter(({ publisher }) => publisher === account);
  }

  find(id: number) {
    return this.#posts.find(post => post.id === id);
  }

  add(publisher: Account, content: string, pictures: readonly string[], publishedAt: number) {
    const type = newsTypes.post;
    this.#posts = [{ id: ++this.#count * 10 + type, type, publisher, publishedAt, content, pictures }, ...this.#posts];
  }

  remove(post: UserPost) {
    this.#posts = this.#posts.filter(other => other !== post);
  }
}

export const postsOf = kept((_: World) => new Posts());
