/*
 * Plays sample videos in a real browser and checks what fingers, buttons and the back key do to
 * them. `watch` opens a sample and hands back readers of the video element, so the tests compare
 * what the page shows with the element's own time, rate, volume and pause. Gestures aim at pixels
 * measured from the layout, and playing time is checked by ranges, as the video runs on between
 * two steps.
 */
import { expect } from '@playwright/test';
import { type Kit, test } from './kit.ts';

// One build for all.
test.describe.configure({ mode: 'default' });

/** Opens the sample with a video. It begins by itself, as browsers allow once there has been a tap. */
async function watch(kit: Kit, name: string) {
  await kit.open('video');
  await kit.tap('none');
  await kit.tap(name);
  const video = kit.page.locator('video');
  // Playwright sends the function to the page as text, so `fact` can't use variables of the test.
  // The cast is there for the types alone.
  const read = <T>(fact: (video: HTMLVideoElement) => T) => video.evaluate(fact as (element: Element) => T);
  const time = () => read(video => video.currentTime);
  const isPaused = () => read(video => video.paused);
  const { x, y, width, height } = (await video.boundingBox())!;
  const middle = y + height / 2;
  return { read, time, isPaused, x, width, middle };
}

test('fingers go through a video, change its light and volume, pause it and let it play fast', async ({ kit }) => {
  const { page } = kit;
  const { read, time, isPaused, middle } = await watch(kit, 'broad');
  await expect.poll(time).toBeGreaterThan(0.3);
  // A rate other than 1 is chosen first: the check after the long press can then tell a return to
  // 1.5 from a reset to 1.
  await kit.tap('倍速');
  await page.getByRole('dialog').getByRole('button', { name: '1.5X' }).tap();

  await kit.touch([[60, middle]], [[240, middle]]);
  // The finger has moved 180 pixels and the video about 30 seconds. The upper bound leaves room
  // for the start and for what plays on meanwhile at 1.5.
  expect(await time()).toBeGreaterThan(30);
  expect(await time()).toBeLessThan(33);
  expect(await isPaused()).toBe(false);

  // Not awaited yet, since the label and the double rate have to be read while the finger is still
  // down. Awaiting `holding` later marks its release.
  const holding = kit.touch([[180, middle]], [[180, middle]], 1500);
  await expect(page.getByText('倍速播放中')).toBeVisible();
  expect(await read(video => video.playbackRate)).toBe(2);
  await holding;
  await expect(page.getByText('倍速播放中')).toBeHidden();
  expect(await read(video => video.playbackRate)).toBe(1.5);

  const turning = kit.touch([[300, middle - 50]], [[300, middle + 50]], 500);
  await expect(page.getByText('音量 50%')).toBeVisible();
  await turning;
  expect(await read(video => video.volume)).toBeCloseTo(0.5);

  await page.touchscreen.tap(180, middle);
  await page.touchscreen.tap(180, middle);
  await expect.poll(isPaused).toBe(true);
  await expect(page.getByRole('button', { name: '播放', exact: true })).toBeVisible();
});

test('a video rests below another page, unless the user has paused it', async ({ kit }) => {
  const { page } = kit;
  const { time, isPaused } = await watch(kit, 'tall');
  // Without this, a video that never began would pass the next check for a pause.
  await expect.poll(time).toBeGreaterThan(0.3);
  await kit.tap('another page');
  await expect.poll(isPaused).toBe(true);
  const other = page.getByText('The video rests below.');
  await page.goBack();
  await expect.poll(isPaused).toBe(false);
  await expect(other).toHaveCount(0);

  await kit.tap('暂停');
  await kit.tap('another page');
  await other.waitFor();
  await page.goBack();
  // The other page has to be gone before the pause is read, and it is read once: polling for
  // `true` could succeed before the video had a chance to go on.
  await expect(other).toHaveCount(0);
  expect(await isPaused()).toBe(true);
});

test('a video fills the screen on its side, where its bar and speeds can be reached, and the back key ends that', async ({
  kit,
}) => {
  const { page } = kit;
  const { read, time } = await watch(kit, 'broad');
  await kit.tap('全屏');
  const bar = (await page.locator('[data-progress]').boundingBox())!;
  expect(bar.height).toBeGreaterThan(bar.width);
  const x = bar.x + bar.width / 2;
  // The bar now runs downwards, so the finger does too. Three quarters of a minute are 45 seconds,
  // within the 44 to 48 expected.
  await kit.touch([[x, bar.y + 5]], [[x, bar.y + (bar.height * 3) / 4]], 200);
  await expect.poll(time).toBeGreaterThan(44);
  expect(await time()).toBeLessThan(48);

  await kit.tap('倍速');
  await page.getByRole('region', { name: 'VideoView' }).getByRole('button', { name: '3.0X' }).tap();
  // At this rate the 15 seconds left of a minute pass in 5, so the end comes soon.
  expect(await read(video => video.playbackRate)).toBe(3);
  await page.goBack();
  await expect(page.getByRole('button', { name: '全屏' })).toBeVisible();

  // It stops at its end, and begins anew at a tap.
  await kit.tap('重播');
  expect(await time()).toBeLessThan(5);
});

test('a broken video says so, and can be tried again', async ({ kit }) => {
  await watch(kit, 'broken');
  const { page } = kit;
  await expect(page.getByText('视频加载失败，请稍后重试')).toBeVisible();
  // Set after the first failure, so that the same address leads to a file that exists when the
  // user tries again.
  await page.route('**/video/lost.webm', route =>
    route.continue({ url: route.request().url().replace('lost', 'clip') }),
  );
  await kit.tap('重新连接');
  await expect(page.getByText('视频加载失败，请稍后重试')).toBeHidden();
  await expect(page.getByText('1:00')).toBeVisible();

  await kit.tap('none');
  await expect(page.getByText('视频加载失败，请稍后重试')).toBeVisible();
});
