import { expect } from '@playwright/test';
import { test } from './driver.ts';

const forSale = { isCanPay: 1, activityId: null, sportsId: 1 };

test('a reader buys a plan, whose text and picks then open, and follows its matches', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.openPlan({ ...forSale, activityId: 2 });
  await app.sees('以下文字为付费内容', '支付后可查看全部内容', /该方案享受粉丝不中退款/);
  await app.seesNot('荐', '首', '举报观点');

  await app.tap('支付阅读');
  await app.sees('专家已设置粉丝不中退款');
  await app.trouble('/user/app-user-focus/bind', { code: 500 });
  await app.tap('关注并支付');
  await app.sees('关注失败', '专家已设置粉丝不中退款');
  await app.tap('关注并支付');
  await app.tap('确认支付');
  await app.sees('解锁成功', /^[荐首]$/, '举报观点', '已关注');
  await app.seesNot('支付后可查看全部内容', '支付阅读');

  await app.back();
  await app.tap('赛事');
  await app.tap(app.page.getByRole('tab', { name: '关注' }));
  await app.sees('VS');
});

test('a tap on the pay button goes on after the login, unless the plan was bought before', async ({ app }) => {
  await app.takePhone();
  await app.openPlan(forSale);
  await app.tap('支付阅读');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');
  await app.tap('确认支付');
  await app.sees('解锁成功');
  await app.seesNot('解锁成功');

  await app.expireLogins();
  await app.trouble('/user/usr-do/login', { code: 500 });
  await app.pull();
  await app.sees('短信登录');
  await app.back();
  await app.sees('支付后可查看全部内容');
  await app.tap('支付阅读');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.sees('举报观点');
  await app.seesNot('确认支付');
});

test('with too few coins a plan is paid in money, and a closed sheet buys nothing', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.openPlan({ ...forSale, priceReal: '88.00' });
  // A double tap opens one sheet.
  await app.page.getByRole('button', { name: '支付阅读' }).dblclick();
  await app.sees('88.00 球币');
  await app.tap('关闭');
  await app.sees('购买失败');
  await app.seesNot('确认支付', '购买失败');
  await app.sees('支付后可查看全部内容');
  await app.tap('支付阅读');
  await app.tap('确认支付');
  await app.sees('解锁成功', '举报观点');

  await app.openPlan({ ...forSale, priceReal: '28.00' });
  await app.tap('支付阅读');
  await app.sees('支付宝支付', /需充值16\.00/);
  await app.tap('确认支付');
  await app.tap('确认付款');
  await app.sees('支付成功', '举报观点');
});

test('members open one plan a day without coins', async ({ app }) => {
  await app.takePhone({ isLoggedIn: true });
  await app.openPlan({ ...forSale, activityId: 3 });
  await app.tap('会员免费看');
  await app.tap('立即开通');
  await app.tap('确认支付');
  await app.sees('开通成功');
  await app.seesNot('开通成功');
  await app.back();
  await app.tap('会员免费看');
  await app.sees('会员每天可解锁1篇方案，确认解锁该方案吗？');
  await app.tap('确定');
  await app.sees('举报观点');

  // Whoever taps before the profile has come is no less a member.
  await app.trouble('/user/usr-do/userInfo', { delay: 2000, always: true });
  await app.openPlan({ ...forSale, activityId: 3, sportsId: 2 });
  await app.tap('会员免费看');
  await app.tap('确定');
  await app.sees('会员每天可免费解锁1篇方案，今日解锁已达上限。');
  await app.tap('确定');
  await app.sees('支付后可查看全部内容');
});

test('a member who confirms after the kick-off hears of that, and not of a limit', async ({ app }) => {
  await app.takePhone({ hasPast: true, isLoggedIn: true });
  await app.openPlan({ ...forSale, activityId: 3, footerContent: null });
  const [hours, minutes] = (await app.page.getByRole('timer').innerText()).match(/\d+/g)!.map(Number);
  await app.tap('会员免费看');
  await app.sees('会员每天可解锁1篇方案，确认解锁该方案吗？');
  await app.advance(`${hours! * 60 + minutes! + 1}m`);
  await app.tap('确定');
  await app.sees('方案所含比赛已开始，当前不可付费阅读！');
});

