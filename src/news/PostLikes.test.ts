import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { PostLikes } from './PostLikes';

let backend: ReturnType<typeof answerInProcess>;
const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));

beforeEach(() => {
  backend = answerInProcess();
  logIn('13800000001');
});

test('a like counts once, on older records as on those that know of it, and for this user only', async () => {
  const old = { id: 1, isLike: 0, likeNum: 7 };
  const fresh = { id: 1, isLike: 1, likeNum: 8 };
  const shown = () => [old, fresh].map(post => [PostLikes.isLiked(post), PostLikes.count(post)]);
  expect(await PostLikes.change(old, true)).toBe(true);
  expect(shown()).toEqual([
    [true, 8],
    [true, 8],
  ]);
  await PostLikes.change(fresh, false);
  expect(shown()).toEqual([
    [false, 7],
    [false, 7],
  ]);
  logIn('13800000002');
  expect(PostLikes.isLiked(fresh)).toBe(true);
});

test('what the server refuses changes nothing', async () => {
  const post = { id: 2, isLike: null, likeNum: null };
  backend.trouble.next('/info/info-news-comment-do/news/support', { code: 500 });
  expect(await PostLikes.change(post, true)).toBe(false);
  expect([PostLikes.isLiked(post), PostLikes.count(post)]).toEqual([false, 0]);
});
