/*
 * Walks through the pages of football and basketball teams: their matches by year, their ranks and
 * players, and following them. The clock of the phone is set where a test names dates, so that the
 * same matches lie ahead or behind on each run. The tests for following use `trouble` to delay,
 * lose or refuse answers, and check that the button tells what is true. The last test lets a match
 * end while its page is open and expects new figures on the pages below.
 */
import { expect } from '@playwright/test';
import { test } from './driver.ts';

test('a football team: from a match to its page, through its years and back', async ({ app }) => {
  // Half an hour before the match at 18:00 that the page of the team must show below.
  await app.takePhone({ clock: '2026-03-07T17:30', width: 360 });
  await app.openMatch({ leagueName: '星海超', homeName: '马尔尼亚' });
  // The plans beside it begin with both teams.
  await app.tap(app.page.getByRole('button', { name: /^马尔尼亚(?!vs)/ }));
  await app.sees('近期状态', '2026年03月', '03-07 18:00', 'vs');

  // Another year stands at its top, the present one at its month, also when a match was open meanwhile.
  await app.tap('2026');
  await app.tap('2025');
  await app.tap('确定');
  // A past year opens at January, so this heading also proves that the list has changed.
  await app.sees('2025年01月', '胜');
  await app.tap('星海杯');
  await app.seesNot('2025年01月');
  await app.tap('全部');
  // By now the button bears the year that was chosen last, so it is found by 2025 and no longer by
  // 2026.
  await app.tap('2025');
  await app.tap('2026');
  await app.tap('确定');
  await app.sees('2026年03月');
  // March alone wouldn't prove the place: a list that stood at its top would show January.
  await app.seesNot('2026年01月');
  await app.tap('03-14 18:30');
  await app.sees('赛况');
  await app.back();
  // The match of the 14th must be in sight again, so the list has kept its place under the open
  // match.
  await app.sees('2026年03月', '03-14 18:30');

  await app.tap('资料');
  await app.sees('基本资料', '成立时间', /可容纳\d+人/, '球队荣誉', '球队简介');
  await app.tap('阵容');
  await app.sees('守门员', '身价(英镑)', /^\d+万$/);
});

test('who follows a team sees it everywhere, and ends that without a question', async ({ app }) => {
  await app.takePhone({ width: 412, isLoggedIn: true });
  await app.follow('/my/toFocusTeam');
  await app.sees('驼铃超');
  await app.tap('星海超');
  await app.tap(app.page.getByRole('button', { name: '关注', exact: true }).first());
  await app.sees('关注成功', '星海超(1)');
  await app.tap(app.page.locator('[data-scroller] button').filter({ visible: true }).first());
  await app.sees('近期状态', '已关注');

  // A plain refusal: the team is still followed, so the button must go back to 已关注 after the
  // message.
  await app.trouble('/user/usr-team-focus-do/teamFocusUpdate', { code: 500 });
  await app.tap('已关注');
  await app.sees('取消关注失败', '已关注');
  // The reply gets lost, but the list of teams tells.
  await app.trouble('/user/usr-team-focus-do/teamFocusUpdate', { status: 502 });
  await app.tap('已关注');
  await app.sees('取消关注成功', '关注');
  await app.back();
  await app.sees('驼铃超');
  // The count in brackets belongs to the followed teams of that league. With the last one gone it
  // must vanish.
  await app.seesNot('星海超(1)');
});

test('a tap on 关注 never ends what the user has long followed', async ({ app }) => {
  await app.takePhone({ hasPast: true, isLoggedIn: true });
  // For a minute the page can't learn that the team is already followed, so it offers 关注. A tap on
  // it must not be taken for a switch to the other state.
  await app.trouble('/user/usr-team-focus-do/myTeamFocusList', { delay: 60_000 });
  await app.follow('/basket/teamDetail', '200501');
  await app.tap('关注');
  await app.sees('已关注');
  // The new start drops what the page had assumed, so 已关注 now shows what was really kept.
  await app.restart();
  await app.follow('/basket/teamDetail', '200501');
  await app.sees('已关注');
});

test('a basketball team can be followed though nobody knows which ones are', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  // The list of followed teams never arrives in this test. Following and ending it must work from
  // the taps alone.
  await app.trouble('/user/usr-team-focus-do/myTeamFocusList', { code: 500, text: '系统繁忙', always: true });
  await app.follow('/basket/teamDetail', '200501');
  await app.tap('关注');
  await app.sees('关注成功', '已关注');
  await app.tap('已关注');
  await app.sees('取消关注成功', '关注');
});

test('a basketball team: its ranks, its players, and how it goes back to its matches', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  // Refuses the first view of the team, which brings up the button 重新加载 for the next step.
  await app.trouble('/basketball/app-basketball-team-channel-do/view', { code: 500 });
  await app.follow('/basket/teamDetail', '200605');
  await app.tap('重新加载');
  await app.tap('统计');
  await app.sees('球队排名', /^\d+\/\d+$/, '投篮命中率');
  await app.tap('客场');
  await app.tap('阵容');
  await app.sees('球员数据', /^\d+号 组织后卫$/);
  await app.tap('25/26');
  await app.tap('24/25');
  await app.tap('确定');
  await app.sees('季后赛');
  await app.tap('关注');
  await app.sees('关注成功', '已关注', '2026年03月');

  // A nation plays in several leagues, and has no page of statistics.
  await app.follow('/basket/teamDetail', '201405');
  await app.tap('阵容');
  await app.tap('男篮挑战赛');
  // The dot stands for the one character that names the group.
  await app.sees(/^小组赛.组$/);
  await expect(app.page.getByRole('tab', { name: '统计' })).toHaveCount(0);

  await app.follow('/soccer/teamDetail', '999999');
  await app.sees('球队不存在');
  await app.seesNot('关注', '赛程');
});

test('who comes back from a match that is over finds it in the figures of the team and of its league', async ({
  app,
}) => {
  // The match begins at 21:30. The six hours added below lead from 17:45 to 23:45, when it is
  // over.
  await app.takePhone({ clock: '2026-03-08T17:45', height: 1600 });
  await app.openLeague({ sportsId: 2, leagueName: '白帆职篮' }, 3);
  // The pattern skips the rank in front of the name, since the match may change it.
  const average = app.page.getByRole('button', { name: /^\d+ 星渡雪豹/ });
  // Kept as text, because the new average isn't known here, only that it must differ.
  const before = (await average.textContent())!;
  await app.tap(average);
  await app.tap('统计');
  const record = app.page.getByText('总胜负');
  // Wins stand before losses. The match adds a win, so 25/35 becomes 26/35 below.
  await expect(record).toHaveText(/^25\/35/);
  await app.tap('赛程');
  await app.tap('03-08 21:30');
  await app.sees(/^\[主/);
  await app.advance('6h');
  await app.back();
  await app.tap('统计');
  await expect(record).toHaveText(/^26\/35/);
  await app.back();
  // Retries until the row has changed, which gives the league time to load its figures again after
  // the return.
  await expect(average).not.toHaveText(before);
});
