import { expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { postsOf } from '../../../backend/news/Posts';
import { Page } from '../../core/Page';
import { overlay } from '../../core/ToastUtils';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { NewPostController } from './NewPostController';

function write() {
  const page = new Page('page', '/post/new');
  return page.own(new NewPostController(page));
}

test('what is too long is not taken, which counts for a Chinese word only once it is complete', () => {
  const post = write();
  const full = '好'.repeat(2999);
  post.enter(full);
  post.enter(`${full}qiu'sai`, true);
  expect([post.text.length, overlay.item]).toEqual([3006, null]);
  post.enter(`${full}球赛`);
  expect([post.text, overlay.item?.text]).toEqual([full, '录入内容字数已达上限']);
  post.enter(`${full}球`);
  expect(post.text).toHaveLength(3000);
});

test.each([
  ['  ', [], '内容不能为空', 0],
  ['  ', ['/uploads/1', '/uploads/2'], '发帖成功', 1],
  ['好球\n', [], '发帖成功', 1],
])('"%s" with the pictures %j: %s', async (text, pictures, told, count) => {
  const backend = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  const post = write();
  post.enter(text);
  post.photos.set(pictures);
  await post.onSubmit();
  expect([overlay.item?.text, postsOf(backend.world).all.length]).toEqual([told, count]);
});

test('a post that was not sent is not found in what the user has posted before', async () => {
  const { trouble, world } = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(world.accounts.logIn('13800000001'));
  for (const told of ['发帖成功', '网络异常，暂时无法确认是否发帖成功']) {
    const post = write();
    post.enter('好球');
    await post.onSubmit();
    expect(overlay.item?.text).toBe(told);
    trouble.next('/info/app-publish-do/publishPost', { status: 502, late: 60_000 });
  }
});

test('a shorter post that has come meanwhile is not taken for one that was not sent', async () => {
  const { trouble, world } = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(world.accounts.logIn('13800000001'));
  const [longer, shorter] = [write(), write()];
  shorter.enter('进');
  await shorter.onSubmit();
  longer.enter('进球了');
  trouble.next('/info/app-publish-do/publishPost', { status: 502, late: 60_000 });
  await longer.onSubmit();
  expect(overlay.item?.text).toBe('网络异常，暂时无法确认是否发帖成功');
});

test('a long post whose reply gets lost is found, though lists show only its beginning', async () => {
  const { trouble, world } = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(world.accounts.logIn('13800000001'));
  const post = write();
  post.enter('好球'.repeat(200));
  trouble.next('/info/app-publish-do/publishPost', { status: 502 });
  trouble.always('/info/app-publish-do/listWithUserHome', { row: { summary: `${'好球'.repeat(50)}…` } });
  await post.onSubmit();
  expect(overlay.item?.text).toBe('发帖成功');
});

test('a post whose reply gets lost is not published again by the next tap', async () => {
  const { trouble, world } = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(world.accounts.logIn('13800000001'));
  // What was there before comes, but not whether the post is there now.
  for (const lost of [{}, { status: 502 }]) trouble.next('/info/app-publish-do/listWithUserHome', lost);
  trouble.next('/info/app-publish-do/publishPost', { status: 502 });
  const post = write();
  post.enter('漂亮');
  await post.onSubmit();
  expect([overlay.item?.text, post.signal.aborted]).toEqual(['网络异常，暂时无法确认是否发帖成功', false]);
  await post.onSubmit();
  expect([overlay.item?.text, post.signal.aborted]).toEqual(['发帖成功', true]);
  await post.onSubmit();
  expect(postsOf(world).all).toHaveLength(1);
});
