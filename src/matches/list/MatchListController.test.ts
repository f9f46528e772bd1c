import { autorun, when } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { User } from '../../account/User';
import { container } from '../../core/Container';
import { today } from '../../core/today';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { openLists, startMatches } from '../matches.fixture';

const all = '/match/app-fb-do/matchAll';
const evening = new Date(2026, 2, 30, 20);

let backend: ReturnType<typeof startMatches>;
let lists: ReturnType<typeof openLists>;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: evening });
  today.refresh();
  backend = startMatches();
  lists = openLists();
});

const passTo = (time: Date) => {
  vi.setSystemTime(time);
  today.refresh();
};

test('a late, refused or unreadable reply changes nothing', async () => {
  const list = lists.zq.find('all').list;
  backend.trouble.next(all, { delay: 50, edit: matches => matches.slice(0, 1) });
  const late = list.matches.reload();
  await list.matches.reload();
  const rows = list.allList!;
  await late;
  backend.trouble.next(all, { code: 500 });
  await list.matches.reload();
  backend.trouble.next(all, { body: '{' });
  await list.matches.reload();
  expect(rows.length).toBeGreaterThan(100);
  expect(list.allList).toBe(rows);
});

test('a long list shows its first rows before the others have been read, and they stay in their place', async () => {
  const { list } = lists.zq.find('all');
  const loading = list.matches.reload();
  await when(() => list.showList.length > 0);
  const first = list.showList;
  expect([list.allList, list.hideCount]).toEqual([null, 0]);
  await loading;
  expect(list.showList.length).toBeGreaterThan(first.length);
  expect(first.every((row, i) => list.showList[i] === row)).toBe(true);
});

test.each([
  ['zq', 'yiji'],
  ['lq', 'jingcai'],
] as const)('rows that a filter may yet move wait for the whole list: %s, %s', async (sport, quick) => {
  const { list, filter } = lists[sport].find('all');
  const few = { edit: (rows: object[]) => rows.map((row, i) => ({ ...row, leagueId: i % 5 ? 999 : 1001 })) };
  backend.trouble.always(all, few);
  await vi.waitUntil(() => list.tab.sport.leagues());
  filter.onSelectMatchType(quick);
  const counts = new Set<number>();
  const stop = autorun(() => counts.add(list.showList.length));
  await list.matches.reload();
  stop();
  expect([...counts]).toEqual([0, list.showList.length]);
  expect(list.showList.length).toBeGreaterThan(0);
});

test('leagues that come with a reload obey the filter', async () => {
  await vi.waitUntil(() => container.find('LeagueCacheService').zqLeagues);
  const list = lists.zq.find('all').list;
  const { filter } = list;
  backend.trouble.always(all, { edit: matches => matches.map((match: object) => ({ ...match, leagueId: 1001 })) });
  await list.matches.reload();
  filter.onSelectMatchType('yiji');
  expect(list.hideCount).toBe(0);

  filter.closeBar();
  backend.trouble.always(all, { row: { leagueId: 999 } });
  await list.matches.reload();
  expect(list.showList.some(match => match.leagueId === 999)).toBe(false);
  expect([list.hideCount > 0, filter.barClosed]).toEqual([true, false]);
  expect(list.hideCount + list.showList.length).toBe(list.allList!.length);
});

test('a filter page that is left without "确定" counts from the next load on', async () => {
  const list = lists.lq.find('all').list;
  await list.matches.reload();
  const count = list.showList.length;
  list.filter.onSelectOneLevel();
  expect(list.filter.hideMatchCount).toBeGreaterThan(0);
  expect([list.showList.length, list.filter.quickFilter]).toEqual([count, 'all']);
  await list.matches.reload();
  expect([list.hideCount, list.filter.quickFilter]).toEqual([list.filter.hideMatchCount, 'yiji']);
});

