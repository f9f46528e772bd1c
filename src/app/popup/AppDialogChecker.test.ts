/*
 * Runs the popup checker on fake time, against a page at /here and server entries made up for each
 * test. Most tests call a single look through check, which also closes what opens and counts it;
 * two use follow to see how page changes and closing sheets set off further looks. The clock moves
 * only when a test advances it, so pauses, picture loading and records can be traced to the
 * millisecond.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { container } from '../../core/Container';
import { pages } from '../../core/pages';
import { wait } from '../../core/wait';
import { AppResourceService } from '../../resources/AppResourceService';
import { ResourceEntity } from '../../resources/ResourceEntity';
import { AppDialogChecker } from './AppDialogChecker';

const now = 1_772_700_000_000;
let resources: AppResourceService;
const page = { load: async () => ({ default: () => null }) };

const popup = (id: number, settings: object, imgUrl?: string) =>
  new ResourceEntity({ id, imgUrl, content: JSON.stringify({ route: '/here', content: `${id}`, ...settings }) });

/** Closes the popups that show, and tells how many there were. */
async function answerAll() {
  let count = 0;
  // Closing one popup lets the same look open the next, so the top is read again after pending
  // promises have run.
  for (; pages.top?.kind === 'dialog'; count++) {
    pages.top.close(false);
    await vi.advanceTimersByTimeAsync(0);
  }
  return count;
}

async function check(dialogs: ResourceEntity[], time = 500) {
  vi.spyOn(resources, 'startDialogs', 'get').mockReturnValue(dialogs);
  // Not awaited yet: the look ends only after its popups are closed, and its timers need the clock
  // to be advanced first.
  const checked = AppDialogChecker.checkShowDialog();
  await vi.advanceTimersByTimeAsync(time);
  const count = await answerAll();
  await checked;
  return count;
}

beforeEach(async () => {
  vi.useFakeTimers({ now });
  resources = container.put('AppResourceService', () => new AppResourceService());
  void pages.show('/here', page);
  await vi.advanceTimersByTimeAsync(0);
});

afterEach(async () => {
  while (pages.top) pages.pop();
  await vi.runAllTimersAsync();
});

// Without a usable duration one showing is final. With 3600, a record 3599 seconds old still
// blocks and one of exactly 3600 doesn't. Empty content leaves nothing to ask, so nothing shows.
test.each([
  [{}, null, 1],
  [{}, 3600, 0],
  [{ duration: 'often' }, 3600, 0],
  [{ duration: '0' }, 0, 1],
  [{ duration: '3600' }, 3599, 0],
  [{ duration: '3600' }, 3600, 1],
  [{ duration: 3600 }, null, 0],
  [{ route: '/here/too' }, null, 0],
  [{ content: '' }, null, 0],
])('a popup with %j, last shown %s seconds ago, shows %i times', async (settings, ago, times) => {
  // A look starts with a pause of 500 ms, so the record is dated from its end. The one for 70 must
  // not be taken for that of 7.
  if (ago !== null) AppDialogChecker.showedLbts = ['70:1', `7:${now + 500 - ago * 1000}`];
  expect(await check([popup(7, settings)])).toBe(times);
});

test.each([
  ['120.0', 1],
  ['120', 0],
])('a band at %s shows %i popups', async (btnTop, times) => {
  // Written as text because JSON.stringify would turn 120.0 into 120 and lose the difference under
  // test.
  const content = `{"route":"/here","content":"活动","btnTop":${btnTop}}`;
  expect(await check([new ResourceEntity({ id: 1, content })])).toBe(times);
});

test.each([
  ['unreadable', new ResourceEntity({ id: 1, content: 'no settings' })],
  ['without its picture', popup(2, {}, 'missing.png')],
  ['whose picture never arrives', popup(2, {}, 'slow.png')],
])('one %s keeps no other from showing, now or later', async (_, broken) => {
  class Picture {
    src = '';
    decode = () => (this.src === 'slow.png' ? new Promise(() => {}) : Promise.reject(new Error('missing')));
  }
  vi.stubGlobal('Image', Picture);
  // The time covers the 500 ms pause and the 5000 ms that a picture may take; only then do popups
  // 3 and 4 get their turn.
  expect(await check([broken, popup(3, {}), popup(4, {})], 5500)).toBe(2);
  expect(await check([popup(5, {})])).toBe(1);
});

test('a page that opens while the picture of another one loads gets its popup, and one that may come often comes once', async () => {
  class Picture {
    src = '';
    decode = () => wait(3000);
  }
  vi.stubGlobal('Image', Picture);
  const dialogs = [popup(1, { route: '/there', duration: '0' }), popup(2, {}, 'slow.png')];
  vi.spyOn(resources, 'startDialogs', 'get').mockReturnValue(dialogs);
  const following = new AbortController();
  AppDialogChecker.follow(following.signal);
  await vi.advanceTimersByTimeAsync(1500);
  void pages.show('/there', page);
  await vi.advanceTimersByTimeAsync(3000);
  // The picture starts loading at 500 ms and is ready at 3500, when /there is already open, so
  // popup 2 is dropped unrecorded. The look goes round again and shows popup 1 at 4000.
  expect(AppDialogChecker.showedLbts).toEqual([expect.stringMatching(/^1:/)]);
  expect(await answerAll()).toBe(1);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await answerAll()).toBe(0);
  following.abort();
});

test('a popup waits until a sheet has closed', async () => {
  vi.spyOn(resources, 'startDialogs', 'get').mockReturnValue([popup(1, {})]);
  const following = new AbortController();
  void pages.popup('sheet', () => null);
  AppDialogChecker.follow(following.signal);
  await vi.advanceTimersByTimeAsync(1000);
  // The look at 500 ms passed the popup over because a sheet lay on top. Closing the sheet changes
  // the top page, which starts another look.
  expect(pages.top?.kind).toBe('sheet');
  pages.pop();
  await vi.advanceTimersByTimeAsync(500);
  expect(await answerAll()).toBe(1);
  following.abort();
});

test('remembers the newest forty', async () => {
  AppDialogChecker.showedLbts = Array.from({ length: 40 }, (_, i) => `${i + 10}:1`);
  await check([popup(10, { duration: '0' }), popup(1, {})]);
  const records = AppDialogChecker.showedLbts;
  // Popup 10 has its record replaced in place, at the front. Adding popup 1 makes 41 records, and
  // the cut to forty drops that front one, leaving 11 first.
  expect([records.length, records[0], records.at(-1)]).toEqual([40, '11:1', `1:${now + 500}`]);
});
