import { test } from './driver.ts';

test('the league of a match: its table, its schedule and its seasons', async ({ app }) => {
  await app.open({ clock: '2026-03-07T17:30' });
  await app.enter();
  await app.openMatch({ leagueName: '星海超' });
  await app.tap('星海超');
  await app.sees('积分榜', '胜/平/负');

  await app.tap('赛程');
  await app.sees('第30轮', 'vs');
  await app.tap('上一轮');
  await app.sees('第29轮', /^\d-\d$/);

  // The schedule of another season opens at its end, and the page at its first tab.
  await app.tap('25/26');
  await app.tap('24/25');
  await app.tap('确定');
  await app.sees('积分榜', '24/25');
});
