import { test } from './test.ts';

test('the first start asks for consent and leads to the matches', async ({ user }) => {
  await user.open({ isNew: true });
  await user.sees('用户隐私政策概要');
  await user.scroll(/^感谢您使用/, 200);
  await user.tap('《隐私政策》');
  await user.readsInWebPage('隐私政策');
  await user.goBack();
  await user.tap('同意并继续');
  await user.sees('跳过', '进行中');
});

test('the lists of matches', async ({ user }) => {
  await user.open();
  await user.tap('全部');
  await user.sees('今天 03/05 周四', /^半:\d-\d$/);
  await user.tap('赛果');
  await user.tap('03/04');
  await user.sees('完场', /^半:\d-\d$/);
  await user.tap('篮球');
  await user.sees(/^第.节/);
});

test('the header of a match tells the score, and its bar once the header has folded away', async ({ user }) => {
  const score = /^\d+ ?- ?\d+$/;
  const id = await user.ask('match', { status: '7', video: 0, statistics: true });
  await user.open({ page: '/soccer/detail', args: id });
  await user.sees(/^\[\d+\]$/, '完场', score);
  await user.scroll('控球率', 300);
  await user.seesNot('完场');
  await user.sees(score);
});

test('a wheel shows its rows, and answers the one that was chosen', async ({ user }) => {
  const id = await user.ask('league', { type: 1, level: 1 });
  await user.open({ page: '/league/detail', args: id });
  await user.tap('2026');
  await user.sees('2026', '2025', '2024');
  await user.tap('2025');
  await user.tap('确定');
  await user.seesNot('选择赛季');
  await user.sees('2025');
});

test('the pay sheet sells a membership', async ({ user }) => {
  await user.open({ page: '/home/vip' });
  await user.tap('立即开通');
  await user.sees('38.00', '暂无可用');
  await user.tap('确认支付');
  await user.sees('2026-04-04 到期');
});

test('a post shows who has written it, and when', async ({ user }) => {
  const id = await user.ask('news', { type: 2 });
  await user.open({ page: '/home/news', args: id });
  await user.sees('关注', /^\d\d-\d\d \d\d:\d\d$/);
});

test('a video plays', async ({ user }) => {
  const id = await user.ask('news', { type: 3 });
  await user.open({ page: '/home/videoNews', args: id });
  await user.sees('简介');
  await user.watches();
});

test('each press of the back key closes one page, also after a web page', async ({ user }) => {
  await user.open();
  await user.tap('我的');
  await user.tap('设置');
  await user.tap('关于我们');
  await user.tap('服务协议');
  await user.readsInWebPage('用户协议');
  await user.tap('返回');
  await user.tap('隐私政策');
  await user.readsInWebPage('隐私政策');
  await user.goBack();
  await user.sees('用户充值协议');
  await user.goBack();
  await user.sees('账号与安全');
  await user.goBack();
  await user.sees('赛事');
});

test('scripts that have got lost are fetched again, if need be by a new start', async ({ user }) => {
  user.lose(/start-.*js$/, /SettingsPage-/);
  await user.open();
  await user.tap('我的');
  await user.tap('设置');
  await user.sees('页面打开失败，请稍后再试');
  await user.seesNot('页面打开失败，请稍后再试');
  await user.tap('设置');
  await user.sees(/^(账号与安全|跳过)$/);
});

test('the app starts although a script that it starts with has got lost', async ({ user }) => {
  user.lose(/shell-/);
  await user.open();
  await user.sees('进行中');
});
