import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../../../backend/inProcess';
import { overlay } from '../../../core/ToastUtils';
import { basketball, football } from '../../../sport/Sport';
import { LqRankEntity } from './RankEntity';
import { RankingController } from './RankingController';
import { basketballNations, footballNations } from './RankingKind';

const rankList = '/data/app-do/rankList';
const now = new Date(2026, 2, 5, 20).getTime();

let backend: ReturnType<typeof answerInProcess>;

beforeEach(() => {
  backend = answerInProcess({ now: () => now });
});

const areasOf = ({ ranking }: RankingController) =>
  new Set(ranking.value!.rows.map(row => ('areaCn' in row ? row.areaCn : null)));

test('of two quick taps the last one counts, and a region that does not come gives way to the one on show', async () => {
  const nations = new RankingController(footballNations, football);
  await nations.ranking.look();
  expect([nations.isWaiting, areasOf(nations).size]).toEqual([false, 6]);

  backend.trouble.next(rankList, { delay: 60 });
  const taps = [nations.limit({ region: 1 }), nations.limit({ region: 2 })];
  expect(nations.isWaiting).toBe(true);
  await Promise.all(taps);
  expect([nations.isWaiting, [...areasOf(nations)]]).toEqual([false, ['欧洲']]);

  backend.trouble.next(rankList, { code: 500 });
  await nations.limit({ region: 3 });
  expect([nations.limits.region, nations.isWaiting, overlay.item?.text]).toEqual([2, false, '加载失败，请稍后再试']);
});

test.each([
  ['football', footballNations, football],
  ['basketball', basketballNations, basketball],
])('women of %s keep the place of the month, or get their latest', async (_, kind, sport) => {
  const nations = new RankingController(kind, sport);
  await nations.ranking.look();
  await nations.limit({ month: 3 });
  expect(nations.months[nations.monthIndex]).toBe('2025-11');
  await nations.limit({ gender: 1 });
  expect(nations.months[nations.monthIndex]).toBe('2025-03');
  await nations.limit({ gender: 0, month: 9 });
  await nations.limit({ gender: 1 });
  expect(nations.months[nations.monthIndex]).toBe('2025-12');
  expect(nations.ranking.value!.rows.length).toBeGreaterThan(0);
});

test('points of basketball come with decimals and are cut', () => {
  const rank = new LqRankEntity({ points: 812.9, positionChanged: -3, ranking: 4, vtlTeamId: 7, teamName: '中国' });
  expect([rank.score, rank.rankChange, rank.rank, rank.teamVtlId, rank.nameChs]).toEqual([812, -3, 4, 7, '中国']);
});