test.each([
  ['schedule', '3/30 3/31 4/1 4/2 4/3 4/4 4/5', 0, '3/31 4/1 4/2 4/3 4/4 4/5 4/6', 0],
  ['end', '3/24 3/25 3/26 3/27 3/28 3/29 3/30', 6, '3/25 3/26 3/27 3/28 3/29 3/30 3/31', 5],
] as const)('the days of %s follow the calendar, and the chosen one stays', (kind, dates, index, later, laterIndex) => {
  const days = lists.zq.find(kind).days!;
  const told = () => [days.dates.map(date => `${date.getMonth() + 1}/${date.getDate()}`).join(' '), days.index];
  lists.zq.changeTab(lists.zq.tabs.findIndex(tab => tab.kind === kind));
  expect(told()).toEqual([dates, index]);
  passTo(new Date(2026, 2, 31, 0, 1));
  expect(told()).toEqual([later, laterIndex]);

  const date = days.dates[3]!;
  passTo(new Date(2026, 3, 1, 0, 1));
  days.choose(date);
  expect([days.index, days.date]).toEqual([2, date]);
});

test('who has chosen no day finds the results of today, also when the app has been open since yesterday', () => {
  const { zq } = lists;
  const { days } = zq.find('end');
  const results = zq.tabs.indexOf(zq.find('end'));
  for (const day of [31, 32]) {
    passTo(new Date(2026, 2, day, 0, 1));
    zq.changeTab(results);
    expect(days!.index).toBe(6);
    passTo(new Date(2026, 2, day + 1, 0, 1));
    expect(days!.index).toBe(5);
    zq.changeMatchTab();
  }
});

test('another day has its own matches under the same quick filter, without the leagues hidden by hand', async () => {
  const tab = lists.lq.find('end');
  const { list } = tab;
  await list.matches.reload();
  list.filter.onSelectMatchType('yiji');
  list.filter.onTapLeague(list.filter.getLeague(0).find(league => league.selected)!);
  list.filter.onConfirm();
  tab.days!.choose(tab.days!.dates[4]!);
  const other = tab.list;
  await other.matches.reload();
  expect(new Set(other.allList!.map(match => match.matchTime!.slice(0, 10)))).toEqual(new Set(['2026-03-28']));
  expect(other.filter.quickFilter).toBe('yiji');
  expect(other.filter.getLeague(0).filter(league => league.selected)).toHaveLength(2);
});

test('followed matches come with the login, follow the star and go with the user', async () => {
  const list = lists.lq.find('focus').list;
  const ids = () => list.allList?.map(match => match.id);
  await list.matches.reload();
  expect(ids()).toEqual([]);

  const followed = '/basketball/app-bb-do/matchFocus';
  const [match, other] = backend.world.basketball.current(Date.now());
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  await list.matches.renew();
  expect(ids()).toEqual([]);
  await User.follow(match!.fixture.id, User.basketballFocuses);
  await vi.waitUntil(() => ids()?.length);
  expect(ids()).toEqual([match!.fixture.id]);

  // A list that was asked for before the next star knows nothing of it.
  backend.trouble.next(followed, { delay: 50 });
  await User.unFollow(match!.fixture.id, User.basketballFocuses);
  await User.follow(other!.fixture.id, User.basketballFocuses);
  await vi.waitUntil(() => ids()?.includes(other!.fixture.id));
  expect(ids()).toEqual([other!.fixture.id]);

  backend.trouble.always(followed, { code: 500 });
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000002'));
  expect(ids()).toBeUndefined();
  await list.matches.renew();
  expect(ids()).toBeUndefined();
  backend.trouble.clear();
  await list.matches.renew();
  expect(ids()).toEqual([]);
});

test('stars that got lost at the start come with the next list', async () => {
  const { accounts, basketball } = backend.world;
  const { id } = basketball.current(Date.now()).at(-1)!.fixture;
  // Somebody whom no other test knows.
  const [auth] = ['13800000001', '13800000002', '13800000003'].map(phone => accounts.logIn(phone)).reverse();
  LocalStore.loginAuth = new LoginAuth(auth!);
  accounts.find(auth!.token)!.followed.set(2, [id]);
  for (let i = 0; i < 2; i++) backend.trouble.next('/user/usr-do/matchFocusList', { status: 502 });
  await User.fetchUserInfo();
  expect(User.isFollow(id, User.basketballFocuses)).toBe(false);
  await lists.lq.find('focus').list.matches.reload();
  await vi.waitUntil(() => User.isFollow(id, User.basketballFocuses));
});
