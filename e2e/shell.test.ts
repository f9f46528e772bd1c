/*
 * Tests what surrounds the pages: notifications, popups and ads, the tabs, the icons and the
 * behaviour on a bad or missing connection. Failures come from two sides: `setOffline` and aborted
 * routes cut off the browser, while `trouble` lets the server refuse, answer otherwise or stay
 * silent. Errors that a test brings about itself are announced with `expectError`. Where a test
 * waits for a request or a response, it starts waiting before the step that causes it, or the
 * event could pass unnoticed. The last test measures the words in a picture through `readPicture`,
 * which runs inside the page.
 */
import { expect } from '@playwright/test';
import { test } from './driver.ts';

const noConnection = /ERR_INTERNET_DISCONNECTED|ERR_NETWORK_CHANGED|Failed to fetch/;

test('a notification leads to its page, whether the app runs, starts or is closed', async ({ app }) => {
  await app.open({ live: true });
  // Built from the address of the running app, so it fits whatever host and port the tests use.
  const terms = new URL('/html/serviceAgreement.html', app.page.url()).href;
  const notification = { title: '系统通知', body: '用户协议已更新', path: '/webview', arguments: terms };

  // The start has to come to the notifications first.
  await expect.poll(() => app.notify(notification)).toBe(1);
  await app.tap('系统通知');
  await app.sees('欢迎使用 Morvane');
  await app.back();
  // Who starts it so soon may find any of the tabs.
  await app.sees('首页', '赛事', '我的');

  // Here the address itself is the `path`, without '/webview' and `arguments`. Both forms must
  // open the same page.
  await app.notify({ ...notification, path: terms });
  await app.tap('系统通知');
  await app.sees('欢迎使用 Morvane');

  // Leaves just `path` and `arguments`. The title and the body belong to the notice on the screen,
  // and the app doesn't need them to find the page.
  const { title, body, ...payload } = notification;
  // The JSON holds quotes, braces and a whole address, which would break the query if they weren't
  // encoded.
  const link = `/?notification=${encodeURIComponent(JSON.stringify(payload))}`;
  // `link` begins with a slash, so `terms` lends it only the origin. Loading the address anew
  // stands for a start from the closed app.
  await app.page.goto(new URL(link, terms).href);
  await app.sees('欢迎使用 Morvane');
  await app.back();
  await app.sees('首页', '赛事', '我的');
});

test('popups and ads show on their page, and again when their time has come', async ({ app }) => {
  const question = '用户协议已更新，现在查看？';
  await app.open({ offers: ['popup', 'picturePopup', 'floatAd'] });
  await app.enter();
  await app.sees(question);
  await app.tap('取消');
  await app.sees('新赛季开幕');
  await app.tap('查看');
  await app.sees('欢迎使用 Morvane');
  // The floating ad belongs to the page below and must not follow the user onto the agreement.
  await app.seesNot('新人礼包');
  await app.back();
  await app.tap('关闭新人礼包');
  await app.seesNot('新人礼包');

  // The return to the page has set off a look for popups, which must find none.
  await app.advance('1s');
  await app.advance('24h');
  // After a day the refused question and the closed ad are due again. Going to the settings and
  // back is the return that makes the app look for them.
  await app.tap('设置');
  await app.back();
  await app.sees(question, '新人礼包');
});

test('a lost connection is told of and made up for, at the start and later', async ({ app }) => {
  app.expectError(noConnection);
  await app.open({ consented: false });
  await app.sees('用户隐私政策概要');
  await app.page.context().setOffline(true);
  await app.tap('同意并继续');
  await app.sees('检测到设备当前未联网，请检查您的网络');
  // Confirming while still offline is a new attempt that fails as well, so the same message has to
  // come back and not leave an empty screen.
  await app.tap('确定');
  await app.sees('检测到设备当前未联网，请检查您的网络');
  await app.page.context().setOffline(false);
  await app.tap('确定');

  await app.sees('跳过');
  // The connection goes while the launch ad still shows, so the first page has to open without it
  // and catch up later.
  await app.page.context().setOffline(true);
  await app.tap('跳过');
  await app.sees('网络已断开，恢复后自动刷新');
  await app.page.context().setOffline(false);
  await app.seesNot('网络已断开，恢复后自动刷新');
  // The second pattern wants a whole text such as [12], which shows that the rows have content and
  // not just their heading.
  await app.sees('进行中', /^\[\d+\]$/);
});

