/*
 * Runs the controller against a backend in the same process and a stub video element, and checks
 * which addresses are played, which room is held and what the user is told. A test queues the
 * source list, starts playback through one helper and then picks sources by index through another.
 * Room requests fail unless an answer was queued for them, and the list of opened addresses is
 * emptied before each test.
 */
import { runInAction } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { overlay } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { LiveSourceSheet } from './LiveSourceSheet';
import { MatchLiveStreamController } from './MatchLiveStreamController';

const opened: string[] = [];

/** Plays whatever has an address. */
class Video extends EventTarget {
  src = '';
  buffered = [];
  load() {}
  pause() {}
  // Without the signal: Node would warn that it has many listeners.
  override addEventListener(type: string, listener: EventListener) {
    super.addEventListener(type, listener);
  }
  hasAttribute = () => true;
  removeAttribute() {
    this.src = '';
  }
  /**
   * An empty address is recorded too and then ends in an error, which is how a room without an
   * address shows up as '' in the list.
   */
  async play() {
    opened.push(this.src);
    this.dispatchEvent(new Event(this.src ? 'playing' : 'error'));
  }
}

const [list, room] = ['/info/info-video-do/list', '/plan/app-live/room'] as const;
const webPage = { vformat: 'URL', url: 'https://a.example', copyright: 0 };
const unlicensed = { url: 'unlicensed' };
const stream = { url: 'stream', copyright: 0 };
/**
 * The room id makes the controller ask the room path for the address.
 */
const expert = { expertId: '7', roomId: 3, copyright: 0 };

let backend: ReturnType<typeof answerInProcess>;

beforeEach(() => {
  vi.restoreAllMocks();
  vi.stubGlobal('HTMLMediaElement', Video);
  vi.stubGlobal('document', { createElement: () => new Video() });
  opened.length = 0;
  backend = answerInProcess();
  backend.trouble.always(room, { code: 500 });
  // Spied on anew after the restore above, so the calls of one test are not counted in the next.
  vi.spyOn(ConfirmDialog, 'single').mockResolvedValue(true);
});

/**
 * The match says that nothing starts by itself, so the call awaited here is the only start. The
 * scroll flag is set first because playback looks at it once the room is known.
 */
async function watch(sources: object[], expertId?: string, isScrolled = false) {
  backend.trouble.next(list, { body: JSON.stringify({ c: 200, d: sources }) });
  const match = { matchId: 41, sportsId: 1, expertId, tellsOfOther: true, startsItself: () => false };
  const live = new Page('page', '').own(new MatchLiveStreamController(match));
  runInAction(() => (live.isScrolled = isScrolled));
  await live.playLive();
  return live;
}

/**
 * The index counts all sources, also those that cannot be played.
 */
const choose = async (live: MatchLiveStreamController, index: number) => {
  vi.spyOn(LiveSourceSheet, 'show').mockResolvedValue(index);
  await live.changeLive();
};
const answerRoom = (url: string) => backend.trouble.next(room, { body: JSON.stringify({ c: 200, d: { url } }) });

// The columns are the sources, the expert, the addresses played and the number of dialogs. In the
// last case the expert is listed, so no dialog comes; the room then fails, and as no user asked
// for it, neither an error nor the other stream is shown.
test.each([
  ['the first that a tap would play', [webPage, unlicensed, stream], undefined, ['stream'], 0],
  ['nothing, when a tap would play none', [webPage, unlicensed], undefined, [], 0],
  ['another one, and says so, without the expert', [stream], '7', ['stream'], 1],
  ['nothing for an expert when there is nothing else', [webPage], '7', [], 0],
  ['nothing, when the room is not found', [expert, stream], '7', [], 0],
])('starts by itself %s', async (_, sources, expertId, addresses, dialogs) => {
  const live = await watch(sources, expertId);
  expect(opened).toEqual(addresses);
  expect(live.room !== null).toBe(addresses.length > 0);
  expect(ConfirmDialog.single).toHaveBeenCalledTimes(dialogs);
});

test('what starts by itself pushes nothing aside that the user has scrolled to', async () => {
  const live = await watch([stream, expert], undefined, true);
  expect([live.room, opened]).toEqual([null, []]);
  // The waiting start runs as this action ends, so the next line needs no wait.
  runInAction(() => (live.isScrolled = false));
  expect(opened).toEqual(['stream']);
});

test('a room that is not found leaves what plays, and can be asked for again', async () => {
  const live = await watch([stream, expert]);
  await choose(live, 1);
  expect([opened, live.room?.url, overlay.item?.text]).toEqual([['stream'], 'stream', '视频加载失败，请稍后重试']);
  answerRoom('room');
  // A failed room does not replace the current source, so the same choice still counts as a new
  // one and asks again.
  await choose(live, 1);
  expect([live.room?.url, live.room?.matchId, live.room?.sportsId]).toEqual(['room', 41, 1]);
});

test('a tap tells when the sources have not come, and asks for them again', async () => {
  const live = await watch([]);
  // With no sources held, a choice fetches them before it opens the sheet, and this failure ends
  // it there.
  backend.trouble.next(list, { status: 500 });
  await choose(live, 0);
  expect([overlay.item?.text, opened]).toEqual(['视频加载失败，请稍后重试', []]);
  backend.trouble.next(list, { body: JSON.stringify({ c: 200, d: [stream] }) });
  await choose(live, 0);
  expect(opened).toEqual(['stream']);
});

test('a chosen room that is not found shows the failure, from which it can be tried again', async () => {
  const live = await watch([webPage, expert]);
  await choose(live, 1);
  expect([live.room?.matchId, live.player.status]).toEqual([41, 'error']);
  answerRoom('room');
  // The room shown has no address, so this asks for the expert's room again. It returns no
  // promise, hence the wait below.
  live.doRefresh();
  await vi.waitFor(() => expect(opened).toEqual(['', 'room']));
});
