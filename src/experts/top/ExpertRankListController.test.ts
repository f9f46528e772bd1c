import { expect, test, vi } from 'vitest';
import { Failure } from '../../core/Failure';
import { football } from '../../sport/Sport';
import { ExpertRankEntity } from '../ExpertRankEntity';
import { RankOptionEntity } from '../RankOptionEntity';
import { ExpertRankListController } from './ExpertRankListController';
import { leagueTop, topTypes } from './TopType';

const options = (...names: string[]) => names.map((name, i) => new RankOptionEntity({ id: 10 + i, name }));

function open({ names = options('近3天', '近7天', '近30天'), onlySale = false } = {}) {
  const getConditions = vi.fn(async (): Promise<RankOptionEntity[] | Failure> => names);
  const getRows = vi.fn(
    async (_: { condition: number | null }): Promise<ExpertRankEntity[] | Failure> =>
      [0, 1, null, 1].map((isSale, i) => new ExpertRankEntity({ userId: String(i), isSale })),
  );
  const list = new ExpertRankListController({ ...topTypes[0]!, getConditions, getRows }, football, onlySale);
  return { list, getConditions, getRows, asked: () => getRows.mock.calls.map(([{ condition }]) => condition) };
}

test.each([
  [['近3天', '近30天', '近7天'], 12],
  [['近3天', '近30天'], 10],
])('of the conditions %j the ranking starts with %i', async (names, id) => {
  const { list, asked } = open({ names: options(...names) });
  await list.allRows.look();
  expect(asked()).toEqual([id]);
});

test('places count those on show, and the filter asks for nothing', async () => {
  const { list, getRows } = open({ onlySale: true });
  await list.allRows.look();
  expect(list.rows.map(({ place, id }) => [place, id])).toEqual([
    [1, '1'],
    [2, '3'],
  ]);
  list.onTapFilter();
  expect([list.rows.length, getRows.mock.calls.length]).toEqual([4, 1]);
});

test('missing conditions tell why the ranking fails, and a pull asks for them first', async () => {
  const { list, getConditions, asked } = open();
  getConditions.mockResolvedValueOnce(new Failure(500, null, '服务繁忙'));
  expect(await list.allRows.look()).toBe(false);
  expect(list.allRows.failure?.text).toBe('服务繁忙');
  await list.handle.refresh();
  expect([list.rows.length, asked()]).toEqual([4, [11]]);
});

test('a condition without rows gives way to that of the rows on show, and the chosen one asks for nothing', async () => {
  const { list, getRows, asked } = open();
  await list.allRows.look();
  getRows.mockResolvedValueOnce(new Failure());
  list.onTapCondition(2);
  expect(list.conditions.index).toBe(2);
  await vi.waitFor(() => expect(list.conditions.index).toBe(1));
  list.onTapCondition(1);
  expect([list.rows.length, asked()]).toEqual([4, [11, 12]]);
});

test('a ranking within a league starts with the first one, and asks again for the chosen one', async () => {
  const getRows = vi.fn(async () => []);
  const getLeagues = async () => options('江湾超', '极光超');
  const list = new ExpertRankListController({ ...leagueTop, getLeagues, getRows }, football, false);
  await list.allRows.look();
  const taps = [() => list.leagues!.choose(1), () => list.leagues!.choose(1), () => list.onTapCondition(1)];
  for (const [i, tap] of taps.entries()) {
    tap();
    await vi.waitFor(() => expect(getRows).toHaveBeenCalledTimes(i + 2));
  }
  expect(getRows.mock.calls.map(([chosen]: unknown[]) => chosen)).toEqual([
    { condition: 1, league: 10 },
    { condition: 1, league: 11 },
    { condition: 1, league: 11 },
    { condition: 2, league: 11 },
  ]);
});