test('icons that a lost connection has kept away come with the next one', async ({ app }) => {
  app.expectError(noConnection);
  // An aborted route is reported as ERR_FAILED, which `noConnection` doesn't cover.
  app.expectError(/ERR_FAILED/);
  await app.takePhone();
  await app.page.route('**/arrow_back.png', route => route.abort());
  await app.follow('/my/contact');
  await app.sees('客服中心');
  // From here on it can't come before the connection does.
  await app.page.context().setOffline(true);
  await app.sees('网络已断开，恢复后自动刷新');
  await app.page.unroute('**/arrow_back.png');
  // The wait begins while the phone is still offline. Begun after the reconnection, it could miss
  // a quick response.
  const arrow = app.page.waitForResponse('**/arrow_back.png');
  await app.page.context().setOffline(false);
  expect((await arrow).ok()).toBe(true);
});

test('icons that have not come yet are blank, and those of the other tabs and lists are there', async ({ app }) => {
  app.expectError(noConnection);
  app.expectError(/ERR_FAILED/);
  await app.takePhone();
  await app.page.route('**/nav_data_unselect.png', route => route.abort());
  const calendar = app.page.waitForResponse('**/calendar.png');
  await app.start();
  await app.enter();
  // Has to arrive while there is still a connection: it belongs to a list that is first opened
  // offline below, so it must have been fetched ahead.
  await calendar;
  const icon = app.page.getByRole('button', { name: '数据' }).locator('img');
  // The picture that failed must be invisible, so that the browser's sign for a broken image
  // doesn't show.
  await expect(icon).toHaveCSS('opacity', '0');

  await app.page.unroute('**/nav_data_unselect.png');
  await app.page.context().setOffline(true);
  await app.tap('赛程');
  // A picture that hasn't loaded or has failed has a natural width of 0, even if its element takes
  // up space.
  const isThere = (picture: HTMLImageElement) => picture.naturalWidth > 0;
  const day = app.page.getByRole('button', { name: '选择日期' }).locator('img').filter({ visible: true });
  await expect.poll(() => day.evaluate(isThere)).toBe(true);
  await app.page.context().setOffline(false);
  // Nobody taps here: the return of the connection alone must bring the missing icon.
  await expect(icon).toHaveCSS('opacity', '1');
});

test('an icon that a bad line has lost comes by itself', async ({ app }) => {
  app.expectError(/ERR_FAILED/);
  await app.takePhone();
  // It is first asked for while the launch ad shows, and then by the bar.
  await app.page.route('**/nav_data_unselect.png', route => route.abort(), { times: 2 });
  await app.start();
  await app.enter();
  const icon = app.page.getByRole('button', { name: '数据' }).locator('img');
  // Two aborted requests keep the icon blank, and the third one passes. The connection never went
  // away, so no reconnection can set off that request.
  await expect(icon).toHaveCSS('opacity', '0');
  await expect(icon).toHaveCSS('opacity', '1');
});

test('a page opens with its way back also without a connection, whose return brings the pictures of the one below', async ({
  app,
}) => {
  app.expectError(noConnection);
  app.expectError(/ERR_FAILED/);
  await app.takePhone({ startsOn: '首页' });
  await app.page.route('**/pictures/**', route => route.abort());
  await app.start();
  // The code of the page must be on the phone before the connection goes, or the tap below would
  // have nothing to open.
  const fetched = app.page.waitForResponse(/VideoNewsPage.*js/);
  await app.enter();
  await fetched;
  // Collects the addresses of failed requests from here on. The pictures of the news are expected
  // among them, the arrow and the empty-list picture are not.
  const lost: string[] = [];
  app.page.on('requestfailed', request => void lost.push(request.url()));
  await app.page.context().setOffline(true);
  await app.tap(app.page.locator('[data-row]').getByRole('button').first());
  await app.sees('重新加载');
  // If one of these two were first asked for when the page opens, its request would fail offline
  // and end up in the list.
  expect(lost.filter(address => /arrow_back|match_no_data/.test(address))).toEqual([]);

  await app.page.unroute('**/pictures/**');
  await app.page.context().setOffline(false);
  await app.back();
  // `data-loaded` tells a picture that has arrived from one whose element merely exists.
  await expect(app.page.locator('img[data-loaded][src*="/pictures/"]').first()).toBeVisible();
});

test('a connection that is lost before the app has arrived only delays it', async ({ app }) => {
  app.expectError(/ERR_FAILED/);
  await app.takePhone();
  // Scripts and styles are lost in separate rounds, since either can hold up the start on its own.
  for (const part of ['**/assets/*.js', '**/assets/*.css']) {
    await app.page.route(part, route => route.abort());
    await app.start();
    await app.sees('Morvane', '正在连接服务器');
    await app.page.unroute(part);
    // There is no second `start`: once the route is free again, the waiting page has to get on by
    // itself.
    await app.enter();
    await app.sees('进行中');
  }
});

