import { expect, test, vi } from 'vitest';
import { AppApi } from './AppApi';
import { AppConfig } from './AppConfig';
import { ResourceEntity } from './ResourceEntity';
import { resourceList } from './resourceList';

const config = async (channel: unknown, switches: [button: string, content?: string][]) => {
  const entries = switches.map(([button, content]) => new ResourceEntity({ button, content }));
  vi.spyOn(AppApi, 'getAppList').mockResolvedValue(entries);
  await resourceList('channel_config').renew();
  return AppConfig.fromJson({ channel });
};

test.each([
  ['a', [['odds', 'b,a']], false],
  ['a', [['odds', 'b, a']], true],
  ['a', [['odds', 'A']], true],
  ['a', [['odds']], true],
  [
    'a',
    [
      ['odds', 'b'],
      ['odds', 'a'],
    ],
    true,
  ],
  ['007', [['odds', '007']], false],
  [undefined, [['odds', 'undefined,null,']], true],
] as const)('channel %s with the switches %j: odds %s', async (channel, switches, shown) => {
  expect((await config(channel, switches as never)).showOdds).toBe(shown);
});

test('hides the bottom tabs that are named', async () => {
  const switches: [string, string][] = [
    ['navigation_2', 'a'],
    ['navigation_5', 'a'],
    ['navigation_03', 'a'],
  ];
  const current = await config('a', switches);
  expect([0, 1, 2, 3, 4, 5].map(tab => current.showsTab(tab))).toEqual([true, true, false, true, true, false]);
});

test.each([null, undefined, 'text', 5, [], { channel: 5, isDebug: 1 }])('the configuration %j names nothing', json => {
  expect(AppConfig.fromJson(json)).toMatchObject({ channel: null, isDebug: false });
});
