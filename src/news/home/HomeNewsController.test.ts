import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { classChoiceOf } from '../../../backend/news/classAnswers';
import { loads } from '../../core/Load';
import { Page } from '../../core/Page';
import { pages } from '../../core/pages';
import { resourceList } from '../../resources/resourceList';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { HomeNewsController } from './HomeNewsController';

let backend: ReturnType<typeof answerInProcess>;
let home: HomeNewsController;

const evening = new Date(2026, 2, 5, 20, 30);

beforeEach(async () => {
  // Late at night there may be no match that everybody talks about.
  vi.useFakeTimers({ toFake: ['Date'], now: evening });
  backend = answerInProcess();
  loads.user = () => LocalStore.loginAuth?.userId;
  home = new Page('page', '/home').own(new HomeNewsController());
  await home.classes.look();
  return () => {
    loads.user = () => null;
  };
});

test('the place on show stays when the classes change, and the first class takes over when it is gone', async () => {
  expect(home.current?.id).toBe('toutiao');
  home.toIndex('nothing');
  expect(home.current?.id).toBe('toutiao');
  home.toIndex('huodong');
  expect(home.index).toBe(home.classes.value!.length - 1);

  // Guests have all classes, this user only some.
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  await home.classes.look();
  expect(home.current?.id).toBe('toutiao');
  home.show(2);
  const me = backend.world.accounts.find(LocalStore.loginAuth.token!)!;
  classChoiceOf(me).keys = ['shequ', 'zuqiu'];
  await home.classes.reload();
  expect([home.index, home.current?.id]).toEqual([2, 'shequ']);
});

test('a channel that was tapped shows at once, and where it stands in the end, unless the user has gone on', async () => {
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  const me = backend.world.accounts.find(LocalStore.loginAuth.token!)!;
  const change = async (...channels: string[]) => {
    classChoiceOf(me).keys = channels;
    await home.classes.reload();
  };
  await change('zuqiu', 'shequ');
  await home.showClass('shequ', async () => {
    expect(home.current?.id).toBe('shequ');
    await change('shequ', 'zuqiu');
  });
  expect(home.current?.id).toBe('shequ');
  await home.showClass('zhanbao', () => change('zuqiu', 'zhanbao'));
  expect(home.current?.id).toBe('zhanbao');
  await home.showClass('shequ', async () => {
    home.show(1);
    await change('zuqiu', 'shequ');
  });
  expect(home.index).toBe(1);

  // Whoever reads an article by then finds the list that it came from.
  pages.routes = { '/article': { load: async () => ({ default: () => null }) } };
  await home.showClass('zhanbao', async () => {
    void pages.open('/article');
    await change('zuqiu', 'zhanbao');
  });
  expect(home.index).toBe(1);
});

test('classes that fail to load anew stay', async () => {
  backend.trouble.next('/resource/app-do/classList', { code: 500 });
  expect([await home.classes.reload(), home.current?.id]).toEqual([false, 'toutiao']);
});

test('the news come with what stands above them, but do not wait long for it', async () => {
  const feed = home.feed('zuqiu');
  await feed.news.look();
  expect([feed.hotMatches.phase, feed.hotAuthorIndex]).toEqual(['ready', 1]);

  backend.trouble.next('/match/app-fb-do/hotList', { silent: true });
  const slow = home.feed('toutiao');
  vi.useFakeTimers({ now: evening });
  const loaded = slow.news.look();
  await vi.advanceTimersByTimeAsync(600);
  expect([await loaded, slow.hotMatches.phase, slow.has('hotMatch'), slow.hotAuthorIndex]).toEqual([
    true,
    'loading',
    true,
    2,
  ]);
});

test('a channel that was first opened offline gets all of its blocks with its news', async () => {
  backend.trouble.next('/resource/app-do/list', { status: 502 });
  const feed = home.feed('toutiao');
  void resourceList('toutiao').restart();
  await feed.news.look();
  expect([feed.news.phase, feed.has('hotMatch'), feed.has('hotExpert')]).toEqual(['failed', false, false]);

  backend.trouble.next('/match/app-fb-do/hotList', { delay: 1500 });
  vi.useFakeTimers({ now: evening });
  const loaded = feed.news.look();
  await vi.advanceTimersByTimeAsync(600);
  // The room of the matches, which come late, is held.
  expect([await loaded, feed.has('hotMatch'), feed.hotAuthors.phase]).toEqual([true, true, 'ready']);
  await vi.advanceTimersByTimeAsync(1500);
  expect([feed.hotMatches.phase, feed.has('hotMatch')]).toEqual(['ready', true]);
});

test('the news come anew, though what configures their channel is old and refused', async () => {
  const { news } = home.feed('toutiao');
  await news.look();
  resourceList('toutiao').outdate();
  backend.trouble.always('/resource/app-do/list', { code: 500 });
  expect(await news.reload()).toBe(true);
});

test('notices that come late wait for the next refresh instead of pushing the news down', async () => {
  backend.trouble.next('/resource/app-do/list', { delay: 2000 });
  const feed = home.feed('toutiao');
  vi.useFakeTimers({ now: evening });
  void resourceList('app_announce').restart();
  const loaded = feed.news.look();
  await vi.advanceTimersByTimeAsync(600);
  expect([await loaded, feed.notices.isShown]).toEqual([true, false]);
  await vi.advanceTimersByTimeAsync(2000);
  expect(feed.notices.isShown).toBe(false);
  await feed.news.reload();
  expect(feed.notices.isShown).toBe(true);
});
