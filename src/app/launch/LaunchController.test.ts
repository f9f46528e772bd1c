import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { preferences } from '../../platform/preferences';
import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { initService } from '../initService';
import { consent } from './consent';
import { LaunchController } from './LaunchController';

const lists = '/resource/app-do/list';
const payload = { path: '/soccer/detail', arguments: '1' };

let backend: ReturnType<typeof answerInProcess>;
let opened: unknown[];

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('navigator', { onLine: true });
  backend = answerInProcess();
  preferences.open(null);
  consent.agreePrivacy = true;
  AppConfig.current = new AppConfig();
  initService();
  opened = [];
});

function launch() {
  const refuse = async () => false;
  const open = (page: string, args: unknown) => opened.push([page, args]);
  return new Page('page', '/').own(
    new LaunchController({ askConsent: refuse, askConsentAgain: refuse, startServices: refuse, load: refuse, open }),
  );
}

test('a notification that is opened during the wait still finds its way', async () => {
  backend.trouble.always(lists, { delay: 1000 });
  const controller = launch();
  await vi.advanceTimersByTimeAsync(300);
  controller.doJump();
  controller.openPush(payload);
  await vi.advanceTimersByTimeAsync(1000);
  expect([opened, FeatureSwitches.expert]).toEqual([[['shell', payload]], true]);
});

test('a slow server is waited for two seconds before the shell fixes its tabs, and opens once', async () => {
  backend.trouble.always(lists, { silent: true });
  const controller = launch();
  await vi.advanceTimersByTimeAsync(3000);
  controller.doJump();
  controller.doJump();
  await vi.advanceTimersByTimeAsync(1900);
  expect(opened).toEqual([]);
  await vi.advanceTimersByTimeAsync(100);
  expect(opened).toEqual([['shell', null]]);
});

test('who does not consent gets the simple mode, and nothing is asked of the server', async () => {
  consent.agreePrivacy = false;
  const edit = vi.fn();
  backend.trouble.always(lists, { edit });
  launch();
  await vi.advanceTimersByTimeAsync(5000);
  expect(opened).toEqual([['simpleMode', null]]);
  expect(edit).not.toHaveBeenCalled();
});
