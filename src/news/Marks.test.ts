import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { overlay } from '../core/ToastUtils';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { newsLikes } from './newsLikes';

const path = '/info/info-news-comment-do/news/support';

let backend: ReturnType<typeof answerInProcess>;
const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));

beforeEach(() => {
  backend = answerInProcess();
  logIn('13800000001');
});

test('a like counts once, on older records as on those that know of it, and for this user only', async () => {
  const old = { id: 1, isLike: 0, likeNum: 7 };
  const fresh = { id: 1, isLike: 1, likeNum: 8 };
  const shown = () => [old, fresh].map(post => [newsLikes.has(post), newsLikes.count(post, post.likeNum)]);
  await Promise.all([newsLikes.toggle(old), newsLikes.toggle(old)]);
  expect(shown()).toEqual([
    [true, 8],
    [true, 8],
  ]);
  await newsLikes.toggle(fresh);
  expect(shown()).toEqual([
    [false, 7],
    [false, 7],
  ]);
  logIn('13800000002');
  expect(newsLikes.has(fresh)).toBe(true);
});

test.each([
  [500, '点赞失败'],
  // The login that opens says enough.
  [401, undefined],
])('a like that is refused with %i changes nothing and tells %s', async (code, told) => {
  const post = { id: 2, isLike: null, likeNum: null };
  if (code === 401) LocalStore.loginAuth = null;
  backend.trouble.next(path, { code });
  await newsLikes.toggle(post);
  expect([newsLikes.has(post), newsLikes.count(post, post.likeNum), overlay.item?.text]).toEqual([false, 0, told]);
});
