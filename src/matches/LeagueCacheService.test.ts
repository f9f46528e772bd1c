/*
 * Checks that the league service keeps its last good answer through failed requests and hands it
 * on to a new instance by way of the device's store.
 */
import { expect, test } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { LeagueCacheService } from './LeagueCacheService';

test('the leagues that came last are there at once, also at a start without a connection', async () => {
  const { answers, trouble } = answerInProcess();
  const path = '/data/app-do/leagues';
  const tell = (id: number) => (answers[path] = () => ({ level1List: [{ leagueId: id }], hotList: [] }));
  tell(1);
  // Only the next request fails, so the first call below gets nothing and the second gets league
  // 1.
  trouble.next(path, { status: 502 });
  const first = new LeagueCacheService();
  await first.getZqOneLevelLeague();
  expect([first.zqLeagues, first.zqOneLevelIds]).toEqual([null, []]);
  await first.getZqOneLevelLeague();
  expect([first.zqOneLevelIds, first.zqHotIds, first.lqLeagues]).toEqual([[1], [], null]);

  // From here the server names league 2, so a 1 can only come from the store.
  tell(2);
  trouble.next(path, { status: 502 });
  const next = new LeagueCacheService();
  expect(next.zqOneLevelIds).toEqual([1]);
  await next.getZqOneLevelLeague();
  expect(next.zqOneLevelIds).toEqual([1]);
  await next.getZqOneLevelLeague();
  expect(next.zqOneLevelIds).toEqual([2]);
});
