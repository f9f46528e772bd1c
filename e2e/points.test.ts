import type { App } from './driver/App.ts';
import { test } from './driver.ts';

/** Taps the button of a task. */
const tapTask = (app: App, name: string, button: string) =>
  app.tap(app.page.getByRole('heading', { name, exact: true }).locator('../..').getByRole('button', { name: button }));

async function claim(app: App, name: string, balance: string) {
  await tapTask(app, name, '领取');
  await app.sees('领取成功', balance);
  await app.seesNot('领取成功');
}

test('a user earns points for what they have done, and saves coins with them', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.trouble('/activity/app-point/info', { code: 500 });
  await app.follow('/home/task');
  await app.tap('重新加载');
  await app.sees('连续签到0天', '做任务赚积分');
  await claim(app, '每日签到', '10');
  await app.sees('连续签到1天', '已完成');

  await tapTask(app, '参与预测King', '去完成');
  await app.tap('选择本场预测结果');
  await app.tap(app.page.getByRole('button', { name: /^2球/ }));
  await app.tap('确定');
  await app.sees('双方进球之和：2球');
  await app.tap('确定');
  await app.sees('我的预测');
  await app.back();
  await app.sees('查看我的预测');
  await app.back();
  await claim(app, '参与预测King', '30');
  await tapTask(app, '关注专家', '去完成');
  await app.tap('关注');
  await app.sees('关注成功');
  await app.seesNot('关注成功');
  await app.back();
  await claim(app, '关注专家', '40');

  await app.tap(app.page.getByRole('button', { name: /^积分兑换/ }));
  await app.tap('立即兑换');
  await app.tap('确定');
  await app.sees('兑换成功');
  await app.seesNot('兑换成功', '立即兑换');
  await app.tap('获取更多');
  await app.tap('我的积分');
  await app.sees('积分明细', '兑换2球币通用券', '-40积分', '+20积分');
  await app.follow('/home/vip');
  await app.tap('立即开通');
  await app.sees('36.00 球币', '-2.00球币');
});

test('an exchange without a reply is not paid twice, also when the app starts anew', async ({ app }) => {
  await app.takePhone({ hasPast: true, isLoggedIn: true });
  await app.follow('/home/task/market');
  await app.sees('立即兑换');
  // Its reply gets lost, and so does all that would tell of it afterwards.
  const lost = { status: 502 };
  app.expectError(/502/);
  await app.trouble('/activity/app-point/goods/exchange', lost);
  await app.trouble('/activity/app-point/info', lost);
  for (const trouble of [{}, lost, lost]) await app.trouble('/activity/app-point/detail/list', trouble);
  const exchange = async () => {
    await app.tap('立即兑换');
    await app.tap('确定');
  };
  await exchange();
  await app.sees('网络异常，暂时无法确认是否兑换成功');

  await app.follow('/home/task/market');
  await exchange();
  await app.sees('上次兑换已确认，兑换成功');
  await app.seesNot('上次兑换已确认，兑换成功');
  await exchange();
  await app.sees('兑换成功');
});
