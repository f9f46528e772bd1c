/*
 * Walks through the tab 我的: balance, orders, membership, follows, collection and settings. The
 * tests compare sums and labels before and after a step elsewhere, to see that the tab keeps up.
 * Where the start itself has to go wrong, `takePhone` and `trouble` come before `start`; otherwise
 * `open` does it all at once.
 */
import { test } from './driver.ts';

test('the tab 我的 tells what a user has, and leads to it', async ({ app }) => {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  await app.tap('我的');
  await app.sees(/^球迷/, '100.00', '立即开通');
  await app.tap('充值');
  await app.tap('充值即代表您已同意');
  await app.tap('30球币');
  await app.tap('确认支付');
  await app.tap('确认付款');
  await app.tap('我知道了');
  await app.back();
  // The 100.00 from before and the 30 just bought.
  await app.sees('130.00');

  await app.tap('优惠券');
  await app.sees('暂无可用优惠券');
  await app.back();
  await app.tap('我的订单');
  await app.sees('你还没有订单哦');
  await app.back();
  await app.tap('VIP会员');
  await app.sees('会员中心');
  await app.back();

  await app.tap('设置');
  await app.tap('退出登录');
  await app.tap('确定');
  await app.sees('登录/注册', '0.00', '立即开通');
});

test('a guest on the tab 我的 is asked to log in', async ({ app }) => {
  await app.open();
  await app.enter();
  await app.tap('我的');
  await app.sees('本机号码一键登录');
  // Going back from the login leaves the user a guest, with the tab still usable.
  await app.back();
  await app.sees('登录/注册', '0.00', '立即开通');
  await app.tap('我的订单');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');
  await app.sees('100.00');
});

test('what the server invites to shows also when the start could not load it', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.trouble('/resource/app-do/list', { code: 500, always: true });
  await app.start();
  await app.enter();
  // Takes the place of the failure set before the start, so the same address answers again when
  // the tab opens.
  await app.trouble('/resource/app-do/list', { always: true });
  await app.tap('我的');
  await app.sees('预测King');
});

test('until the profile has come nobody reads a wrong balance, and the own page opens all the same', async ({
  app,
}) => {
  await app.takePhone({ isLoggedIn: true });
  // Refused at once, so that no question from before is still on its way when the server answers again.
  await app.trouble('/user/usr-do/userInfo', { code: 500, always: true, delay: 0 });
  await app.start();
  await app.enter();
  await app.tap('我的');
  // A dash stands for a balance not yet known. A 0.00 would read as a real one, as it does for a
  // guest.
  await app.sees('我的球币', '-');
  await app.seesNot('0.00');
  await app.tap('个人主页');
  await app.sees('粉丝', '编辑资料');
  // Lifted while the own page lies on top, so the return to the tab has to fetch the profile anew.
  await app.trouble('/user/usr-do/userInfo', { always: true });
  await app.back();
  await app.sees('100.00');
});

test('the balance is right after a purchase whose new profile has got lost', async ({ app }) => {
  await app.open({ isLoggedIn: true });
  await app.enter();
  await app.tap('我的');
  await app.tap('VIP会员');
  await app.tap('立即开通');
  await app.sees('确认支付');
  // Set between the question and the payment, so that it hits the profile asked for after the
  // purchase, not an earlier one.
  await app.trouble('/user/usr-do/userInfo', { code: 500 });
  await app.tap('确认支付');
  await app.sees('开通成功');
  await app.sees(/ 到期$/);
  await app.back();
  // 100.00 less the price of 38. The old sum would still stand here if the tab relied on the lost
  // reply.
  await app.sees('62.00', '立即续费');
});

test('whoever is unfollowed keeps their place in the list, and whoever is followed elsewhere comes in', async ({
  app,
}) => {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  await app.tap('我的');
  await app.tap('我的关注');
  await app.sees('暂无关注');
  for (const expert of ['老顾侃球', '小沈侃球']) {
    await app.tap('关注更多用户');
    await app.sees(expert);
    // Many rows may have a button 关注, so it is sought in the row of this expert.
    await app.tap(app.page.locator('[data-row]', { hasText: expert }).getByRole('button', { name: '关注' }));
    await app.sees('关注成功');
    await app.back();
    await app.sees(expert);
  }
  await app.tap('已关注');
  await app.sees('确认不再关注');
  await app.tap('确定');
  // Both labels show together: one of the two is no longer followed, yet still has a row with a
  // button to follow again.
  await app.sees('取消关注成功', '关注', '已关注');
  await app.tap('小沈侃球');
  await app.sees('粉丝');
  await app.back();
  await app.sees('小沈侃球', '关注', '老顾侃球');
});

test('what has been collected is found by its kind, and gone once that is taken back', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.openNews({ type: 1 });
  await app.sees('说点什么~');
  // Which article opens is up to the server, so its title is read here and looked for in the
  // collection later.
  const title = await app.page.getByRole('article').getByRole('heading').first().innerText();
  await app.tap('更多');
  // The bar below the article has a control of this name, too.
  await app.tap(app.page.getByRole('dialog').getByRole('button', { name: '收藏', exact: true }));
  await app.sees('收藏成功');
  await app.back();
  await app.tap('我的');
  await app.tap('我的收藏');
  await app.sees(title, /^收藏于2026\/03\/05 · /);
  await app.tap('帖子');
  await app.sees('暂无收藏');
  await app.tap('文章');
  await app.tap(app.page.getByRole('button', { name: title }));
  await app.sees('关注');
  await app.tap('更多');
  await app.tap('取消收藏');
  await app.sees('取消收藏成功');
  await app.back();
  // The list was left open below the article and has to notice the change on return.
  await app.sees('暂无收藏');
});

test('a new version is pointed out until the settings have been opened', async ({ app }) => {
  await app.open({ width: 360, offers: ['update'], isLoggedIn: true });
  await app.enter();
  await app.tap('我的');
  await app.sees('新');
  // The mark is part of the button's name as long as the settings have not been opened.
  await app.tap('设置 新');
  await app.sees('发现新版本9.0.0');
  await app.back();
  await app.sees('邀请赚球币');
  await app.seesNot('新');
  await app.tap('邀请赚球币');
  await app.sees('怎么邀请');
});
