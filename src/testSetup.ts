import { runInAction } from 'mobx';
import { afterAll, afterEach, beforeEach, vi } from 'vitest';
import { container, type Place, type Registry } from './core/Container';
import { pages } from './core/pages';
import { overlay } from './core/ToastUtils';
import { oddsCompany } from './matches/settings/config';
import { http } from './platform/http';
import { preferences } from './platform/preferences';
import { settings } from './platform/settings';
import { RequestCipher } from './server/RequestCipher';

const registered: [name: keyof Registry, tag: string | undefined][] = [];
const put = container.put.bind(container);
container.put = (name, create, place: Place = {}) => {
  registered.push([name, place.tag]);
  return put(name, create, place);
};
const changeable = [settings, http, oddsCompany, RequestCipher].map(state => ({ state, before: { ...state } }));

/** These give up after a second. They wait as long as `expect.poll`, of which the config tells. */
const patience = 60_000;
const { waitFor, waitUntil } = vi;
vi.waitFor = (callback, options = patience) => waitFor(callback, options);
vi.waitUntil = (callback, options = patience) => waitUntil(callback, options);

/**
 * What the app and the back end have logged. Only a test that fails shows it: the last lines may come when the test runner
 * has stopped listening, which would fail the whole run.
 */
const lines: unknown[][] = [];
console.debug = (...words) => void lines.push(words);

beforeEach(({ onTestFailed }) => {
  lines.length = 0;
  onTestFailed(() => {
    for (const words of lines) console.info(...words);
  });
});

/** No test finds anything of the one before it: no page, controller, stored value, setting or stopped clock. */
afterEach(() => {
  while (pages.top) pages.pop();
  runInAction(() => (pages.pages = []));
  for (const place of registered.splice(0)) container.remove(...place);
  preferences.open(null);
  overlay.item = null;
  for (const { state, before } of changeable) Object.assign(state, before);
  vi.useRealTimers();
});

/** Files share a process, but no modules: whatever one has left in them is gone. */
afterAll(() => {
  Object.assign(vi, { waitFor, waitUntil });
  vi.resetModules();
});
