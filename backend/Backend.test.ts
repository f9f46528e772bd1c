/*
 * Drives a whole Backend in process, mostly through the call helper, which sends an API path with
 * parameters and an optional token and gives back the decoded reply. A refusal comes back as a
 * code in c, while a reply whose HTTP status is not 200 shows up as status. Each test builds its
 * own Backend, so accounts, troubles and subscriptions don't leak between tests. Where time
 * matters, the test passes in now and moves the clock itself.
 */
import { expect, test, vi } from 'vitest';
import { Backend } from './Backend.ts';
import { call } from './call.fixture.ts';

/**
 * Months count from 0, so this is 5 March 2026 at 20:00 local time.
 */
const evening = new Date(2026, 2, 5, 20).getTime();

test('reads a call that was cut inside a character', async () => {
  const backend = new Backend();
  backend.answers['/echo'] = params => params.text('word');
  // Each character takes three bytes in UTF-8, so the word has at least 360, more than one
  // 128-byte block can hold. Shifting by 0, 1 and 2 bytes makes a fixed cut fall inside a
  // character in two of the three rounds, which fails if blocks are decoded before they are
  // joined.
  for (const shift of ['', 'a', 'ab']) {
    const word = shift + '进球'.repeat(60);
    expect(await call(backend, '/echo', { word })).toEqual({ c: 200, d: word });
  }
});

test('refuses what it cannot decrypt or does not know, and says so in the log', async () => {
  const log = vi.fn();
  const backend = new Backend({ log });
  const headers = {};
  // No JSON at all, a cipher text of only three bytes, and an unencrypted call without m: each
  // throws while the envelope is opened.
  for (const body of ['', '{"m":"AAAA"}', '{"d":{},"uri":"/user/usr-do/userInfo"}']) {
    expect(await backend.request({ path: '/h5/app/common', headers, body })).toMatchObject({ status: 400 });
  }
  expect(await call(backend, '/no/such')).toMatchObject({ c: 404, m: expect.any(String) });
  // Every object inherits toString, so a plain lookup in the answers would find a function here.
  expect(await call(backend, 'toString')).toMatchObject({ c: 404 });
  expect(await call(backend, '/match/app-fb-do/matchResult', { id: '2026-3-5' })).toMatchObject({ c: 400 });
  expect(log).toHaveBeenCalledWith(expect.stringContaining('/no/such'));
});

test('keeps settings and followed matches apart by their owner', async () => {
  const backend = new Backend({ now: () => evening });
  const [one, other] = ['13800000001', '13800000002'].map(phone => backend.world.accounts.logIn(phone));
  const update = (userType: number, userId: string, config: string, token?: string) =>
    call(
      backend,
      '/user/usr-do/configUpdate',
      { list: [{ config, type: 1207, typeName: '' }], userId, userType },
      token,
    );

  await update(0, one!.userId, '0,1', one!.token);
  // The second update replaces the first: only '0,2' is expected below.
  await update(0, one!.userId, '0,2', one!.token);
  await update(1, one!.userId, '1');
  expect(await update(0, one!.userId, '1')).toMatchObject({ c: 401 });
  const rows = (token: string) => call(backend, '/user/usr-do/configList', { typeList: [], userId: '' }, token);
  expect((await rows(one!.token)).d).toEqual([
    { id: expect.any(Number), config: '0,2', type: 1207, typeName: '', userId: one!.userId, time: evening },
  ]);
  expect((await rows(other!.token)).d).toEqual([]);

  const ids = (await call(backend, '/match/app-fb-do/matchAll')).d.slice(0, 2).map(({ id }: { id: number }) => id);
  const follow = (addOrDel: number, list: number[]) =>
    call(backend, '/user/usr-do/matchFocusUpdate', { type: 1, userId: '', addOrDel, list }, one!.token);
  await follow(1, ids);
  // 1 adds and 2 removes, so only the second match stays followed.
  expect(await follow(2, ids.slice(0, 1))).toEqual({ c: 200, d: true });
  const followed = await call(backend, '/match/app-fb-do/matchFocus', { id: one!.userId }, one!.token);
  expect(followed.d).toMatchObject([{ id: ids[1] }]);
  expect((await call(backend, '/match/app-fb-do/matchFocus', { id: '' }, other!.token)).d).toEqual([]);
});

test('makes trouble for as many calls as asked for', async () => {
  const backend = new Backend();
  const path = '/match/app-fb-do/matchAll';
  // Troubles queue up per path and each call takes one, so the calls below must come in this
  // order.
  backend.trouble.next(path, { code: 500, text: '稍后再试' });
  backend.trouble.next(path, { row: { status: 7 } });
  backend.trouble.next(path, { edit: rows => rows.length });
  expect(await call(backend, path)).toMatchObject({ c: 500, t: '稍后再试' });
  expect((await call(backend, path)).d[0]).toMatchObject({ status: 7, id: expect.any(Number) });
  expect((await call(backend, path)).d).toBeGreaterThan(100);

  backend.trouble.always(path, { status: 502 });
  expect(await call(backend, path)).toMatchObject({ status: 502 });
  expect(await call(backend, path)).toMatchObject({ status: 502 });
  backend.trouble.clear();
  expect((await call(backend, path)).d[0].status).toEqual(expect.any(String));
});

test('a late reply tells how things stood when it was asked for', async () => {
  let now = Date.now();
  const backend = new Backend({ now: () => now });
  backend.answers['/time'] = (_, call) => call.now;
  backend.trouble.next('/time', { delay: 20 });
  const late = call(backend, '/time');
  const asked = now;
  // Even a call that isn't late waits one microtask before it is answered. This turn lets it read
  // the clock before the clock moves.
  await Promise.resolve();
  now += 1000;
  expect((await call(backend, '/time')).d).toBe(asked + 1000);
  expect((await late).d).toBe(asked);
});

test('sends live events as time passes, but not those of hours that the clock skips', () => {
  let now = evening;
  const backend = new Backend({ now: () => now });
  const messages: unknown[] = [];
  const unsubscribe = backend.events.subscribe(message => messages.push(message));
  for (let i = 0; i < 20; i++) {
    // Steps must stay within a minute, as catchUp looks no further back.
    now += 30_000;
    backend.events.catchUp();
  }
  expect(messages.length).toBeGreaterThan(15);
  expect(messages).toContainEqual({
    eventType: 8201,
    scope: [],
    status: 1,
    timestamp: expect.any(Number),
    holdTime: 5,
    data: expect.objectContaining({ secTag: '进球', matchVtlId: expect.any(Number), topTeamScore: expect.any(String) }),
  });

  // Empties the very array that the listener pushes to.
  messages.length = 0;
  // Of this hour only the last minute is told.
  now += 3_600_000;
  backend.events.catchUp();
  expect(messages.length).toBeLessThan(10);
  unsubscribe();
});
