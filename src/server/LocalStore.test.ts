import { beforeEach, expect, test, vi } from 'vitest';
import { ErrorInfoEntity } from '../app/errorLog/ErrorInfoEntity';
import { LeagueItemEntity } from '../match/LeagueItemEntity';
import { ZqConfig } from '../match/settings/ZqConfig';
import { LocalStore } from './LocalStore';
import { LoginAuth } from './LoginAuth';

/** The storage of a browser: its items are its own keys. */
const storage = () =>
  Object.create(
    {
      getItem(this: Record<string, string>, key: string) {
        return this[key] ?? null;
      },
      setItem(this: Record<string, string>, key: string, value: string) {
        this[key] = value;
      },
      removeItem(this: Record<string, string>, key: string) {
        delete this[key];
      },
    },
    {},
  );

const start = async (stored = storage()) => {
  vi.stubGlobal('localStorage', stored);
  await LocalStore.initSp();
  return stored;
};

beforeEach(() => void start());

test('a login lasts until it is cleared', async () => {
  const stored = await start();
  expect(LocalStore.loginAuth).toBeNull();
  LocalStore.loginAuth = new LoginAuth({ userId: '7', token: 'secret', type: 1 });
  await start(stored);
  expect(LocalStore.loginAuth).toMatchObject({ userId: '7', token: 'secret', type: 1, first: null });

  LocalStore.loginAuth = null;
  expect(stored['morvane.loginAuth']).toBe('"null"');
  expect(LocalStore.loginAuth).toBeNull();
});

test.each(['{', '"{"', '5', 'null', '"[]"', '{"a":1}', '"{\\"userId\\":5}"'])(
  'a stored value %s that nobody can read counts as absent',
  async value => {
    const stored = storage();
    for (const key of ['loginAuth', 'soccerConfig', 'matchZqAds', 'searchHistory', 'expertContact', 'configTime']) {
      stored[`morvane.${key}`] = value;
    }
    await start(stored);
    expect([LocalStore.loginAuth, LocalStore.soccerConfig, LocalStore.searchHistory]).toEqual([null, null, null]);
    expect(LocalStore.matchZqAds).toEqual(['', '', '', '', '']);
  },
);

test('a store that does not open or is full costs nothing but its memory', async () => {
  const full = storage();
  Object.getPrototypeOf(full).setItem = () => {
    throw new Error('full');
  };
  await start(full);
  LocalStore.agreePrivacy = true;
  expect(LocalStore.agreePrivacy).toBe(true);

  vi.stubGlobal('localStorage', undefined);
  await LocalStore.initSp();
  LocalStore.agreePrivacy = true;
  expect(LocalStore.agreePrivacy).toBe(true);
});

test('keeps the settings and the closed ads', async () => {
  const stored = await start();
  LocalStore.soccerConfig = new ZqConfig(new Map([[1207, '']]));
  LocalStore.setMatchZqAds(1, '2026-03-05T10:00:00.000');
  LocalStore.setFloatAds({ '/home': 'a' });
  LocalStore.setFloatAds({ '/match': 'b' });
  LocalStore.showErrorToast = true;

  await start(stored);
  expect(LocalStore.soccerConfig?.oddsTypes).toEqual([]);
  expect(LocalStore.matchZqAds).toEqual(['', '2026-03-05T10:00:00.000', '', '', '']);
  expect(LocalStore.floatAds).toEqual({ '/home': 'a', '/match': 'b' });
  expect(LocalStore.showErrorToast).toBe(false);
});

test('lists drop their oldest entries and never repeat one', () => {
  for (let id = 0; id < 103; id++) LocalStore.setMatchClick('方案', String(id));
  LocalStore.setMatchClick('方案', '50');
  expect(LocalStore.getMatchClick('方案')).toHaveLength(101);
  expect(LocalStore.getMatchClick('方案')?.[0]).toBe('2');

  for (let id = 0; id < 10; id++) LocalStore.setMatchRecent(new LeagueItemEntity({ id }), 1);
  LocalStore.setMatchRecent(new LeagueItemEntity({ id: 5 }), 1);
  expect(LocalStore.getMatchRecent(1).map(league => league.id)).toEqual([9, 8, 7, 6, 5, 4, 3, 2, 1]);
  expect(LocalStore.getMatchRecent(2)).toEqual([]);

  for (let i = 0; i < 101; i++) LocalStore.setErrorInfo(new ErrorInfoEntity({ exception: `error ${i}` }));
  expect(LocalStore.errorInfo).toHaveLength(100);
  expect(String(LocalStore.errorInfo[0])).toBe('路径：null\n异常：error 1\n堆栈：null\n时间：null');
});
