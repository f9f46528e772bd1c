/*
 * Looks for matches by sport, day, filter and star, as a reader would. The tests read the selected
 * tab from `aria-selected` and the lists from their texts. Days hang on the app's clock, which
 * starts on the evening of 2026-03-05 and is moved by hand.
 */
import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

/**
 * A plain string matches a part of the name, so '03/06' also finds '今天 03/06 周五'.
 */
const tab = ({ page }: App, name: string) => page.getByRole('tab', { name });
const isSelected = (app: App, name: string) => expect(tab(app, name)).toHaveAttribute('aria-selected', 'true');

test('a reader finds a match in either sport, on any day', async ({ app }) => {
  await app.open();
  await app.enter();
  await app.sees('热门', '进行中', '今天 03/05 周四');
  await app.tap('赛果');
  await isSelected(app, '今天 03/05');
  await app.tap('赛程');
  await app.sees('03/08');
  await app.tap('选择日期');
  await app.sees('比赛日期', '3月6日 周五');
  await app.tap('3月6日 周五');
  await app.tap('确定');
  await app.seesNot('比赛日期');
  await isSelected(app, '03/06');

  await app.tap(tab(app, '篮球'));
  await app.sees(/^分差/);
  await app.tap('赛果');
  await app.sees('完场');
  await app.swipe('right');
  await isSelected(app, '03/04');
  await app.sees('完场');

  await app.tap(tab(app, '足球'));
  await app.sees('03/08');
  // This passes midnight: today becomes 03/06, and the last day ahead moves from 03/08 to 03/09.
  await app.advance('4h');
  await app.advance('10s');
  await app.sees('03/09');
  await isSelected(app, '今天 03/06');
  await app.tap('赛果');
  await app.sees('03/01');
  await isSelected(app, '今天 03/06');
});

test('a filter tells what it hides, lasts and goes', async ({ app }) => {
  await app.open();
  await app.enter();
  await app.sees('关闭广告', '今天 03/05 周四');
  await app.swipe('up');
  await app.seesNot('关闭广告');
  await app.tap('筛选');
  await app.sees('赛事筛选', '热门赛事', '隐藏0场');
  await app.tap('一级');
  // The first digit can't be 0, so this asks for at least one hidden match, where the default hid
  // none.
  await app.sees(/^隐藏[1-9]\d*场$/);
  await app.tap('确定');
  // Other matches start with the first.
  await app.sees('快速筛选：一级', /^筛选后，合计隐藏\d+场比赛$/, '关闭广告');

  // The filter page may be there before the lists.
  await app.trouble('/resource/app-do/list', { always: true, delay: 1000 });
  await app.restart();
  await app.enter();
  // When it is that slow, the app may open on its usual tab.
  await app.tap('赛事');
  await app.tap('筛选');
  await app.sees('热门赛事');
  // Leaving the filter page without 确定 has to keep the filter as it was.
  await app.back();
  await app.sees('快速筛选：一级');
  await app.tap('进行中');
  await app.sees('快速筛选：一级');
  await app.tap('快速筛选：一级');
  await app.tap('竞足');
  await app.sees('快速筛选：竞足');
  await app.tap('恢复默认');
  await app.sees('快速筛选：全部');
  await app.seesNot(/^筛选后/);
  // The default has replaced the choice but not wiped it out: 一级 can still be brought back.
  await app.tap('全部');
  await app.sees('快速筛选：一级');
});

test('the second of two quick taps on the quick filter opens no match, which lies below it on wide phones', async ({
  app,
}) => {
  await app.open({ width: 412 });
  await app.enter();
  const filter = app.page.getByRole('button', { name: '快速筛选：全部' });
  const { x, y, width, height } = (await filter.boundingBox())!;
  // Taps a point and not the button, so the second tap hits whatever lies there by then. A tap on
  // the locator would look for the button again.
  const tap = () => app.page.touchscreen.tap(x + width - 5, y + height / 2);
  // On a busy machine the second would come late if it waited for the first.
  await Promise.all([tap(), tap()]);
  await app.tap('竞足');
  await app.sees('快速筛选：竞足');
});

test('followed matches wait for the login and for a first star', async ({ app }) => {
  await app.open({ isLoggedIn: true });
  await app.enter();
  await app.tap(tab(app, '篮球'));
  await app.sees(/^分差/);
  await app.tap('关注');
  await app.sees('暂无关注的比赛');
  // The empty list leads back to one with matches, where the first star can be set.
  await app.tap('去关注');
  await app.sees(/^分差/);
  await app.tap('关注比赛');
  await app.tap('关注');
  await app.sees(/^分差/);
  await app.seesNot('暂无关注的比赛');
});
