import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { overlay } from '../../core/ToastUtils';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { NewsApi } from '../NewsApi';
import { NewsChannelEditController } from './NewsChannelEditController';

const [list, update] = ['/resource/app-do/classList', '/resource/app-do/classListUpdate'];

let backend: ReturnType<typeof answerInProcess>;
let editor: NewsChannelEditController;

beforeEach(async () => {
  backend = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  editor = new NewsChannelEditController();
});

const saved = async () =>
  ((await NewsApi.getNewsClasses2(false, { quiet: true })) as { name: string | null }[]).map(({ name }) => name);
const addFirst = () => editor.add(editor.otherClasses[0]!);

test('two quick additions both last, however slow the first save is', async () => {
  await editor.channels.look();
  backend.trouble.next(update, { delay: 60 });
  const names = editor.otherClasses.slice(0, 2).map(({ name }) => name);
  addFirst();
  addFirst();
  expect(await editor.settle()).toBe(true);
  expect((await saved()).slice(-2)).toEqual(names);
});

test('whoever opens the sheet again finds what is still being saved', async () => {
  await editor.channels.look();
  backend.trouble.next(update, { late: 60 });
  const { name } = editor.otherClasses[0]!;
  addFirst();
  const next = new NewsChannelEditController();
  await next.channels.look();
  expect(next.mine.at(-1)?.name).toBe(name);
});

test('what is removed or moved while editing counts only once it is saved', async () => {
  await editor.channels.look();
  const before = await saved();
  editor.edit();
  editor.remove(editor.mine.at(-1)!);
  expect([await saved(), editor.isUnfinished]).toEqual([before, true]);
  await editor.finish();
  expect([await saved(), editor.isUnfinished]).toEqual([before.slice(0, -1), false]);
});

test('a save that fails is told and leaves the work unfinished', async () => {
  await editor.channels.look();
  backend.trouble.next(update, { code: 500 });
  addFirst();
  expect(await editor.settle()).toBe(false);
  expect([overlay.item?.text, editor.isUnfinished]).toEqual(['保存失败，请稍后再试', true]);
  expect(await editor.save()).toBe(true);
});

test.each([
  ['is refused', { code: 500 }],
  ['is refused, whatever it brings', { body: '{"c":500,"d":[{"id":"1"}]}' }],
  ['is null', { edit: () => null }],
])('nothing can be saved while one of both lists %s', async (_, trouble) => {
  backend.trouble.next(list, {});
  backend.trouble.next(list, trouble);
  const save = vi.spyOn(NewsApi, 'updateNewsClasses');
  await editor.channels.look();
  expect([editor.channels.phase, editor.otherClasses]).toEqual(['failed', []]);
  expect(save).not.toHaveBeenCalled();
});
