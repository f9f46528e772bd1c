import { expect, test } from 'vitest';
import { pages } from '../core/pages';
import { PushService } from './PushService';

const page = { load: async () => ({ default: () => null }) };
pages.routes = { '/webview': page, '/soccer/detail': page };

const service = new PushService();

test.each([
  [{ path: 'https://a.b/c' }, '/webview', { url: 'https://a.b/c' }, {}],
  [{ path: '/webview', arguments: 'https://a.b' }, '/webview', { url: 'https://a.b' }, {}],
  [{ path: '/soccer/detail', arguments: '123' }, '/soccer/detail', 123, {}],
  [{ path: '/soccer/detail', arguments: '12a' }, '/soccer/detail', '12a', {}],
  [{ path: '/soccer/detail', arguments: '', params: '{"index":"1"}' }, '/soccer/detail', '', { index: '1' }],
  [{ path: '/soccer/detail' }, '/soccer/detail', undefined, {}],
])('%j opens its page', (payload, name, args, params) => {
  service.handleNotification(payload);
  expect(pages.top).toMatchObject({ name, args, params });
});

test.each([
  {},
  { path: 5 },
  { path: 'HTTPS://a.b' },
  { path: '/no/such', arguments: '1' },
  { path: '/soccer/detail', arguments: 123 },
  { path: '/soccer/detail', arguments: '1', params: '{"index":1}' },
  { path: '/soccer/detail', arguments: '1', params: 'index' },
])('%j opens nothing', payload => {
  service.handleNotification(payload);
  expect(pages.top).toBeUndefined();
});

test('opens the page on top once more', () => {
  const payload = { path: '/soccer/detail', arguments: '1' };
  service.handleNotification(payload);
  service.handleNotification(payload);
  expect(pages.openPages).toHaveLength(2);
});
