import { expect, test, vi } from 'vitest';

const lists = '/resource/app-do/list';
/** They hold the same for everybody. */
const commonLists = [
  '/basketball/app-basketball-match-do/leagues',
  '/data/app-do/leagues',
  '/odds/app-odds-do/oddsCompany',
];
const payload = { path: '/soccer/detail', arguments: '1' };

/** Launches the app in a new process. */
async function launch({ consents = true, trouble = {} } = {}) {
  const phone = new EventTarget();
  vi.stubGlobal('addEventListener', phone.addEventListener.bind(phone));
  vi.stubGlobal('document', Object.assign(phone, { visibilityState: 'visible' }));
  vi.stubGlobal('navigator', { onLine: true, userAgent: '', platform: 'phone' });
  vi.stubGlobal('WebSocket', EventTarget);
  vi.resetModules();
  const { answerInProcess } = await import('../../../backend/inProcess');
  const { http } = await import('../../platform/http');
  const { oneTapLogin } = await import('../../platform/oneTapLogin');
  const { Page } = await import('../../core/Page');
  const { FeatureSwitches } = await import('../../resources/FeatureSwitches');
  const { LocalStore } = await import('../../server/LocalStore');
  const { startServices } = await import('../startServices');
  const { consent } = await import('./consent');
  const { LaunchController } = await import('./LaunchController');
  vi.useFakeTimers();
  // Its page would load in the background, and might come when the test is over.
  vi.spyOn(oneTapLogin, 'prepare').mockResolvedValue();

  const backend = answerInProcess();
  backend.trouble.always(lists, trouble);
  const calls = vi.spyOn(http, 'post').mock.calls;
  const answers = vi.spyOn(backend.trouble, 'take').mock.calls;
  const asked = () => answers.map(([path]) => path);
  /** What the app has told with its calls. */
  const told = () => new Set(calls.flatMap(([{ headers }]) => Object.keys(headers).filter(name => headers[name])));
  LocalStore.appUuid = 'installed';
  consent.agreePrivacy = consents;
  const opened: unknown[] = [];
  const refuse = async () => false;
  const fetchFirstTab = vi.fn();
  const controller = new Page('page', '/').own(
    new LaunchController({
      askConsent: refuse,
      askConsentAgain: refuse,
      startServices: async () => startServices(),
      load: refuse,
      fetchFirstTab,
      open: (page, args) => opened.push([page, args]),
    }),
  );
  return { controller, opened, fetchFirstTab, asked, told, phone, consent, FeatureSwitches, troubles: backend.trouble };
}

test('a notification that is opened during the wait still finds its way', async () => {
  const { controller, opened, FeatureSwitches } = await launch({ trouble: { delay: 1000 } });
  await vi.advanceTimersByTimeAsync(300);
  controller.doJump();
  controller.openPush(payload);
  await vi.advanceTimersByTimeAsync(1000);
  expect([opened, FeatureSwitches.expert]).toEqual([[['shell', payload]], true]);
});

test('a slow server is waited for two seconds before the shell fixes its tabs, and opens once', async () => {
  const { controller, opened } = await launch({ trouble: { silent: true } });
  await vi.advanceTimersByTimeAsync(2600);
  controller.doJump();
  controller.doJump();
  await vi.advanceTimersByTimeAsync(1900);
  expect(opened).toEqual([]);
  await vi.advanceTimersByTimeAsync(100);
  expect(opened).toEqual([['shell', null]]);
});

test('the first tab is fetched before the ad ends, though its picture never comes', async () => {
  const { opened, fetchFirstTab } = await launch();
  const { resourceList } = await import('../../resources/resourceList');
  expect(await resourceList('app_launch').look()).toBe(true);
  await vi.waitFor(() => expect(fetchFirstTab).toHaveBeenCalled());
  expect(opened).toEqual([]);
});

test('a reply that gets lost costs no tab', async () => {
  const { controller, opened, FeatureSwitches, troubles } = await launch({ trouble: { status: 502 } });
  await vi.advanceTimersByTimeAsync(300);
  controller.doJump();
  await vi.advanceTimersByTimeAsync(50);
  troubles.clear();
  await vi.advanceTimersByTimeAsync(1000);
  expect([opened, FeatureSwitches.expert]).toEqual([[['shell', null]], true]);
});

test('who does not consent gets the simple mode; the server is asked for common lists alone and told nothing of the phone', async () => {
  const { opened, asked, told, phone, consent } = await launch({ consents: false });
  const comeBack = async () => {
    for (const event of ['visibilitychange', 'online']) phone.dispatchEvent(new Event(event));
    await vi.advanceTimersByTimeAsync(5000);
  };
  await vi.advanceTimersByTimeAsync(5000);
  await comeBack();
  expect(opened).toEqual([['simpleMode', null]]);
  expect(asked().sort()).toEqual(commonLists);
  expect(told()).toEqual(new Set(['Content-Type', 'appid', 'network']));

  // They are asked as soon as they may be.
  consent.agreePrivacy = true;
  await comeBack();
  expect(asked()).toContain(lists);
});
