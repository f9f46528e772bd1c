/*
 * Covers the start of the app: the question for consent, the simple mode for those who refuse, and
 * what is loaded behind the launch ad. `restart` shows what was remembered: a consent is, a
 * refusal isn't.
 */
import { test } from './driver.ts';

test('the first start asks for consent and leads to the matches, the second asks nothing', async ({ app }) => {
  await app.open({ consented: false });
  await app.sees('用户隐私政策概要');
  for (const agreement of ['用户协议', '隐私政策', '第三方SDK共享个人信息清单']) {
    await app.tap(`《${agreement}》`);
    await app.sees(agreement);
    // Each agreement has to cover the question entirely, and one step back has to bring it up
    // again, still unanswered.
    await app.seesNot('用户隐私政策概要');
    await app.back();
    await app.sees('用户隐私政策概要');
  }
  await app.tap('同意并继续');
  // The countdown may have reached any number from 3 to 0 by the time it is seen.
  await app.sees(/^[0-3]s$/);
  await app.sees('赛事', '全部', '进行中', '今天 03/05 周四');

  await app.restart();
  await app.sees('跳过');
  await app.seesNot('用户隐私政策概要');
  await app.enter();
  await app.sees('进行中');
});

test('who refuses twice gets the simple mode and is asked again next time', async ({ app }) => {
  await app.open({ consented: false });
  await app.tap('不同意');
  await app.sees('温馨提示');
  await app.tap('进入简洁模式');
  await app.seesNot('温馨提示');
  await app.sees('资讯', '置顶');
  await app.tap(app.page.getByRole('button', { name: /^置顶/ }).first());
  // Accepts a date such as 3月 or a time such as 12:30, as the age of the news may decide which one
  // shows.
  await app.sees('内容详情', /\d月|\d:\d/);
  await app.seesNot('关注', '更多', '相关资讯');
  await app.back();
  await app.sees('资讯');
  await app.restart();
  await app.sees('用户隐私政策概要');
});

test('the first tab and the icons of all come while the launch ad still shows', async ({ app }) => {
  await app.takePhone();
  // Both waits begin before `start`, since the requests may go out at once.
  const script = app.page.waitForRequest(/MatchTabView/);
  const icon = app.page.waitForRequest(/nav_my_unselect/);
  await app.start();
  await app.sees('跳过');
  // The ad stays for as long as the clock stands still.
  await app.page.clock.pauseAt(await app.page.evaluate(() => Date.now() + 1000));
  // With the clock standing still the ad can't end. If the script or the icon waited for that,
  // these promises would never resolve.
  await Promise.all([script, icon]);
  await app.sees('跳过');
});
