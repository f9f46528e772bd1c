/*
 * Asks the backend's handlers directly, without a server, collects the picture paths in their
 * answers and tries to draw each one. A path that an answer names but nothing draws makes the test
 * fail.
 */
import { expect, test } from 'vitest';
import { answers } from '../answers.ts';
import { Backend } from '../Backend.ts';
import { Call, Params } from '../world/Call.ts';
import { draw } from './draw.ts';

/**
 * A fixed clock, so the result doesn't depend on the day the test runs. Months count from 0: 2 is
 * March.
 */
const { world } = new Backend({ now: () => new Date(2026, 2, 5, 20).getTime() });

const lists =
  'app_launch,app_ads,app_start,app_help,app_res_contact,app_vip,app_lbt,app_ai,app_ai_example,app_news_caijing,app_jhd,toutiao,app_live,lanqiu,shequ';
const firstPage = { page: 1, pageSize: 40 };

test('the server names only pictures that there are', () => {
  const { token } = world.accounts.logIn('13800000088');
  const ask = (path: string, params: object) =>
    answers[path]!(new Params(params), new Call(world, { authorization: token }));
  // The answers must be plain values: a promise would turn into {} here and its pictures would go
  // unnoticed.
  const told = JSON.stringify([
    ...lists.split(',').map(id => ask('/resource/app-do/list', { id })),
    ask('/info/app-do/list', { data: { id: 1 }, ...firstPage }),
    ask('/plan/app-live/roomList', { sportsId: 1 }),
    ask('/plan/app-live/roomList', { sportsId: 2 }),
    ask('/activity/app-point/goods/list', firstPage),
    ask('/ai/app/moduleList', {}),
    ask('/info/app-help-suggest/suggestList', {}),
  ]);
  // A path ends at a quote or a comma, since one text may list several. The set drops repeats.
  const named = new Set(told.match(/\/pictures\/[^",]+/g));
  // Without this, answers that name no pictures would pass the next check.
  expect(named.size).toBeGreaterThan(100);
  // Comparing with an empty list shows the failing paths by name.
  expect([...named].filter(path => !draw(path, world))).toEqual([]);
});
