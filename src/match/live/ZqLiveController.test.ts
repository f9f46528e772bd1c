/*
 * Drives the live controller against a backend that runs in the same process, so that real loads,
 * merges and reactions are tested. Each test queues answers with `send`, sets off loads through
 * `reload`, `renew` or `start`, and then reads what the controller holds. Backend, match and
 * controller are made anew before each test, and the match is already loaded as one in play.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { footballDetail } from '../detail/footballDetail';
import { MatchDetailController } from '../detail/MatchDetailController';
import type { MatchInfoEntity } from '../detail/MatchInfoEntity';
import { parts, ZqLiveController } from './ZqLiveController';

const paths = ['textLive', 'event', 'technic'].map(name => `/match/app-match-do/${name}`);
const [textLive, events, technic] = paths as [string, string, string];
/**
 * One number gives the id, the minute and the content, so two lines of the same number are the
 * same to both `keepKnown` and `mergeTextLive`.
 */
const line = (liveId: number, content = `第${liveId}条`) => ({ liveId, processTime: String(liveId), content });

let backend: ReturnType<typeof answerInProcess>;
let match: MatchDetailController<MatchInfoEntity>;
let live: ZqLiveController;

/** Lets the server send this next. */
const send = (path: string, data: unknown) => backend.trouble.next(path, { body: JSON.stringify({ c: 200, d: data }) });
const contents = () => live.text.value?.map(({ content }) => content);

beforeEach(async () => {
  backend = answerInProcess();
  // What `send` queues goes before this standing failure, so a load that a test prepares nothing
  // for fails.
  for (const path of paths) backend.trouble.always(path, { code: 500 });
  send('/match/app-match-do/info', { baseInfo: { status: 4 } });
  match = new Page('page', '/soccer/detail').own(new MatchDetailController(footballDetail, 1, {}));
  // `isPlaying` reads the head, so it has to be there first: without it the text would not be
  // considered for the opening part.
  await match.head.look();
  live = new ZqLiveController(match);
});

test('new lines come on top, and the last of them takes the place of the known one', async () => {
  send(textLive, [line(3), line(2)]);
  await live.text.reload();
  const known = live.text.value!;
  send(textLive, [line(4), line(3)]);
  await live.text.renew();
  expect(contents()).toEqual(['第4条', '第3条', '第2条']);
  // What has not changed neither fades in nor is drawn again.
  expect(live.text.value!.slice(1)).toEqual(known);
  expect(live.text.value![1]).toBe(known[0]);

  send(textLive, [line(6)]);
  await live.text.renew();
  send(textLive, []);
  await live.text.renew();
  await live.text.renew();
  expect(contents()).toEqual(['第6条', '第4条', '第3条', '第2条']);
  // A plain reload asks from 0 and takes the answer as the whole list, so the older lines go.
  send(textLive, [line(6)]);
  await live.text.reload();
  expect(contents()).toEqual(['第6条']);
});

test('a failed pull keeps what is shown, and the top figures outlive an answer without them', async () => {
  const figures = [{ kind: 6, homeData: '3', guestData: '55%' }];
  send(events, [{ kind: 1 }]);
  send(technic, { topDetail: figures, technicDetail: [] });
  await live.reload();
  expect(await live.reload()).toBe(false);
  expect(live.technic.value?.technicDetail).toEqual([]);
  // Figures are merged by kind: 6 is kept from before, 11 is added, and '55%' reads as 55.
  send(technic, { topDetail: [{ kind: 11, homeData: '1' }] });
  await live.technic.renew();
  expect([live.events.value?.length, live.figure(6)?.guestInt, live.figure(11)?.homeInt]).toEqual([1, 55, 1]);
});

test('an answer that a newer one has overtaken changes nothing', async () => {
  // The late answers are queued first and so go to the two loads that start first.
  const late = { delay: 50, body: JSON.stringify({ c: 200, d: [line(1)] }) };
  for (const path of [events, textLive]) backend.trouble.next(path, late);
  const overtaken = [live.events.reload(), live.text.reload()];
  send(events, [{ kind: 1 }, { kind: 5 }]);
  send(textLive, [line(3), line(2)]);
  // The overtaken loads are awaited too; otherwise the check could run before their answers arrive
  // and prove nothing.
  await Promise.all([live.events.reload(), live.text.reload(), ...overtaken]);
  expect([live.events.value?.length, contents()]).toEqual([2, ['第3条', '第2条']]);
});

// Lines win over events, and events over statistics, which are opened on even though their own
// load fails here.
test.each([
  [[line(2)], [{ kind: 1 }], parts.text],
  [[], [{ kind: 1 }], parts.events],
  [[], [], parts.technic],
])('a match in play with the lines %j and the events %j opens on part %i', async (lines, happened, part) => {
  send(textLive, lines);
  send(events, happened);
  live.start();
  await vi.waitFor(() => expect(live.part).toBe(part));
});

test('what the user chooses while the match loads stays', async () => {
  send(textLive, [line(2)]);
  live.start();
  live.show(parts.technic);
  // Once the text is there, the controller would have opened on it by itself; only then does the
  // next check mean something.
  await vi.waitFor(() => expect(live.text.value).toHaveLength(1));
  expect(live.part).toBe(parts.technic);
});

test('the last minute of a match is told, although nothing is asked for once it is over', async () => {
  live.start();
  // The opening part is settled only after the first load of the events has ended, so the answer
  // queued next is left for the reload at the end of the match.
  await vi.waitFor(() => expect(live.part).toBe(parts.technic));
  send(events, [{ kind: 1 }, { kind: 5 }]);
  send('/match/app-match-do/info', { baseInfo: { status: 7 } });
  await match.head.renew();
  await vi.waitFor(() => expect(live.events.value?.length).toBe(2));
});
