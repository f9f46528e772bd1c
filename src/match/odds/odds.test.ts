/*
 * Tests the odds controllers against a backend in the same process, and the functions that write
 * Kelly indexes, shares and prices. Answers are queued by path and used up in the order they were
 * sent, so each test queues them in the order in which its calls go out. A fresh backend before
 * each test keeps leftovers from reaching the next one.
 */
import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { OddsValueEntity } from '../../matches/odds/OddsValueEntity';
import { twoDecimals } from '../../matches/odds/twoDecimals';
import { footballOdds } from './footballOdds';
import { OddsController } from './OddsController';
import { OddsDetailController } from './OddsDetailController';
import { kellyOf, percentOf } from './oddsColumns';

const exponent = '/odds/app-odds-do/exponent';
const companies = '/odds/app-odds-do/companyArray';
const history = '/odds/app-odds-do/exponentInfo';

let backend: ReturnType<typeof answerInProcess>;
const page = () => new Page('page', '/soccer/detail');
const send = (path: string, d: unknown, delay = 0) =>
  backend.trouble.next(path, { body: JSON.stringify({ c: 200, d }), delay });

beforeEach(() => (backend = answerInProcess()));

test('one play type that fails keeps its odds, and the others still load', async () => {
  const odds = page().own(new OddsController(footballOdds, 1));
  const names = () => odds.oddsLists.map(({ value }) => value?.map(({ companyName }) => companyName) ?? null);
  // The four answers go to the four play types by place, 磐石 to 欧赔 and 赤松 to 大小球.
  for (const companyName of ['磐石', '蓝鲸', '北斗', '赤松']) send(exponent, [{ companyName }]);
  expect(await odds.reload()).toBe(true);
  expect(names()).toEqual([['磐石'], ['蓝鲸'], ['北斗'], ['赤松']]);

  // The unreadable body leaves the first list its old odds, while the second ends with null. An
  // empty array is a value of its own, so the third becomes [] and doesn't keep 北斗.
  backend.trouble.next(exponent, { body: 'no json' });
  backend.trouble.next(exponent, { code: 500 });
  send(exponent, []);
  send(exponent, [{ companyName: '银杉' }]);
  expect(await odds.reload()).toBe(false);
  expect(names()).toEqual([['磐石'], null, [], ['银杉']]);
});

test('the history belongs to the company marked last, whichever answer comes first', async () => {
  send(companies, [{ id: 1 }, { id: 2 }, { id: 3 }]);
  const step = (line: string) => [{ line }];
  send(history, step('b'));
  const odds = page().own(new OddsDetailController(footballOdds, footballOdds.plays[1]!, 1, 2));
  await odds.companies.reload();
  await expect.poll(() => odds.history?.value?.[0]?.line).toBe('b');
  // The controller was opened for company 2, which is second of the three, hence index 1.
  expect(odds.selectIndex).toBe(1);

  // The answer for index 0 is held back by 100 and so comes after the one for index 2. Awaiting
  // the slow call before the check makes sure that 'a' has had its chance to overwrite 'c'.
  send(history, step('a'), 100);
  send(history, step('c'));
  const slow = odds.setSelectIndex(0);
  await odds.setSelectIndex(2);
  await slow;
  expect(odds.history?.value?.[0]?.line).toBe('c');
});

const value = (i: string | null, kl: string | null) => new OddsValueEntity({ i, kl });

// s and z fill the first place, p the middle, f and k the last. Of two values for one place the
// later counts, and an unknown letter is dropped. A missing first index still leaves the slash of
// the next.
test.each([
  [[value('s', '0.95'), value('p', '0.92'), value('f', '0.97')], '0.95/0.92/0.97'],
  [[value('z', '0.9'), value('p', null), value('k', '1.05')], '0.90/1.05'],
  [[value('s', null), value('p', '0.93'), value('f', '0.95')], '/0.93/0.95'],
  [[value('s', '1'), value('s', '0.9'), value('?', '2')], '0.90'],
  [null, ''],
])('writes Kelly indexes', (values, text) => expect(kellyOf(values)).toBe(text));

// Number('') is 0, so without its check for blank text percentOf would write 0.00% for the empty
// case.
test.each([
  ['0.935', '93.50%', '0.94'],
  ['1', '100.00%', '1.00'],
  ['', '', ''],
  ['暂停', '暂停', '暂停'],
])('writes %s as a share and as a price', (text, share, price) =>
  expect([percentOf(text), twoDecimals(text)]).toEqual([share, price]),
);
