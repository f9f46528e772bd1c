import { expect, test } from 'vitest';
import { pages } from '../core/pages';
import { openLiveMatch } from './openLiveMatch';

const match = { load: async () => ({ default: () => null }) };
const open = (expertId: string, matchId: number) =>
  openLiveMatch({ expertId, matchId, liveId: matchId, liveSportsId: 1 });

test('leads from one match to the next, and to each expert who is live once', () => {
  pages.routes = { '/soccer/detail': match };
  void pages.push('/soccer/detail', { args: 1 });
  expect([open('7', 2), open('7', 2)]).toEqual([true, true]);
  pages.settle();
  expect([open('7', 2), open('8', 2)]).toEqual([false, true]);
  expect(pages.openPages.map(({ args, params }) => [args, params.expertId])).toEqual([
    [1, undefined],
    [2, '7'],
    [2, '8'],
  ]);
  expect(openLiveMatch({ expertId: '7', matchId: null, liveId: null, liveSportsId: null })).toBe(false);
});
