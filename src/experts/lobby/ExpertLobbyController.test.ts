/*
 * Runs the lobby's controller against a mocked PlanApi.getHotPlan and reads the recorded calls.
 * They show which page is asked for after a failure, and which lists the menu's filter reaches.
 * Requests are answered by fullPage unless a Failure has been queued for the next call.
 */
import { expect, test, vi } from 'vitest';
import { Failure } from '../../core/Failure';
import { PlanApi } from '../../plans/PlanApi';
import { Filter } from '../../plans/PlanSearchParamsEntity';
import { Rows } from '../../plans/Rows';
import { ExpertLobbyController } from './ExpertLobbyController';
import { allPlans, choiceOf } from './PlanMenuChoice';

/** A full page, with three plans of each expert in a row. */
const fullPage = (page: number) => {
  const rows = Array.from({ length: 15 }, (_, i) => {
    // Ids run on from page to page: page 2 holds plans 30 to 44, which belong to experts 10 to 14.
    // So a page makes five groups, and no expert is spread over two pages.
    const planId = page * 15 + i;
    return new Rows({ planId, sportsId: 1, expertId: String(Math.floor(planId / 3)) });
  });
  return { rows, more: true, total: null };
};

test('every plan can be reached, however few groups they make', async () => {
  const ask = vi.spyOn(PlanApi, 'getHotPlan').mockImplementation(async page => fullPage(page));
  const { plans, ...tab } = new ExpertLobbyController().current;
  await plans.reload();
  // The first loadMore fails on page 2, so the second must ask for page 2 again instead of going
  // on to 3. Two pages of 15 then make the 30 rows.
  ask.mockResolvedValueOnce(new Failure());
  await plans.loadMore();
  await plans.loadMore();
  expect(ask.mock.calls.map(([page]) => page)).toEqual([1, 2, 2]);
  expect([plans.rows.length, plans.more, tab.label]).toEqual([30, true, '足球']);
});

test('the menu filters all pages of the football tab, and no other tab', async () => {
  const ask = vi.spyOn(PlanApi, 'getHotPlan').mockImplementation(async page => fullPage(page));
  const lobby = new ExpertLobbyController();
  const { menuChoice, current: football, tabs } = lobby;
  await football.plans.reload();
  const league = choiceOf('leagueId', new Filter({ type: '7', name: '江湾超' }), allPlans);
  await menuChoice.choose(league);
  await football.plans.loadMore();
  await tabs[3]!.plans.reload();
  // Choosing the league starts again at page 1, and loadMore carries the same filter to page 2.
  // The tab at index 3 has search type 5 and passes no filter at all.
  expect(ask.mock.calls.map(([page, , searchType, filter]) => [page, searchType, filter])).toEqual([
    [1, 1, {}],
    [1, 1, { leagueId: '7' }],
    [2, 1, { leagueId: '7' }],
    [1, 5, undefined],
  ]);

  // The plans on show are still those of the league.
  ask.mockResolvedValueOnce(new Failure());
  await menuChoice.choose(choiceOf('kind', new Filter({ type: 'jc', name: '竞足' }), league));
  expect(lobby.labels[1]).toBe('江湾超');
  // This request succeeds, but a kind without a name does not take the label from the league.
  await menuChoice.choose(choiceOf('kind', new Filter({ type: 'jc' }), league));
  expect(lobby.labels[1]).toBe('江湾超');
  await menuChoice.choose(allPlans);
  expect(lobby.labels[1]).toBe('足球');
});
