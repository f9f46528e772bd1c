import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { newsOfKind } from '../../../backend/news/newsOfKind';
import { overlay } from '../../core/ToastUtils';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { CommentEntity } from './CommentEntity';
import { commentOrders, NewsCommentsController } from './NewsCommentsController';

const path = '/info/info-news-comment-do/list';

let backend: ReturnType<typeof answerInProcess>;
const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));

beforeEach(() => {
  // What others say depends on the time, and comes at full minutes.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 2, 5, 10, 0, 30) });
  backend = answerInProcess();
  logIn('13800000001');
});

async function open() {
  const comments = new NewsCommentsController(newsOfKind(backend.world, { comments: 25 })!);
  comments.start();
  await comments.list.reload();
  const [first] = comments.comments;
  return { comments, first: first!, total: comments.total! };
}

test('what the user writes stands first, until another order puts it in its place, and counts when the server says so', async () => {
  const { comments, first, total } = await open();
  await comments.doSndComment('好球');
  expect([comments.total, comments.comments[0]?.comment, comments.comments[1]]).toEqual([total, '好球', first]);

  while (comments.list.more) await comments.list.loadMore();
  expect(comments.total).toBe(total + 1);
  expect(comments.comments.filter(({ comment }) => comment === '好球')).toHaveLength(1);
  expect(comments.comments).toHaveLength(total + 1);

  await comments.sort(commentOrders.byTime);
  expect([comments.total, comments.comments[0]?.comment]).toEqual([total + 1, '好球']);
  await comments.delete(comments.comments[0]!);
  expect(comments.comments[0]?.isDeleted).toBe(true);
  await comments.list.reload();
  expect(comments.total).toBe(total);
});

test('a comment that is written while the list comes anew counts once', async () => {
  const { comments, total } = await open();
  // The server looks at its comments a moment after it was asked.
  backend.trouble.next(path, { late: 50 });
  const coming = comments.list.reload({ quiet: true });
  await comments.doSndComment('好球');
  await coming;
  expect(comments.total).toBe(total + 1);
});

test('a comment or reply whose reply gets lost is known to have been said, and another one is not', async () => {
  const { comments, first } = await open();
  const replies = new NewsCommentsController(comments.newsId, first);
  replies.start();
  for (const thread of [comments, replies]) {
    backend.trouble.next('/info/info-news-comment-do/add', { status: 502 });
    await thread.doSndComment('好球');
    expect([await thread.hasSaid('好球'), await thread.hasSaid('可惜')]).toEqual([true, false]);
    // Whoever is asked whether to say it again sees it.
    expect(thread.comments[0]?.comment).toBe('好球');
    backend.trouble.next(path, { status: 502 });
    expect(await thread.hasSaid('好球')).toBe(false);
  }
});

test('a comment counts as published, and stands first, also when the server gives nothing back', async () => {
  const { comments } = await open();
  backend.trouble.next('/info/info-news-comment-do/add', { edit: () => null });
  expect(await comments.doSndComment('好球')).toBe(true);
  await vi.waitFor(() => expect(comments.comments[0]?.comment).toBe('好球'));
});

test('an order that does not come changes nothing', async () => {
  const { comments, first } = await open();
  await comments.doSndComment('好球');
  backend.trouble.next(path, { code: 500 });
  await comments.sort(commentOrders.byTime);
  expect([comments.sortType.value, comments.comments[0]?.comment, comments.comments[1]]).toEqual([1, '好球', first]);
});

test('replies count where their comment stands, and quote what they answer', async () => {
  const { comments, first } = await open();
  const replies = new NewsCommentsController(comments.newsId, first);
  replies.start();
  await replies.list.reload();
  const before = first.replyCount;
  await replies.doSndComment('同意');
  await replies.doSndComment('我也是', replies.comments[0]);
  expect(replies.comments[0]?.fromComment).toBe('同意');
  await expect.poll(() => first.replyCount).toBe(before + 2);
  await replies.delete(replies.comments[0]!);
  expect([replies.comments[0]?.isDeleted, first.replyCount, replies.total]).toEqual([true, before + 1, before + 1]);
});

test.each([
  ['just written', commentOrders.byHeat],
  ['one of the list', commentOrders.byTime],
])('a comment that is %s can be deleted again when the reply got lost, whether it is gone or not', async (_, order) => {
  const { comments, total } = await open();
  await comments.doSndComment('好球');
  await comments.sort(order);
  const [own] = comments.comments;
  // First nothing has been deleted, and then the comment is gone.
  for (const late of [60_000, 0]) {
    backend.trouble.next('/info/info-news-comment-do/delete', { status: 502, late });
    await comments.delete(own!);
    expect([own?.isDeleted, overlay.item?.text]).toEqual([false, '网络异常，暂时无法确认是否删除成功']);
  }
  await comments.delete(own!);
  expect([own?.isDeleted, comments.total]).toEqual([true, total]);
});

test('nobody can delete what another user of the phone has written', async () => {
  const { comments } = await open();
  await comments.doSndComment('好球');
  logIn('13800000002');
  await comments.list.look();
  const found = comments.comments.filter(({ comment, isUser }) => comment === '好球' && isUser);
  expect(found).toEqual([]);
});

test.each([
  [{ id: 1, deleted: true }, false],
  [{ id: 1, verifyStatus: 1 }, false],
  [{ id: 1, verifyStatus: 3 }, true],
])('%o counts as deleted: %s', (json, deleted) => {
  expect(new CommentEntity(json).isDeleted).toBe(deleted);
});
