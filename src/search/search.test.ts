import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { searchHistory } from './history';
import type { SearchLeagueTeamEntity } from './hits';
import { SearchPageController } from './SearchPageController';

const path = '/info/app-search/query';

let backend: ReturnType<typeof answerInProcess>;
let search: SearchPageController;

beforeEach(() => {
  backend = answerInProcess({ now: () => new Date(2026, 2, 5, 20, 30).getTime() });
  search = new SearchPageController();
});

/** Types a word and searches for it, until the answer has come. */
function searchFor(word: string) {
  search.enter(word);
  search.getSearch();
  return search.results!.tabs[search.currentIndex]!.look();
}

/** Shows a tab, until its answer has come. */
function show(tab: number) {
  search.show(tab);
  return search.results!.tabs[tab]!.look();
}

const groups = () => search.results!.tabs[search.currentIndex]!.value;

const found = () => groups()?.map(({ type, hits }) => [type, hits.length]);

test('a word finds everything of both sports, and each tab all of its kind', async () => {
  await searchFor('云岭');
  expect(found()).toEqual([1, 2, 3, 4, 5, 6].map(type => [type, expect.any(Number)]));
  for (const type of [3, 4]) {
    await show(type);
    const sports = groups()!.flatMap(({ hits }) => hits.map(hit => (hit as SearchLeagueTeamEntity).sportsId));
    expect(new Set(sports)).toEqual(new Set([1, 2]));
  }
  await searchFor('查无此人');
  expect(found()).toEqual([]);
});

test('blanks alone are no word', () => {
  search.getSearch('  ');
  expect(search.results).toBeNull();
});

test('an answer that comes late belongs to its own word, in the history as on screen', async () => {
  backend.trouble.next(path, { delay: 20 });
  const first = searchFor('云岭');
  await searchFor('查无此人');
  search.enter('查无此人吗');
  await first;
  expect([found(), searchHistory.words]).toEqual([[], ['云岭', '查无此人']]);

  // Nobody who has left the results is thrown back into them.
  backend.trouble.next(path, { delay: 20 });
  const last = searchFor('云岭');
  search.clear();
  await last;
  expect([search.results, searchHistory.words]).toEqual([null, ['云岭', '查无此人']]);
});

test('a failure is not taken for an answer, and only what the server has heard of is remembered', async () => {
  backend.trouble.next(path, { status: 500 });
  expect([await searchFor('云岭'), found(), searchHistory.words]).toEqual([false, undefined, []]);
  backend.trouble.next(path, { code: 500 });
  expect([await searchFor('云岭 '), found(), searchHistory.words]).toEqual([false, undefined, ['云岭 ']]);
  expect(search.results!.tabs[0]!.phase).toBe('failed');
});

test('tabs search for what has been typed meanwhile; the cross keeps the tab, the arrow does not', async () => {
  await searchFor('云岭');
  search.enter('');
  await show(3);
  expect(search.results!.word).toBe('云岭');
  search.enter('白帆');
  await show(4);
  expect(search.results!.word).toBe('白帆');
  // What is still on its way would be remembered in the next test.
  await search.results!.tabs[4]!.look();
  search.clear();
  expect([search.currentIndex, search.text]).toEqual([4, '']);
  search.leaveResults();
  search.getSearch();
  expect([search.currentIndex, search.results]).toEqual([0, null]);
});

test('what can’t be read is left out', async () => {
  const team = { sportsId: 1, id: 7, name: '甲' };
  backend.answers[path] = () => [
    { type: 4, list: [{ ...team, id: 'seven' }, team, null] },
    { type: 3, list: [{ id: [] }] },
    { type: 9, list: [team] },
    { type: 6 },
  ];
  await searchFor('甲');
  expect(found()).toEqual([
    [4, 1],
    [6, 0],
  ]);
});
