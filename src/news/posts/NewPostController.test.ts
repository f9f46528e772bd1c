import { expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { postsOf } from '../../../backend/news/Posts';
import { Page } from '../../core/Page';
import { overlay } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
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

test('what a user has begun to post is there again after the phone has ended the app, unless they have left it', () => {
  LocalStore.loginAuth = new LoginAuth({ userId: 'anna' });
  write().enter('好球');
  const next = write();
  expect(next.text).toBe('好球');
  next.close();
  expect(write().text).toBe('');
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

test.each([
  ['the same', '进球了', '进球了', 1],
  ['a shorter text', '进', '进球了', 2],
  ['a long text, of which lists show only the beginning', '好球'.repeat(200), '好球'.repeat(200), 1],
])('after a lost reply the user is asked whether to post twice if %s is there', async (_, before, content, count) => {
  const { trouble, world } = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(world.accounts.logIn('13800000001'));
  if (before.length > 100) {
    trouble.always('/info/app-publish-do/listWithUserHome', { row: { summary: `${before.slice(0, 100)}…` } });
  }
  const [earlier, post] = [write(), write()];
  earlier.enter(before);
  await earlier.onSubmit();
  const ask = vi.spyOn(ConfirmDialog, 'alert').mockResolvedValue(false);
  trouble.next('/info/app-publish-do/publishPost', { status: 502, late: 60_000 });
  post.enter(content);
  await post.onSubmit();
  expect([overlay.item?.text, post.signal.aborted]).toEqual(['网络异常，暂时无法确认是否发帖成功', false]);
  await post.onSubmit();
  expect([postsOf(world).all.length, ask.mock.calls.length]).toEqual([count, 2 - count]);
});
