import { expect, type Locator } from '@playwright/test';
import type { Point } from './driver/touch.ts';
import { type Kit, test } from './kit.ts';

// One build for all.
test.describe.configure({ mode: 'default' });

const middle = async (item: Locator): Promise<Point> => {
  await item.tap({ trial: true });
  // What has just been dropped still glides to its place, and a list that was pulled springs back.
  let box = (await item.boundingBox())!;
  for (let isStill = false; !isStill; ) {
    await item.page().waitForTimeout(100);
    const before = box;
    box = (await item.boundingBox())!;
    isStill = before.x === box.x && before.y === box.y;
  }
  const { x, y, width, height } = box;
  return [x + width / 2, y + height / 2];
};

const drag = async (kit: Kit, item: Locator, to: Point, hold = 500, rest = 0) =>
  kit.touch([await middle(item)], [to], rest, hold);

test('a held chip moves to another place, switches editing on and is not tapped', async ({ kit }) => {
  await kit.open('sort');
  const sample = kit.page.getByRole('region', { name: 'SortableItems in a grid' });
  const chip = (name: string) => sample.getByRole('button', { name, exact: true });
  const order = () => sample.getByRole('listitem').allInnerTexts();

  await drag(kit, chip('英超'), await middle(chip('意甲')));
  await expect(chip('完成')).toBeVisible();
  expect((await order()).slice(0, 7)).toEqual(['头条', '推荐', '西甲', '德甲', '意甲', '英超', '法甲']);

  // What is fixed neither moves nor makes room.
  await drag(kit, chip('头条'), await middle(chip('法甲')));
  await drag(kit, chip('德甲'), await middle(chip('头条')));
  await drag(kit, chip('德甲'), await middle(chip('西甲')));
  expect((await order()).slice(0, 4)).toEqual(['头条', '推荐', '德甲', '西甲']);
  await expect(kit.page.getByRole('status').filter({ hasText: /./ })).toHaveCount(0);

  await sample.getByRole('slider', { name: '西甲的位置' }).press('ArrowRight');
  await sample.getByRole('slider', { name: '西甲的位置' }).press('ArrowRight');
  expect((await order()).slice(2, 6)).toEqual(['德甲', '意甲', '英超', '西甲']);
});

test('a row moves by its handle at once, and the list scrolls along', async ({ kit }) => {
  await kit.open('sort');
  const sample = kit.page.getByRole('region', { name: 'SortableItems in rows' });
  const row = (name: string) => sample.getByRole('listitem').filter({ hasText: new RegExp(`^${name}$`) });
  const first = (await row('球队 1').boundingBox())!;

  // Without the handle the finger scrolls.
  await drag(kit, row('球队 3'), [180, first.y + 10], 500);
  await expect(row('球队 1')).not.toBeInViewport({ ratio: 1 });
  await row('球队 1').scrollIntoViewIfNeeded();

  await drag(kit, row('球队 2').locator('[data-sort-handle]'), [330, first.y + 290], 0, 2500);
  const order = await sample.getByRole('listitem').allInnerTexts();
  expect(order.indexOf('球队 2')).toBeGreaterThan(8);
  await expect(row('球队 2')).toBeInViewport({ ratio: 0.9 });
});

test('a sheet that is pulled stays while a chip in it moves down', async ({ kit }) => {
  await kit.open('sort');
  await kit.tap('sheet');
  const sheet = kit.page.getByRole('dialog');
  await expect(sheet).toBeInViewport({ ratio: 0.99 });
  const chip = (name: string) => sheet.getByRole('button', { name, exact: true });
  await drag(kit, chip('英超'), [180, 779]);
  await expect(chip('完成')).toBeVisible();
  expect((await sheet.getByRole('listitem').allInnerTexts()).indexOf('英超')).toBe(10);

  // Before the hold it is the sheet that moves.
  await drag(kit, chip('西甲'), [180, 779], 0);
  await expect(sheet).toHaveCount(0);
});