test('a server that never answers holds nobody up for long', async ({ app }) => {
  await app.takePhone();
  // Silence is harder than a refusal, because no error arrives that could end the wait. The app
  // has to give up by itself.
  await app.trouble('/resource/app-do/list', { silent: true, always: true });
  await app.start();
  await app.sees('Morvane');
  await app.page.getByText('正在连接服务器').waitFor();
  // Whoever is impatient stays in the app.
  await app.back();
  await app.tap('赛事');
  await app.sees('进行中');
});

test('a server that refuses to tell of its tabs, ads and switches leaves an app that works', async ({ app }) => {
  // Guests may be offered the login with the first change of the tab.
  await app.takePhone({ isLoggedIn: true });
  await app.trouble('/resource/app-do/list', { code: 500, always: true });
  await app.start();
  await app.enter();
  await app.tap('赛事');
  await app.sees('进行中');
  // The tab '热门' is known only from the refused list, so it is missing while the matches
  // themselves are there.
  await app.seesNot('热门');

  // What is still missing comes with the next visit, beside the list on show.
  await app.command('trouble', {});
  await app.tap('我的');
  await app.tap('赛事');
  await app.sees('热门');
  // The late tab joins the others without taking the selection, so the list the user is reading
  // stays.
  await expect(app.page.getByRole('tab', { name: '全部' })).toHaveAttribute('aria-selected', 'true');
});

test('a notification opens the experts even where the server hides their tab', async ({ app }) => {
  await app.takePhone();
  // A content of '0' for the button 'expert' makes the app leave out that tab. The notification
  // must open the page all the same, and the way back must lead to a tab that exists.
  const body = JSON.stringify({ c: 200, d: [{ button: 'expert', content: '0' }] });
  await app.trouble('/resource/app-do/list', { body, always: true });
  await app.follow('/expert');
  await app.sees('足球专家');
  await app.tap('返回');
  await app.sees('数据');
  await app.seesNot(/^方案$/, '足球专家');
});

test('the words of the pictures behind a title stay clear of it, also below a high status bar', async ({ app }) => {
  // The 48 of the status bar returns in `readPicture` as part of `endOfBar`. Change both together.
  await app.takePhone({ width: 360, statusBar: 48 });
  for (const name of ['/help', '/home/vip', '/vip/free', '/king']) {
    await app.follow(name);
    // Exactly two texts are wanted, both clear and neither empty. While the picture is loading
    // `readPicture` returns an empty list, which doesn't match, so the poll tries again.
    const clear = { isClear: true, text: expect.stringMatching(/./) };
    await expect.poll(() => app.page.evaluate(readPicture), { message: name }).toEqual([clear, clear]);
  }
});

/** Runs in the page: the words of the picture behind its bar, and whether nothing lies over them. */
async function readPicture() {
  // Several posters may be in the document. The one meant starts in the top left corner and is as
  // wide as the window.
  const isBehind = (image: Element) => {
    const { left, top, width } = image.getBoundingClientRect();
    return left === 0 && top === 0 && width === innerWidth;
  };
  const picture = [...document.querySelectorAll<HTMLImageElement>('img[src*="/poster/"]')].find(isBehind);
  // An incomplete picture can't be judged yet. The empty list makes the caller ask again.
  if (!picture?.complete) return [];
  const copy = document.createElement('div');
  // Script can't look into an SVG shown by an `img`, so its source is fetched and put into the
  // page, where its texts can be measured.
  copy.innerHTML = await (await fetch(picture.src)).text();
  // Lies where the picture lies. Without `pointer-events: none`, `elementsFromPoint` would also
  // return the copy.
  copy.style.cssText = 'position: fixed; inset: 0 0 auto; pointer-events: none';
  copy.querySelector('svg')!.setAttribute('width', '100%');
  // With the full width set above, a fixed height could give the copy other proportions than the
  // picture and move its words.
  copy.querySelector('svg')!.removeAttribute('height');
  document.body.append(copy);
  // 48 for the status bar and 44 for the title bar make 92. A text that begins at 91 counts as
  // covered.
  const endOfBar = 48 + 44;
  // An element covers the words if it is visible and has a background. The ancestors of the
  // picture are left out, as their background lies behind it.
  const hides = (cover: Element) =>
    !cover.contains(picture) &&
    cover.checkVisibility({ opacityProperty: true }) &&
    getComputedStyle(cover).backgroundColor !== 'rgba(0, 0, 0, 0)';
  const words = Array.from(copy.querySelectorAll('text'), text => {
    const { left, top, bottom } = text.getBoundingClientRect();
    // Looks at a single point, one pixel inside the left end at the lower edge of the text.
    const isClear = top >= endOfBar && !document.elementsFromPoint(left + 1, bottom).some(hides);
    return { isClear, text: text.textContent };
  });
  // Only after the texts have been measured, since a removed element has an empty rectangle. If
  // the copy stayed, each poll would lay another one over the page.
  copy.remove();
  return words;
}
