import { expect, test } from 'vitest';
import { container } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { pages } from '../../core/pages';
import { LeagueCacheService } from '../../matches/LeagueCacheService';
import { LeagueListEntity } from '../../matches/LeagueEntity';
import { AiDay } from './AiDay';
import { AiComboListEntity, type AiDayData, AiModelDataEntity } from './AiModelDataEntity';

const firstLevel = 7;

async function openDay(...answers: AiDayData[]) {
  class Leagues extends LeagueCacheService {
    override onInit() {}
    override get zqLeagues() {
      return new LeagueListEntity({ level1List: [{ leagueId: firstLevel }] });
    }
  }
  container.put('LeagueCacheService', () => new Leagues());
  const day = new AiDay(new Date(), new Loaded(async () => answers.shift()!));
  await day.load.look();
  return day;
}

/** Turns the wheel to a place, and tells what it offers. */
async function choose(day: AiDay, index: number) {
  const chosen = day.chooseType();
  pages.top!.close(index);
  await chosen;
  return day.type.name;
}

const picks = (...matchList: object[]) => new AiModelDataEntity({ matchList });
const combos = (...legs: object[][]) => new AiComboListEntity({ detailItems: legs.map(matchList => ({ matchList })) });

test('a day offers only the kinds of matches that it has, and shows those with a number of any kind', async () => {
  const day = await openDay(
    picks(
      { aiMatchId: 1, jcMatchNo: '周四001', dcMatchNo: '12' },
      { aiMatchId: 2, jcMatchNo: '', leagueId: firstLevel },
      { aiMatchId: 3, dcMatchNo: '13', sfcMatchNo: '' },
    ),
  );
  expect(await choose(day, 1)).toBe('一级');
  expect(day.shown.map(({ id }) => id)).toEqual([2]);
  expect(await choose(day, 2)).toBe('竞足');
  expect(day.shown.map(({ id }) => id)).toEqual([1, 2]);
  expect(day.shown.flatMap(({ picks }) => picks).map(day.ticketName)).toEqual(['周四001', '']);
  expect(await choose(day, 3)).toBe('单场');
  expect(day.shown.flatMap(({ picks }) => picks).map(day.ticketName)).toEqual(['12', '13']);
  // There is no match with a number of the third lottery, and no fifth kind.
  expect(await choose(day, 4)).toBe('全部比赛');
});

test('combos that are all in a lottery leave nothing to choose', async () => {
  const inLottery = [{ jcMatchNo: '周四001' }, {}];
  const all = await openDay(combos(inLottery, inLottery));
  expect(await choose(all, 1)).toBe('全部比赛');
  const some = await openDay(combos(inLottery, [{}, {}]));
  expect(await choose(some, 1)).toBe('竞足');
  expect(some.shown).toHaveLength(1);
});

test('a day keeps the place of the chosen kind when a reload offers others', async () => {
  const inLotteries = { jcMatchNo: '周四001', dcMatchNo: '12' };
  const day = await openDay(picks(inLotteries), picks({ ...inLotteries, leagueId: firstLevel }), picks({}));
  expect(await choose(day, 2)).toBe('单场');
  await day.load.reload();
  expect(day.type.name).toBe('竞足');
  await day.load.reload();
  expect([day.type.name, day.shown.length]).toEqual(['全部比赛', 1]);
});
