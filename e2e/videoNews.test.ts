/*
 * Checks videos in the news: when they play and pause, how a text that comes with them is shown,
 * the small window that keeps one for later, and what the simple mode leaves out. Playback is read
 * from the `video` element itself, since the page shows no text for it. It is polled, because
 * starting and stopping take a moment.
 */
import { expect } from '@playwright/test';
import { touch } from './driver/touch.ts';
import { test } from './driver.ts';

test('a video plays while the user reads on, rests below another page and goes on', async ({ app }) => {
  await app.open({ startsOn: '首页' });
  await app.enter();
  await app.tap('视频');
  await app.tap(app.page.getByRole('button', { name: /集锦：/ }).first());
  await app.sees('简介', '相关资讯');
  const video = app.page.locator('video').first();
  const isPaused = () => video.evaluate(element => (element as HTMLVideoElement).paused);
  await expect.poll(isPaused).toBe(false);

  await app.tap('评论');
  await app.sees(/按热度|暂无评论/);
  await app.tap('简介');
  // Where sections lie inside each other, the outer one comes first in the document, so `last`
  // takes the inner one.
  const related = app.page.locator('section', { has: app.page.getByRole('heading', { name: '相关资讯' }) }).last();
  await app.tap(related.getByRole('button').first());
  // The first video lies under the page just opened and must rest there. The step back alone has
  // to set it going again.
  await expect.poll(isPaused).toBe(true);
  await app.back();
  await expect.poll(isPaused).toBe(false);
});

test('what a user has posted is plain text on the page of videos, too', async ({ app }) => {
  await app.takePhone();
  // The tags must appear letter by letter. If the page took them for markup, only 联系我 would show,
  // as a link, and the search for the whole string would fail.
  const content = '<a href="/my/contact">联系我</a>';
  const post = { id: 1, type: 2, title: '一个帖子', content };
  await app.trouble('/info/app-do/news/info', { always: true, body: JSON.stringify({ c: 200, d: post }) });
  await app.follow('/home/videoNews', '1');
  await app.sees('一个帖子', content);
});

test('a video that is pulled into the corner is kept for later', async ({ app }) => {
  await app.takePhone({ startsOn: '首页' });
  await app.openNews({ type: 3 });
  await app.sees('简介');
  // With a rest: after a fling, the next tap would only stop it.
  await touch(app.page, [[4, 500]], [[370, 820]], 200);
  await app.tap('浮窗，1篇文章');
  // The button to remove an entry is found by its name. The step to its parent gives the entry
  // with its title.
  const label = app.page.getByRole('button', { name: /^移除/ }).locator('..');
  // A title with angle brackets would mean that markup has got into the label. The plus also rules
  // out an empty one.
  await expect(label).toHaveText(/^[^<>]+$/);
});

test('who has only the news watches videos without anything that leads on', async ({ app }) => {
  await app.open({ consented: false });
  await app.tap('不同意');
  await app.tap('进入简洁模式');
  await app.sees('资讯', '置顶');
  // What is played on the day decides how far down it stands.
  const video = app.page.getByRole('button', { name: /集锦：/ }).first();
  // The wheel turns where the mouse is, so the pointer first has to be over the list.
  await app.page.mouse.move(180, 400);
  await expect(async () => {
    // Each attempt scrolls 500 pixels further, until a video comes into being. `isVisible` answers
    // at once, so the repeating is left to `toPass`.
    await app.page.mouse.wheel(0, 500);
    expect(await video.isVisible()).toBe(true);
  }).toPass();
  await app.tap(video);
  await expect(app.page.locator('video')).toBeVisible();
  await app.sees(/阅读/);
  // Comes after the text about readings has shown. On a page still loading, the missing parts
  // would prove nothing.
  await app.seesNot('关注', '评论', '相关资讯', '说点什么~');
});
