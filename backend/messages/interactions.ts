import type { Account } from '../account/Accounts.ts';
import { commentsOf } from '../news/Comments.ts';
import { crowdSize } from '../news/crowdComments.ts';
import { postsOf, type UserPost } from '../news/Posts.ts';
import { type Person, personOf } from '../news/people.ts';
import { crowdLikes } from '../news/postLikes.ts';
import type { Call } from '../world/Call.ts';

interface Interaction {
  id: number;
  time: number;
  who: Person;
  /** What they have done, such as "评论了你的帖子". */
  deed: string;
  text: string;
  /** What it was done to. */
  origin: { id: number; text: string };
  newsId: number;
}

function onPost(post: UserPost, me: Account, { world, now }: Call): Interaction[] {
  const origin = { id: post.id, text: post.content };
  const comments = commentsOf(world)
    .on(post, now)
    .filter(({ writer }) => writer !== me)
    .map(({ id, time, writer, text }) => ({ id, time, who: personOf(writer), deed: '评论了你的帖子', text }));
  const likes = crowdLikes(post, world.seed, now).map(({ reader, time }, i) => ({
    // Beyond the ids of its comments.
    id: post.id * 1000 + crowdSize + 1 + i,
    time,
    who: reader,
    deed: '赞了你的帖子',
    text: '',
  }));
  return [...comments, ...likes].map(deed => ({ ...deed, origin, newsId: post.id }));
}

/** What others have said and done about what the user has written, the latest first. */
export function interactionsWith(me: Account, call: Call): Interaction[] {
  const replies = commentsOf(call.world)
    .repliesTo(me)
    .map(({ id, time, writer, text, answered, newsId }) => ({
      id,
      time,
      who: personOf(writer),
      deed: '回复了你的评论',
      text,
      origin: { id: answered!.id, text: answered!.text },
      newsId,
    }));
  const posts = postsOf(call.world)
    .of(me)
    .flatMap(post => onPost(post, me, call));
  const known = new Set(replies.map(({ id }) => id));
  return [...replies, ...posts.filter(({ id }) => !known.has(id))].sort((a, b) => b.time - a.time || b.id - a.id);
}
