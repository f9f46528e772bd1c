import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { settingsOf } from '../../../backend/match/settings';
import { refuse } from '../../../backend/world/Call';
import { container } from '../../core/Container';
import { ToastUtils } from '../../core/ToastUtils';
import { preferences } from '../../platform/preferences';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { MatchSettingsService } from './MatchSettingsService';
import { SettingsApi } from './SettingsApi';

const update = '/user/usr-do/configUpdate';
const configList = '/user/usr-do/configList';
const evening = new Date(2026, 2, 5, 20).getTime();

let backend: ReturnType<typeof answerInProcess>;
let service: MatchSettingsService;

/** Starts the app, anew or with what the last run has stored. */
function start() {
  container.remove('MatchSettingsService');
  service = container.put('MatchSettingsService', () => new MatchSettingsService());
}

/** Leaves the app and starts it again. */
function restart() {
  service.saveConfigToLocal();
  start();
}

const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));
const pass = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);

/** The rows of an owner on the server, as `type: text`. */
const rows = (owner: string) =>
  Object.fromEntries(Array.from(settingsOf(backend.world).get(owner)?.values() ?? [], row => [row.type, row.config]));

/** Changes settings of a user on another device. */
function changeElsewhere(owner: string, texts: Record<number, string>) {
  const stored = settingsOf(backend.world).get(owner) ?? new Map();
  for (const [type, config] of Object.entries(texts)) {
    stored.set(Number(type), { type: Number(type), config, typeName: '', time: Date.now() });
  }
  settingsOf(backend.world).set(owner, stored);
}

/** Does something at the moment when the server has the next call of a path. */
function during(path: string, act: () => void) {
  const answer = backend.answers[path]!;
  backend.answers[path] = (...call) => {
    backend.answers[path] = answer;
    act();
    return answer(...call);
  };
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: evening });
  backend = answerInProcess();
  LocalStore.appUuid = 'phone';
  start();
});

test('a guest keeps the settings on the device, under whose id the server gets them', async () => {
  await service.loadConfig();
  expect(settingsOf(backend.world).size).toBe(0);
  expect(service.zqConfig.oddsCompany).toBe(12);

  service.change(1207, [0, 2]);
  service.change(1102, []);
  service.change(0, 0);
  await vi.waitFor(() => expect(rows('device phone')).toEqual({ 0: '0', 1102: '', 1207: '0,2' }));

  restart();
  expect([service.zqConfig.oddsTypes, service.zqConfig.goalTipModes, service.pushConfig.messagePush]).toEqual([
    [0, 2],
    [],
    0,
  ]);
});

test('the user is told why a change is refused, but not again at each start', async () => {
  backend.trouble.always(update, { code: 500, text: '系统繁忙' });
  const toast = vi.spyOn(ToastUtils, 'show');
  service.change(1205, 0);
  await vi.waitFor(() => expect(toast.mock.calls).toEqual([['系统繁忙']]));
  restart();
  await service.loadConfig();
  expect(toast).toHaveBeenCalledTimes(1);
});

test('a user without settings on the server gets those of the device there', async () => {
  service.change(1205, 0);
  const { userId } = logIn('13800000001');
  await service.loadConfig();
  const all = [service.zqConfig, service.lqConfig, service.pushConfig].flatMap(record => record.toJson());
  await vi.waitFor(() => expect(rows(userId!)).toEqual(Object.fromEntries(all)));
  expect(rows(userId!)).toMatchObject({ 1205: '0', 1208: '12', 2102: '0' });
});

test.each([
  ['their list is', () => null],
  ['its times are', (rows: object[]) => rows.map(row => ({ ...row, time: null }))],
])('no settings are sent over those of the user because %s missing', async (_, edit) => {
  const { userId } = logIn('13800000001');
  changeElsewhere(userId!, { 1205: '0' });
  const uploads = vi.spyOn(SettingsApi, 'setConfigList');
  backend.trouble.next(configList, { edit });
  await service.loadConfig();
  expect(uploads).not.toHaveBeenCalled();
  await service.loadConfig();
  expect(service.get(1205)).toBe(0);
});

test.each([
  ['older', -5, 0],
  ['newer', 5, 1],
])('a tap before the login wins over the same setting only, and only if that is %s', async (_, minutes, expected) => {
  const { userId } = backend.world.accounts.logIn('13800000001');
  service.change(1205, 0);
  restart();
  pass(minutes);
  changeElsewhere(userId!, { 1205: '1', 1206: '0', 2202: '0' });
  logIn('13800000001');
  await service.loadConfig();
  expect([service.get(1205), service.get(1206), service.get(2202)]).toEqual([expected, 0, 0]);
  await vi.waitFor(() => expect(rows(userId!)).toEqual({ 1205: `${expected}`, 1206: '0', 2202: '0' }));
});

test.each([
  ['the user is the first here', null, 0],
  ['the same user comes back', '13800000001', 0],
  ['somebody else was here', '13800000002', 1],
])('a setting that the server lacks, when %s', async (_, last, expected) => {
  if (last) {
    logIn(last);
    await service.loadConfig();
    LocalStore.loginAuth = null;
  }
  service.change(1205, 0);
  const { userId } = logIn('13800000001');
  settingsOf(backend.world).delete(userId!);
  // The list doesn't come, and a change makes the first row.
  backend.trouble.next(configList, { code: 500 });
  await service.loadConfig();
  pass(1);
  service.change(1206, 0);
  await service.loadConfig();
  expect([service.get(1205), service.get(1206)]).toEqual([expected, 0]);
});