test('a plan leads to the other plans of its expert, who shows in the bar meanwhile', async ({ app }) => {
  await app.takePhone({ isLoggedIn: true });
  await app.openPlan({ isCanRead: 1, pushPlan: 2 });
  const title = app.top.getByRole('heading', { level: 2 }).first();
  const inBar = app.top.getByRole('heading', { level: 1 }).getByRole('button', { name: '关注' });
  const first = await title.innerText();
  await expect(inBar).toBeHidden();

  await app.swipe('up');
  await expect(inBar).toBeVisible();
  await app.tap(inBar.locator('..').getByRole('button').first());
  await app.sees('粉丝');
  await app.back();
  const others = app.top.getByRole('heading', { name: /^该专家的其他方案/ }).locator('..');
  // A double tap opens it once.
  await others.getByRole('button').first().dblclick();
  await expect(title).not.toHaveText(first);
  await app.back();
  await expect(title).toHaveText(first);
});

test('a plan that doesn’t exist says so, and not that the network is to blame', async ({ app }) => {
  await app.takePhone();
  await app.follow('/expert/viewpoint', '123');
  await app.sees('方案不存在');
  await app.seesNot('重新加载');
});

test('the sale ends with the kick-off, also on an open page', async ({ app }) => {
  await app.takePhone();
  await app.openPlan({ ...forSale, footerContent: null });
  const clock = await app.page.getByRole('timer').innerText();
  const [hours, minutes] = clock.match(/\d+/g)!.map(Number);
  await app.advance(`${hours! * 60 + minutes! + 1}m`);
  await expect(app.page.getByRole('timer')).toHaveText(/00:?00:?00/);
  await app.advance('3s');
  await expect(app.page.getByRole('button', { name: '支付阅读' })).toHaveCSS('color', 'rgb(204, 204, 204)');
  await app.tap('支付阅读');
  await app.sees('方案所含比赛已开始，当前不可付费阅读！');
});

test('who leaves a good plan by the back key is asked once to follow its expert', async ({ app }) => {
  await app.takePhone();
  await app.openPlan({ planStatus: 0, isCanRead: 1 });
  await app.back();
  await app.sees('如果您认为专家的方案写的还不错可以关注一下哟！');
  await app.back();
  await app.seesNot('以后再说');
  await app.sees('友情提示');
  await app.back();
  await app.seesNot('友情提示');
});

test('who leaves a plan and follows its expert hears when that fails', async ({ app }) => {
  await app.takePhone({ isLoggedIn: true });
  await app.openPlan({ planStatus: 0, isCanRead: 1 });
  await app.back();
  await app.trouble('/user/app-user-focus/bind', { code: 500 });
  await app.tap('关注');
  await app.sees('关注失败');
  await app.seesNot('友情提示');
});

test('plan forms are listed by streak, return and stage, and tell how they ended', async ({ app }) => {
  // On this evening some are at their first stage, others at their second.
  await app.takePhone({ width: 360, clock: '2026-03-12T20:30:00' });
  await app.follow('/expert/planForm');
  await app.sees('全部阶段', /连红$/, '最高连红', '近期回报', /期 阶段一$/);
  await app.swipe('up');
  await app.tap('全部阶段');
  await app.tap('阶段二');
  await app.tap('确定');
  await app.sees(/期 阶段二$/);
  await app.seesNot(/期 阶段一$/);
  await app.pull();
  await app.sees('全部阶段', /期 阶段一$/);

  await app.tap(app.page.getByRole('tab', { name: '已购' }));
  await app.sees('登录后才能关注比赛');
  await app.logIn();
  await app.sees('暂无数据');

  await app.openIssue({ state: 2, stages: 2 });
  await app.sees('计划详情', /^本期综合回报率 \d+%$/, '命中', '阶段一', '黑', '阶段二', '红');
  await app.openIssue({ state: 3, stages: 5 });
  await app.sees('本期未命中', '阶段一');
});

test('whom the user follows and what they buy stands in lists that were open before', async ({ app }) => {
  await app.takePhone({ width: 360, clock: '2026-03-05T11:00:00', isLoggedIn: true });
  await app.follow('/expert/planForm');
  const show = (name: string) => app.tap(app.page.getByRole('tab', { name }));
  for (const tab of ['已购', '关注']) {
    await show(tab);
    await app.sees('暂无数据');
  }
  await show('连红');
  await app.tap(app.page.getByRole('button', { name: /可购/ }).first());
  await app.sees('计划单战绩');
  await app.tap('关注');
  await app.sees('关注成功');
  await app.tap(app.page.getByRole('button', { name: /解锁$/ }));
  await app.tap('确认支付');
  // It costs more than a newcomer has.
  await app.tap('确认付款');
  await app.sees('支付成功');
  await app.back();
  // The first reply gets lost.
  await app.trouble('/plan/app-plan-list/index', { code: 500 });
  for (const tab of ['已购', '关注']) {
    await show(tab);
    await app.sees(/期 阶段/);
  }
});
