import { expect } from '@playwright/test';
import { test } from './driver.ts';

const hint = '搜索专家、方案、赛事、球队等';

test('a word typed on 首页 finds people, leagues, matches and news, which open their pages', async ({ app }) => {
  await app.open({ width: 360, startsOn: '首页' });
  await app.enter();
  await app.tap(hint);
  const field = app.top.getByRole('textbox', { name: '搜索' });
  await expect(field).toBeFocused();
  await app.sees('热门搜索', / vs /, /\d:\d/);
  await app.page.keyboard.insertText('云岭');
  await app.page.keyboard.press('Enter');
  await app.sees('专家', '联赛', '云岭超');
  // The switch "expert" is on: plans have their own tab alone.
  await expect(app.page.getByRole('heading', { name: '方案' })).toBeHidden();
  await expect(field).not.toBeFocused();

  await app.tap('更多资讯');
  await app.tap(app.page.getByRole('button', { name: /云岭.*阅读/ }).first());
  await app.sees('内容详情');
  await app.back();
  await app.tap('联赛');
  await app.tap('云岭超');
  await app.sees('积分', '赛程');
  await app.back();
  // The results have stayed, and the keyboard stays away.
  await app.sees('云岭甲');
  await app.page.waitForTimeout(500);
  await expect(field).not.toBeFocused();
  await app.tap('专家');
  await app.tap('程门侃球（云岭球迷）');
  await app.sees('粉丝');
  await app.back();
  await app.tap('方案');
  await app.sees(/vs.*：/);
  await app.tap('比赛');
  await app.tap(app.page.getByRole('button', { name: /^\d\d\/\d\d/ }).first());
  await app.sees('指数');
});

test('what has been searched for waits on the phone until the user clears it', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.follow('/search');
  for (const word of ['白帆超', '查无此人']) {
    await app.type('搜索', word);
    await app.tap('搜索');
    await app.sees(word === '白帆超' ? '更多联赛' : '暂无内容，换个关键词吧～');
    await app.tap('清空');
  }
  // It needs no server.
  await app.trouble('/info/app-search/index', { code: 500, always: true });
  await app.follow('/search');
  await app.sees('历史搜索', '重新加载');
  await expect(app.page.getByRole('button', { name: /白帆超|查无此人/ })).toHaveText(['查无此人', '白帆超']);
  await app.tap('白帆超');
  await app.sees('更多联赛');
  await app.tap('返回');
  await app.tap('清除搜索记录');
  await app.sees('要清除所有搜索记录吗？');
  await app.tap('取消');
  await app.tap('清除搜索记录');
  await app.tap('确定');
  await app.seesNot('历史搜索');
  await app.follow('/search');
  await app.sees('重新加载');
  await app.seesNot('白帆超');
});

test('a search that fails says so, and can be tried again', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.follow('/search');
  await app.trouble('/info/app-search/query', { code: 500 });
  await app.type('搜索', '云岭');
  await app.tap('搜索');
  await app.sees('重新加载');
  await app.seesNot('暂无内容，换个关键词吧～');
  await app.tap('重新加载');
  await app.sees('云岭超');
});
