import { observable, runInAction } from 'mobx';
import { Failure } from '../core/Failure';
import { userId } from '../server/LocalStore';
import { NewsApi, supports } from './NewsApi';
import type { NewsEntity } from './NewsEntity';

type Post = Pick<NewsEntity, 'id' | 'isLike' | 'likeNum'>;

/** What the user has chosen since the app started. Records on the pages may be older. */
const choices = observable.map<string, boolean>();

const keyOf = ({ id }: Post) => `${userId()} ${id}`;

/** The posts that the user likes. */
export const PostLikes = {
  isLiked: (post: Post) => choices.get(keyOf(post)) ?? post.isLike === 1,

  /** How many like it, the user included. */
  count: (post: Post) => (post.likeNum ?? 0) + Number(PostLikes.isLiked(post)) - Number(post.isLike === 1),

  /** Likes a post, or likes it no more. Whether the server has done so. */
  async change(post: Post, like: boolean) {
    const key = keyOf(post);
    const answer = await NewsApi.newsSupport(post.id!, like ? supports.like : supports.unlike);
    if (answer instanceof Failure) return false;
    runInAction(() => choices.set(key, like));
    return true;
  },
};
