import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { preferences } from '../platform/preferences';
import { contacts } from './contacts';

const list = '/resource/app-do/list';

let backend: ReturnType<typeof answerInProcess>;
beforeEach(() => void (backend = answerInProcess()));

const names = () => contacts.rows.map(({ button }) => button);
const forExperts = { id: 1, button: 'expert_cs', content: 'morvane-zhuanjia' };

test('the service can always be reached: as the server says, as it has said last, or as the app knows', async () => {
  const known = ['QQ客服', '微信客服', '邮箱客服'];
  for (const edit of [() => [], () => [forExperts]]) {
    backend.trouble.next(list, { edit });
    await contacts.load.restart();
    contacts.keep();
    expect([names(), contacts.tips.length]).toEqual([known, 2]);
  }
  await contacts.load.restart();
  contacts.keep();
  expect([names(), contacts.tips.length]).toEqual([[...known, '在线客服'], 3]);

  // At the next start, without a network.
  backend.trouble.next(list, { status: 502 });
  await contacts.load.restart();
  expect([contacts.load.value, names()]).toEqual([null, [...known, '在线客服']]);
  preferences.set('appContact', '{"list":[5]}');
  expect(names()).toEqual(known);
});
