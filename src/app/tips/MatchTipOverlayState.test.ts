import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { User } from '../../account/User';
import { container } from '../../core/Container';
import { pages } from '../../core/pages';
import { showChannelSheet } from '../../kit/channels/ChannelSheet';
import { MatchSettingsService } from '../../matches/settings/MatchSettingsService';
import { display } from '../../platform/display';
import { haptics } from '../../platform/haptics';
import { lifecycle } from '../../platform/lifecycle';
import { sounds } from '../../platform/sounds';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { MatchTipOverlayState } from './MatchTipOverlayState';

let overlay: MatchTipOverlayState;
/** The sounds and vibrations of the phone. */
let signals: string[];
let comeBack: () => void;

const settings = () => container.find('MatchSettingsService');
const shown = () => overlay.card?.event.data?.matchVtlId;
const goal = (matchVtlId: number, rest = {}) => ({ eventType: 8201, data: { matchVtlId, highLight: 0 }, ...rest });
const load = async () => ({ default: () => null });
pages.routes = { '/login': { load, alerts: false }, '/soccer/detail': { load } };
const open = (name: string) => void pages.show(name, { load });

beforeEach(async () => {
  vi.useFakeTimers();
  LocalStore.loginAuth = new LoginAuth(answerInProcess().world.accounts.logIn('13800000001'));
  await User.soccerFocuses.focus(7);
  container.put('MatchSettingsService', () => new MatchSettingsService());
  signals = [];
  sounds.play = async path => void signals.push(path.replace(/.*\/|\.mp3/g, ''));
  haptics.vibrate = () => void signals.push('vibration');
  display.isLandscape = () => false;
  lifecycle.onChange = callback => void (comeBack = () => callback('resumed'));
  overlay = new MatchTipOverlayState();
  open('/soccer/config');
});

test.each([
  ['the defaults', {}, goal(1), true, []],
  ['sound', { 1102: [0, 1] }, goal(1), true, ['sheng_li']],
  ['a sound of one’s own', { 1102: [0, 1], 1103: 2 }, goal(1), true, ['gu_sheng']],
  ['a sound that does not exist', { 1102: [0, 1], 1103: 5 }, goal(1), true, ['sheng_li']],
  ['the other side', { 1102: [0, 1], 1104: -1 }, { eventType: 8201, data: {} }, true, ['hao_jiao']],
  ['vibration', { 1102: [2, 0] }, goal(1), true, ['vibration']],
  ['sound and vibration without popup', { 1102: [1, 2] }, goal(1), false, []],
  ['followed matches only', { 1101: 0, 1102: [0, 1] }, goal(1), false, []],
  ['a followed match', { 1101: 0 }, goal(7), true, []],
  ['popups over the match lists only', { 1106: 0 }, goal(1), false, []],
  ['a red card', { 1102: [], 1105: [1, 0] }, goal(1, { eventType: 8202 }), true, ['shao_zi']],
  ['a basketball result', { 2102: [0, 1], 1101: 0 }, goal(1, { eventType: 8101 }), true, ['qiu_chang']],
  ['a football match of the same number', { 2101: 0 }, goal(7, { eventType: 8101 }), false, []],
  ['an event without settings', { 1101: 0, 1102: [] }, goal(1, { eventType: 8203 }), true, []],
  ['another sport', {}, goal(1, { eventType: 8301 }), false, []],
  ['a scope with anything in it', {}, goal(1, { scope: [1, 'a', {}] }), true, []],
  ['no data', {}, { eventType: 8201, data: null }, false, []],
  ['a text for a number', {}, goal(1, { holdTime: '5' }), false, []],
] as const)('%s', (_, changes, event, shows, expected) => {
  for (const [type, value] of Object.entries(changes)) settings().change(Number(type), value);
  overlay.receive(event);
  expect([!!overlay.card, signals]).toEqual([shows, expected]);
});

