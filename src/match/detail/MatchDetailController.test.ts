import { expect, test } from 'vitest';
import { Page } from '../../core/Page';
import { preferences } from '../../platform/preferences';
import type { DetailSport } from './DetailSport';
import { footballDetail } from './footballDetail';
import { MatchDetailController } from './MatchDetailController';
import { MatchInfoEntity } from './MatchInfoEntity';

const titles = ['赛况', '数据', '方案', '情报'];
const load = async () => ({ default: () => null });
/** All tabs that the server names, whether built or not. */
const sport: DetailSport<MatchInfoEntity> = {
  ...footballDetail,
  tabs: titles.map(title => ({ title, has: head => !head.color?.includes(title), load, event: 0 })),
  getHead: async () => new MatchInfoEntity(answer),
};

let answer: object;

/** Opens a match that lacks these tabs. */
async function open(state: { status: number; planCnt?: number; without?: string }, tabName?: string, id = 1) {
  const become = ({ status, planCnt, without = '' }: typeof state) =>
    void (answer = { baseInfo: { status }, planCnt, color: without });
  become(state);
  const match = new Page('page', '').own(new MatchDetailController(sport, id, tabName ? { tabName } : {}));
  await match.head.reload();
  const reload = async (state: Parameters<typeof become>[0]) => {
    become(state);
    await match.head.renew();
  };
  return { match, reload };
}

test.each([
  [{ status: 1, planCnt: 3 }, undefined, '方案'],
  [{ status: 1, planCnt: 3, without: '方案' }, undefined, '赛况'],
  [{ status: 1, planCnt: 0 }, undefined, '数据'],
  [{ status: 1 }, undefined, '数据'],
  [{ status: 4, planCnt: 3 }, undefined, '赛况'],
  [{ status: 7 }, '情报', '情报'],
  [{ status: 1, planCnt: 3 }, '首发', '赛况'],
])('a match with %j opened for %s shows %s', async (state, tabName, expected) => {
  const { match } = await open(state, tabName);
  expect(match.tab).toBe(expected);
});

test('a match that begins shows itself, unless its sport keeps the tab that it has opened on', async () => {
  const opened = { status: 1, planCnt: 3 };
  const football = await open(opened);
  await football.reload({ status: 2 });
  expect(football.match.tab).toBe('赛况');
  sport.keepsFirstTab = true;
  const basketball = await open(opened);
  await basketball.reload({ status: 2 });
  expect(basketball.match.tab).toBe('方案');
  sport.keepsFirstTab = false;
});

test('a chosen tab stays, and comes back with its flag', async () => {
  const { match, reload } = await open({ status: 2 });
  match.show(titles.indexOf('情报'));
  await reload({ status: 2, without: '数据' });
  expect([match.tab, match.index]).toEqual(['情报', 2]);
  await reload({ status: 2, without: '情报' });
  expect(match.tab).toBe('赛况');
  await reload({ status: 2 });
  expect(match.tab).toBe('情报');
});

test('a tab has its dot until it has been opened for this match', async () => {
  preferences.open(null);
  const { match } = await open({ status: 1, planCnt: 3 });
  expect(titles.map(title => match.hasNews(title))).toEqual([false, false, false, true]);
  const { match: again } = await open({ status: 4 });
  expect(again.hasNews('方案')).toBe(false);
  const { match: other } = await open({ status: 4 }, undefined, 2);
  expect(other.hasNews('方案')).toBe(true);
});
