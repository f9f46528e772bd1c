import { beforeEach, expect, test, vi } from 'vitest';

/** Starts the app on a phone that answers so to the question for what it has kept. Gives what it is told to keep. */
async function start(answer: object | null) {
  const told: unknown[] = [];
  const port = {
    onmessage: (_: object) => {},
    postMessage(text: string) {
      const { id, name, with: wish } = JSON.parse(text);
      if (name === 'keep') told.push(wish);
      else if (answer) port.onmessage({ data: JSON.stringify({ id, ...answer }) });
    },
  };
  vi.stubGlobal('navigator', { userAgent: 'Chrome MorvanePhone' });
  vi.stubGlobal('fetch', async () => {});
  vi.stubGlobal('removeEventListener', () => {});
  vi.stubGlobal('addEventListener', (_: string, listen: (event: object) => void) =>
    queueMicrotask(() => listen({ data: 'phone', ports: [port] })),
  );
  const { deviceStorage } = await import('./deviceStorage');
  const { preferences } = await import('./preferences');
  const storage = deviceStorage();
  await vi.advanceTimersByTimeAsync(10_000);
  preferences.open(await storage);
  return { preferences, told };
}

beforeEach(() => {
  vi.resetModules();
  vi.useFakeTimers();
});

test('a phone gives back what it has kept, and hears of each change', async () => {
  const { preferences, told } = await start({ value: { 'morvane.login': '"Token"', 'morvane.ids': '["7"]' } });
  expect([preferences.get('login'), preferences.get('ids')]).toEqual(['Token', ['7']]);
  preferences.set('ids', ['7', '8']);
  preferences.set('login', null);
  await vi.waitFor(() => expect(told).toEqual([{ name: 'morvane.ids', text: '["7","8"]' }, { name: 'morvane.login' }]));
});

test.each([{ error: 'IOException' }, null])('what a phone does not tell (%o) is not written over', async answer => {
  const { preferences, told } = await start(answer);
  preferences.set('ids', ['8']);
  await vi.advanceTimersByTimeAsync(0);
  expect(preferences.get('ids')).toEqual(['8']);
  expect(told).toEqual([]);
});