test.each([
  ['a page without alerts', () => open('/login')],
  ['the launch page', () => void pages.show('/', { load, alerts: false })],
  ['a phone on its side', () => (display.isLandscape = () => true)],
  ['a sheet that wants silence', () => void pages.popup('sheet', () => null, { alerts: false })],
])('%s lets no alert show', (_, begin) => {
  begin();
  settings().change(1102, [0, 1]);
  overlay.receive(goal(1));
  expect([overlay.card, signals]).toEqual([null, []]);
});

test('no goal is lost while the user looks after channels', () => {
  void showChannelSheet(null);
  overlay.receive(goal(1));
  expect(shown()).toBe(1);
});

test('a card makes way for a sheet that wants silence', () => {
  const following = new AbortController();
  // Nobody tells when the phone is turned back.
  display.isLandscape = () => true;
  overlay.follow(following.signal);
  display.isLandscape = () => false;
  overlay.receive(goal(1));
  void pages.popup('sheet', () => null, { alerts: false });
  expect(overlay.card?.phase).toBe('leaving');
  following.abort();
});

test('events take turns, and each is judged when its turn comes', () => {
  for (const id of [1, 2, 3, 7]) overlay.receive(goal(id, id === 1 ? { holdTime: 3 } : {}));
  overlay.receive('nonsense');
  vi.advanceTimersByTime(2999);
  expect([shown(), overlay.card?.phase]).toEqual([1, 'open']);
  vi.advanceTimersByTime(1);
  expect(overlay.card?.phase).toBe('leaving');
  vi.advanceTimersByTime(300);
  expect(shown()).toBe(2);

  settings().change(1101, 0);
  vi.advanceTimersByTime(5300);
  expect(shown()).toBe(7);
  vi.advanceTimersByTime(5300);
  expect(overlay.card).toBeNull();
});

test('who comes back to the app hears only of goals from then on', () => {
  overlay.follow(new AbortController().signal);
  for (const id of [1, 2]) overlay.receive(goal(id));
  comeBack();
  overlay.receive(goal(3));
  vi.advanceTimersByTime(1000);
  overlay.receive(goal(4));
  expect(shown()).toBe(4);
});

test('a card that is swiped away takes its times with it', () => {
  overlay.receive(goal(1));
  overlay.receive(goal(2));
  vi.advanceTimersByTime(4000);
  overlay.card!.dismiss({ swiped: true });
  overlay.card!.dismiss();
  expect(overlay.card!.phase).toBe('swiped');
  vi.advanceTimersByTime(300);
  expect(shown()).toBe(2);
  vi.advanceTimersByTime(4999);
  expect(overlay.card!.phase).toBe('open');
});

test('a tap opens the match, unless a match is open or the event names none', () => {
  overlay.receive({ eventType: 8201, data: {} });
  overlay.card!.openMatch();
  expect([pages.current, overlay.card!.phase]).toEqual(['/soccer/config', 'open']);
  vi.advanceTimersByTime(5300);

  overlay.receive(goal(5));
  overlay.receive(goal(6));
  overlay.card!.openMatch();
  expect([pages.current, pages.top?.args, overlay.card!.phase]).toEqual(['/soccer/detail', 5, 'leaving']);
  vi.advanceTimersByTime(300);
  overlay.card!.openMatch();
  expect([pages.top?.args, shown(), overlay.card!.phase]).toEqual([5, 6, 'open']);
});

test('offers the scope until it has been chosen', () => {
  overlay.receive(goal(1, { eventType: 8101 }));
  overlay.receive(goal(2));
  overlay.card!.chooseScope(0);
  expect([settings().lqConfig.tipScope, settings().zqConfig.tipScope]).toEqual([0, 1]);
  expect(overlay.card!.showsScope).toBe(true);
  vi.advanceTimersByTime(5300);
  expect(overlay.card!.showsScope).toBe(false);
});
