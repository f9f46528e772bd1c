import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { onOffer } from '../../../backend/resources/offers';
import { container } from '../../core/Container';
import { pages } from '../../core/pages';
import { overlay } from '../../core/ToastUtils';
import { MatchSettingsService } from '../../matches/settings/MatchSettingsService';
import { installer } from '../../platform/installer';
import { newestVersion } from '../../resources/newestVersion';
import { AppUpdateUtils } from './AppUpdateUtils';
import { updates } from './updates';

const version = '/resource/app-do/version';

let backend: ReturnType<typeof answerInProcess>;
let done: string[];

beforeEach(() => {
  backend = answerInProcess();
  onOffer(backend.world).add('update');
  container.put('MatchSettingsService', () => new MatchSettingsService());
  done = [];
  Object.assign(installer, {
    available: true,
    download: async ({ notify }: { notify: boolean }) =>
      done.push(notify ? 'download' : 'silent download') && 'new.apk',
    install: async (path: string) => done.push(`install ${path}`),
    remove: async (path: string) => done.push(`remove ${path}`),
  });
  connect('wifi');
});

const connect = (type: string) => vi.stubGlobal('navigator', { onLine: true, connection: { type } });

function store(apkVersion: string) {
  updates.apkPath = 'old.apk';
  updates.apkVersion = apkVersion;
}

test.each([
  ['wifi', null, null, ['silent download'], 'new.apk'],
  ['wifi', true, null, ['silent download'], 'new.apk'],
  ['wifi', false, null, [], ''],
  ['cellular', true, null, [], ''],
  ['wifi', null, '9.0.0', [], 'old.apk'],
  ['wifi', null, '8.0.0', ['remove old.apk', 'silent download'], 'new.apk'],
  ['wifi', false, __VERSION__, ['remove old.apk'], ''],
])('over %s, with automatic downloads %s and a package of %s: %j', async (type, automatic, stored, steps, path) => {
  connect(type);
  if (automatic !== null) updates.autoDownload = automatic;
  if (stored) store(stored);
  void AppUpdateUtils.getInfo();
  await vi.waitFor(() => expect(pages.top?.kind).toBe('sheet'));
  expect([done, updates.apkPath ?? '']).toEqual([steps, path]);

  await AppUpdateUtils.checkUpdate();
  expect(pages.openPages).toHaveLength(1);
});

test('an offer waits until a popup has closed', async () => {
  store('9.0.0');
  void pages.popup('dialog', () => null);
  void AppUpdateUtils.getInfo();
  await vi.waitFor(() => expect(newestVersion.phase).toBe('ready'));
  expect(pages.openPages).toHaveLength(1);
  pages.pop();
  await vi.waitFor(() => expect(pages.top?.kind).toBe('sheet'));
});

test.each([{ needUpdate: 0 }, { needUpdate: 2, force: 1 }, { apkUrl: 'http://a.b/c.apk' }, { apkUrl: null }])(
  'nothing happens unseen with %j',
  async change => {
    backend.trouble.next(version, { edit: info => ({ ...info, ...change }) });
    await AppUpdateUtils.getInfo();
    expect([done, pages.top]).toEqual([[], undefined]);
  },
);

test('a failed installation says so and lets the user download again', async () => {
  store('9.0.0');
  void AppUpdateUtils.getInfo();
  await vi.waitFor(() => expect(pages.top).toBeDefined());
  installer.install = async () => {
    throw new Error('wrong signature');
  };
  expect(await AppUpdateUtils.update()).toBe(false);
  expect([overlay.item?.text, updates.apkPath]).toEqual(['安装失败，请重新下载', null]);
  expect(await AppUpdateUtils.update()).toBe(true);
  expect(done).toEqual(['remove old.apk', 'download']);
});

test('who asks for the new version hears that it is on its way, and when that fails', async () => {
  let fail = () => {};
  installer.download = () => new Promise((_, reject) => (fail = () => reject(new Error('no space'))));
  await AppUpdateUtils.checkUpdate({ isAsked: true });
  expect(overlay.item?.text).toBe('正在下载新版本');
  fail();
  await vi.waitFor(() => expect(overlay.item?.text).toBe('下载失败，请稍后再试'));
});
