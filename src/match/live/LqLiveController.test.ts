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

test('a pull shows the last period, thirty lines at a time', async () => {
  const live = new Page('page', '/basket/detail').own(new LqLiveController(1));
  const shown = () => [live.periodIndex, live.lines.length, live.hasMore];
  expect(shown()).toEqual([0, 0, false]);

  send(30, 45, 0);
  await live.reload();
  expect(shown()).toEqual([2, 0, false]);
  live.show(1);
  expect(shown()).toEqual([1, 30, true]);
  await live.loadMore();
  expect(shown()).toEqual([1, 45, false]);
  live.show(0);
  expect(shown()).toEqual([0, 30, true]);

  backend.trouble.next(path, { code: 500 });
  expect(await live.reload()).toBe(false);
  expect(shown()).toEqual([0, 30, true]);
  send(29, null);
  await live.reload();
  expect(shown()).toEqual([1, 0, false]);
});

test('what comes during the match leaves the lines that are read, and goes on to the next period', async () => {
  const live = new Page('page', '/basket/detail').own(new LqLiveController(1));
  const renew = async (...counts: number[]) => {
    send(...counts);
    await live.detail.renew();
    return [live.periodIndex, live.lines.length];
  };
  expect(await renew(40)).toEqual([0, 30]);
  expect(await renew(45)).toEqual([0, 35]);
  expect(await renew(45, 1)).toEqual([1, 1]);
  live.show(0);
  expect(await renew(45, 60, 1)).toEqual([0, 30]);
});

test('the lines stay when the server has nothing to say for once', async () => {
  const live = new Page('page', '/basket/detail').own(new LqLiveController(1));
  send(20);
  await live.reload();
  backend.trouble.next(path, { body: '{"c":200,"d":null}' });
  await live.detail.renew();
  expect(live.lines).toHaveLength(20);
});
