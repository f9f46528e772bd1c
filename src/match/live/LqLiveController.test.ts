import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { LqLiveController } from './LqLiveController';

const path = '/basketball/app-basketball-match-do/detail';

let backend: ReturnType<typeof answerInProcess>;
beforeEach(() => (backend = answerInProcess()));

function send(...counts: (number | null)[]) {
  const appMatchTlives = counts.map(count => ({ data: count === null ? null : Array(count).fill({}) }));
  // The code of the reply doesn't matter.
  backend.trouble.next(path, { body: JSON.stringify({ c: 500, d: { appMatchScore: {}, appMatchTlives } }) });
}

test('each load shows the last period, thirty lines at a time', async () => {
  const live = new Page('page', '/basket/detail').own(new LqLiveController(1));
  const shown = () => [live.periodIndex, live.lines.length, live.hasMore];
  expect(shown()).toEqual([0, 0, false]);

  send(30, 45, 0);
  await live.detail.reload();
  expect(shown()).toEqual([2, 0, false]);
  live.show(1);
  expect(shown()).toEqual([1, 30, true]);
  await live.loadMore();
  expect(shown()).toEqual([1, 45, false]);
  live.show(0);
  expect(shown()).toEqual([0, 30, true]);

  backend.trouble.next(path, { code: 500 });
  expect(await live.detail.reload()).toBe(false);
  expect(shown()).toEqual([0, 30, true]);
  send(29, null);
  await live.detail.reload();
  expect(shown()).toEqual([1, 0, false]);
});
