import { expect } from '@playwright/test';
import { arrived } from './driver/touch.ts';
import { test } from './kit.ts';

// One build for all.
test.describe.configure({ mode: 'default' });

test('a dialog answers the first of two quick taps, and gives the focus back', async ({ kit }) => {
  await kit.open('dialogs');
  await kit.tap('alert');
  const { page } = kit;
  await page.goBack();
  await page.touchscreen.tap(5, 5);
  await page.evaluate(() => {
    const [no, yes] = document.querySelectorAll<HTMLElement>('[role=alertdialog] button');
    yes!.click();
    no!.click();
  });
  await expect(page.getByText('true', { exact: true })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'alert', exact: true })).toBeFocused();
});

test('a sheet follows the finger and closes when it is let go far down', async ({ kit }) => {
  await kit.open('sheets');
  await kit.tap('drag');
  const sheet = kit.page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await arrived(kit.page);
  const { y } = (await sheet.boundingBox())!;
  const top = async () => (await sheet.boundingBox())!.y;

  const dragging = kit.touch([[200, y + 20]], [[200, y + 80]], 500);
  await expect.poll(top).toBeGreaterThan(y + 40);
  await dragging;
  await expect.poll(top).toBe(y);

  // The list inside scrolls, and goes back to its top before the sheet moves.
  await kit.touch([[200, y + 400]], [[200, y + 200]], 200);
  await kit.touch([[200, y + 200]], [[200, y + 300]], 200);
  expect(await top()).toBe(y);

  await kit.touch([[200, y + 20]], [[200, y + 320]], 200);
  await expect(sheet).toHaveCount(0);
});

test('a wheel turns under the finger and answers the row in its middle', async ({ kit }) => {
  await kit.open('sheets');
  await kit.tap('season');
  const wheel = kit.page.getByRole('listbox');
  await expect(wheel).toBeVisible();
  await arrived(kit.page);
  await expect(wheel.getByRole('option', { selected: true })).toHaveText('2024赛季');

  const { y } = (await wheel.boundingBox())!;
  await kit.touch([[200, y + 130]], [[200, y + 10]], 300);
  await expect(wheel.getByRole('option', { selected: true })).toHaveText('2021赛季');
  await kit.tap('确定');
  await expect(kit.page.getByText('答案：5')).toBeVisible();
});

test('a season button shows what its wheel was turned to', async ({ kit }) => {
  await kit.open('sheets');
  await kit.tap('25/26');
  await kit.page.getByRole('option', { name: '23/24' }).tap();
  await expect(kit.page.getByRole('option', { selected: true })).toHaveText('23/24');
  await kit.tap('确定');
  await expect(kit.page.getByRole('button', { name: '23/24' })).toBeVisible();
});

test('server text is shown without what could harm', async ({ kit }) => {
  await kit.open('html');
  const { page } = kit;
  await page.getByText('球币').tap();
  await page.getByText('链接', { exact: true }).tap();
  await expect(page).toHaveTitle('Morvane kit');
  await expect(page.getByRole('textbox')).toHaveCount(0);

  await page.getByText('联系客服').first().tap();
  await expect(page.getByRole('alertdialog')).toBeVisible();
});

test('the links of a text follow jumps, too', async ({ kit }) => {
  await kit.open('HtmlText');
  await kit.page.getByRole('link', { name: /^联/ }).tap();
  await expect(kit.page.getByRole('alertdialog')).toBeVisible();
});

test('a framed page sends jumps to the app', async ({ kit }) => {
  await kit.open('web');
  await kit.tap('other page');
  const { page } = kit;
  const frame = page.frameLocator('iframe');
  await frame.getByText('下一页').waitFor();
  await arrived(page);
  // Only the frame itself may.
  await page.evaluate(() => postMessage('{"path":"/contact/wx"}', '*'));
  await frame.getByText('分享').tap();
  await expect(page.getByRole('dialog', { name: '分享至' })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('the back key and the arrow leave a web page at once, also when it has led to another', async ({ kit }) => {
  await kit.open('web');
  const { page } = kit;
  for (const leave of [() => page.goBack(), () => page.getByLabel('返回').tap()]) {
    await kit.tap('other page');
    await page.frameLocator('iframe').getByText('下一页').waitFor();
    await arrived(page);
    await page.frameLocator('iframe').getByText('下一页').tap();
    await expect.poll(() => page.evaluate(() => history.state.depth)).toBe(3);
    await leave();
    await expect(page.locator('iframe')).toHaveCount(0);
  }
});
