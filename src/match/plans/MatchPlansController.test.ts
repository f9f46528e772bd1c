/*
 * Tests when the plan lists of a match appear, which plans they hold and how long they wait for
 * the experts above them. Each test opens a match with or without video and gets the plans, along
 * with a function that puts an expert into the live room. The live controller is kept from
 * starting itself, so the test alone decides when it is known who talks.
 */
import { runInAction } from 'mobx';
import { expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { footballDetail } from '../detail/footballDetail';
import { MatchDetailController } from '../detail/MatchDetailController';
import { LiveRoomEntity } from '../video/LiveRoomEntity';
import { MatchLiveStreamController } from '../video/MatchLiveStreamController';
import { MatchPlansController } from './MatchPlansController';

const withLive = '/plan/app-plan-do/lastPlanHotWithLive';
let backend: ReturnType<typeof answerInProcess>;
const send = (path: string, d: unknown) => backend.trouble.next(path, { body: JSON.stringify({ c: 200, d }) });

async function open(video: 0 | 1) {
  backend = answerInProcess();
  send('/match/app-match-do/info', { baseInfo: { status: 4, video } });
  const page = new Page('page', '/soccer/detail');
  const match = page.own(new MatchDetailController(footballDetail, 1, {}));
  // The match's info must be there before the live controller is built from match.video.
  await match.head.look();
  const live = page.own(new MatchLiveStreamController({ ...match.video, startsItself: () => false }));
  // With video the room is null and still starting, so the plans controller holds its tabs back.
  // Without video it makes them at once.
  live.isStarting = video === 1;
  const talk = (expertId: string | null) => runInAction(() => (live.room = new LiveRoomEntity({ expertId })));
  return { talk, plans: page.own(new MatchPlansController(match, live)) };
}

const labels = (plans: MatchPlansController) => plans.tabs.map(({ label }) => label).join();

test('a match without video has its lists at once', async () => {
  const { plans } = await open(0);
  // The index starts at 1, which is 热门 as long as no expert talks.
  expect([labels(plans), plans.current?.label]).toEqual(['关注,热门,免费,回报,连红', '热门']);
});

test('the plans of whoever talks come first, and follow the source', async () => {
  const { talk, plans } = await open(1);
  expect(plans.tabs).toEqual([]);
  talk('7');
  // The tabs are made in a promise's callback after the room is set, so they can't be checked
  // right away. 相关 goes in at place 1 and thereby becomes the current tab.
  await vi.waitFor(() => expect(labels(plans)).toBe('关注,相关,热门,免费,回报,连红'));
  const { list } = plans.current!;
  send(withLive, { recommend: [{ planId: 1 }], other: [{ planId: 2 }] });
  await list.reload();
  // One answer feeds two places: recommend goes to livePlans, other to the rows of the list.
  expect([plans.livePlans.map(({ id }) => id), list.rows.map(({ id }) => id)]).toEqual([[1], [2]]);

  send(withLive, { recommend: [{ planId: 3 }], other: [] });
  // No reload is called here; the change of room alone must set it off.
  talk('8');
  await vi.waitFor(() => expect(plans.livePlans.map(({ id }) => id)).toEqual([3]));
  // Ads are numbered before 相关 is put in, so 热门 keeps 1 although it now stands at 2.
  expect(plans.tabs.map(({ ads }) => ads)).toEqual([0, null, 1, 2, 3, 4]);
});

test('plans wait only a moment for the experts above them, who come with the next load', async () => {
  const { plans } = await open(0);
  // The current list is 热门, the one that waits for the experts.
  const { list } = plans.current!;
  const experts = '/plan/app-plan-match-do/expertTopWithLeague';
  backend.trouble.next(experts, { silent: true });
  vi.useFakeTimers();
  const loading = list.reload();
  // The wait ends after 2000, so at 3000 the plans are there although the experts never answered.
  await vi.advanceTimersByTimeAsync(3000);
  expect([await loading, plans.expertsAbove.isShown]).toEqual([true, false]);
  const again = plans.hotExperts.reload();
  await vi.advanceTimersByTimeAsync(100);
  // Experts who load on their own stay hidden; it takes the list's next load to show them.
  expect([await again, plans.expertsAbove.isShown]).toEqual([true, false]);
  const next = list.reload();
  await vi.advanceTimersByTimeAsync(100);
  expect([await next, plans.expertsAbove.isShown]).toEqual([true, true]);
});