test('a change that could not be sent goes with the next one', async () => {
  const uploads = vi.spyOn(SettingsApi, 'setConfigList');
  backend.trouble.next(update, { code: 500 });
  service.change(1205, 0);
  await vi.waitFor(() => expect(uploads.mock.settledResults).toMatchObject([{ type: 'fulfilled' }]));
  expect(rows('device phone')).toEqual({});

  service.change(1206, 1);
  await vi.waitFor(() => expect(rows('device phone')).toEqual({ 1205: '0', 1206: '1' }));
});

test.each([[true], [false]])('a change that could not be sent outlives newer settings; server back: %s', async back => {
  const { userId } = logIn('13800000001');
  backend.trouble.always(update, { code: 500 });
  service.change(1205, 0);
  pass(5);
  changeElsewhere(userId!, { 1202: '0' });
  restart();
  if (back) backend.trouble.clear();
  await service.loadConfig();
  expect([service.get(1205), service.get(1202)]).toEqual([0, 0]);
  expect(rows(userId!)).toEqual(back ? { 1202: '0', 1205: '0' } : { 1202: '0' });
});

test('a change waits until the one before has arrived, so that an older value never comes last', async () => {
  const { setConfigList } = SettingsApi;
  const course: string[] = [];
  vi.spyOn(SettingsApi, 'setConfigList').mockImplementation(async (...upload) => {
    course.push('sent');
    const answer = await setConfigList(...upload);
    course.push('arrived');
    return answer;
  });
  during(update, () => service.change(1205, 1));
  service.change(1205, 0);
  await vi.waitFor(() => expect(rows('device phone')).toEqual({ 1205: '1' }));
  expect(course.slice(0, 3)).toEqual(['sent', 'arrived', 'sent']);
});

test('another account gets its own settings, never those of the last user', async () => {
  logIn('13800000001');
  await service.loadConfig();
  service.change(1205, 0);
  await vi.waitFor(() => expect(rows(LocalStore.loginAuth!.userId!)).toMatchObject({ 1205: '0' }));

  const other = logIn('13800000002').userId!;
  pass(-60);
  changeElsewhere(other, { 1206: '0' });
  pass(60);
  restart();
  await service.loadConfig();
  expect([service.get(1205), service.get(1206)]).toEqual([1, 0]);
  expect(rows(other)).toEqual({ 1206: '0' });

  service.change(1202, 0);
  const newcomer = logIn('13800000003').userId!;
  await service.loadConfig();
  expect([service.get(1206), service.get(1202)]).toEqual([1, 1]);
  await vi.waitFor(() => expect(rows(newcomer)).toMatchObject({ 1206: '1', 1202: '1' }));
});

test('changes of one user never go to the next one, and wait for their own to come back', async () => {
  const first = logIn('13800000001').userId!;
  let second = '';
  during(update, () => {
    second = logIn('13800000002').userId!;
    refuse('稍后再试');
  });
  service.change(1205, 0);
  void service.updateAll();
  await vi.waitFor(() => expect(second).not.toBe(''));
  service.change(1206, 0);
  await vi.waitFor(() => expect([rows(first), rows(second)]).toEqual([{}, { 1206: '0' }]));

  restart();
  logIn('13800000001');
  await service.loadConfig();
  expect(rows(first)).toEqual({ 1205: '0' });
});

test('drops an answer that was asked for another login', async () => {
  const { userId } = logIn('13800000001');
  changeElsewhere(userId!, { 1205: '0' });
  during(configList, () => (LocalStore.loginAuth = null));
  await service.loadConfig();
  expect(service.get(1205)).toBe(1);
});

test('a change made while the settings load is not undone', async () => {
  const { userId } = logIn('13800000001');
  pass(60);
  changeElsewhere(userId!, { 1205: '0', 1206: '0' });
  pass(-60);
  during(configList, () => {
    pass(1);
    service.change(1205, 1);
  });
  await service.loadConfig();
  expect([service.get(1205), service.get(1206)]).toEqual([1, 0]);
});

test.each(['{', '{"1205":"x"}', '{"9999":"x"}'])('a stored record %s gives way to the server', async text => {
  const { userId } = logIn('13800000001');
  changeElsewhere(userId!, { 1205: '0' });
  pass(5);
  service.change(1206, 0);
  service.saveConfigToLocal();
  preferences.set('soccerConfig', text);
  preferences.set('configSync', null);

  start();
  await service.loadConfig();
  expect(service.get(1205)).toBe(0);
  expect(Object.keys(rows(userId!))).toEqual(['1205', '1206']);
});

test('rows that make no sense leave the settings as they are', async () => {
  const { userId } = logIn('13800000001');
  service.zqConfig.cardsShown = 0;
  changeElsewhere(userId!, { 1205: '1', 1206: 'x' });
  await service.loadConfig();
  expect([service.get(1205), service.configTime]).toEqual([0, 0]);
});
