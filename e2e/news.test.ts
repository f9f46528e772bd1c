/*
 * Reads the start page 首页 as newcomers and users do: its channels, live rooms, articles and what
 * happens when loading fails. Tests that need a failure from the beginning call `takePhone`, set
 * the failure and then start the app. Several go into a page, change something there and check on
 * return that the page below shows it.
 */
import { expect } from '@playwright/test';
import { test } from './driver.ts';

test('a newcomer reads the news of the day, by channels and collections', async ({ app }) => {
  await app.open({ startsOn: '首页' });
  await app.enter();
  await app.sees('头条', '发帖子', '置顶', /VS|战报|前瞻/);
  await app.tap('集锦');
  await app.sees(/集锦：/);
  await app.back();
  await app.swipe('left', '发帖子');
  await app.sees('足球直播', '直播中');
  await app.tap('篮球直播');
  await app.sees(/ VS /);
  const rooms = app.page.getByRole('listitem').filter({ hasText: / VS / });
  const live = rooms.filter({ hasText: '直播中' }).first();
  // `live` is looked up anew at each use and no longer fits this room once the match is over. The
  // names of the teams find it again.
  const teams = await live.getByRole('heading').innerText();
  await app.tap(live.getByRole('button'));
  await app.sees('每节比分');
  await app.advance('3h');
  await app.back();
  await expect(rooms.filter({ hasText: teams }).first()).toContainText('已结束');
});

test('users choose their channels, which last', async ({ app }) => {
  await app.open({ startsOn: '首页', isLoggedIn: true });
  await app.enter();
  await app.sees('社区');
  await app.seesNot('国内赛场');
  await app.tap('全部频道');
  await app.sees('我的频道', '其他频道');
  await app.tap('国内赛场');
  // The first tap moves the channel to the user's own, the second opens it, which closes the page
  // of channels.
  await app.tap('国内赛场');
  await app.seesNot('其他频道');
  await app.sees('国内赛场', /战报|前瞻|看点|集锦/);

  await app.tap('全部频道');
  await app.tap('编辑');
  await app.tap('国内赛场');
  await app.tap('关闭');
  await app.sees('您的编辑未完成，是否保存后退出');
  // Saves the removal on the way out. The restart below shows that it was kept.
  await app.tap('是');
  await app.seesNot('其他频道', '国内赛场');
  await app.restart();
  await app.enter();
  await app.sees('社区');
  await app.seesNot('国内赛场');
});

test('a channel that cannot be loaded says so, and a second tap on 首页 refreshes it', async ({ app }) => {
  await app.takePhone({ startsOn: '首页' });
  await app.trouble('/info/app-do/list', { code: 500, always: true });
  await app.start();
  await app.enter();
  await app.sees('加载失败，请检查网络');
  await app.trouble('', {});
  await app.tap('重新加载');
  await app.sees('置顶');
  // This time there is a list already: a failed refresh has to leave it in place and just say so.
  await app.trouble('/info/app-do/list', { code: 500 });
  await app.tap('首页');
  await app.sees('刷新失败，请稍后再试', '置顶');
});

test('an article leads to what it is about, and can be collected and kept for later', async ({ app }) => {
  await app.takePhone({ startsOn: '首页' });
  await app.openNews({ type: 1, hrefList: true, topMatchId: false });
  await app.sees('内容详情', '关注');
  await app.tap('更多');
  await app.tap('浮窗');
  await app.sees('浮窗，1篇文章');
  // The bar below the article has a control of this name, too.
  const collect = app.page.getByRole('dialog').getByRole('button', { name: '收藏', exact: true });
  await app.tap('更多');
  // The server asks for the login.
  await app.tap(collect);
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');
  // The login came in between and the first tap collected nothing, so the menu is opened and the
  // control tapped again.
  await app.tap('更多');
  await app.tap(collect);
  await app.sees('收藏成功');
  await app.tap('更多');
  await app.sees('取消收藏');
  await app.tap('取消');

  await app.swipe('up');
  await app.seesNot('内容详情');
  // The bar still names the publisher when the article has been left while it glides.
  await app.page.getByRole('button', { name: / 对 / }).evaluate((match: HTMLElement) => {
    const article = match.closest('[data-scroller]')!;
    const glide = () => {
      // An element that isn't laid out has a `clientHeight` of 0, so the loop ends once the
      // article is hidden. Without this it would go on with each frame.
      if (!article.clientHeight) return;
      article.scrollTop--;
      requestAnimationFrame(glide);
    };
    glide();
    // Clicked in the same call that starts the glide, so the article is still moving when the
    // match opens.
    match.click();
  });
  await app.sees('赛况');
  await app.back();
  await app.seesNot('赛况', '内容详情');
  await app.back();
  await app.sees('置顶');

  // From there it opens again, but not over itself.
  for (let i = 0; i < 2; i++) {
    await app.tap('浮窗，1篇文章');
    await app.tap(
      app.page
        .getByRole('listitem')
        .filter({ has: app.page.getByRole('button', { name: /^移除/ }) })
        .getByRole('button')
        .first(),
    );
    await app.sees('内容详情');
  }
  // The article was opened twice, yet one step back reaches the start page. A second copy on top
  // of the first would still cover it.
  await app.back();
  await app.sees('置顶');
});

test('pictures that did not load come with the next pull', async ({ app }) => {
  // The browser logs an error for an aborted request, so this has to be announced before the
  // pictures are blocked.
  app.expectError(/ERR_FAILED/);
  await app.takePhone({ startsOn: '首页' });
  await app.page.route('**/pictures/**', route => route.abort());
  await app.start();
  await app.enter();
  await app.sees('置顶');
  const loaded = app.page.locator('img[data-loaded][src*="/pictures/"]');
  await expect(loaded).toHaveCount(0);
  // Unblocking alone loads nothing again; the pull does.
  await app.page.unroute('**/pictures/**');
  await app.pull();
  await expect(loaded.first()).toBeVisible();
});
