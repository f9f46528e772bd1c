import { expect } from '@playwright/test';
import sharp from 'sharp';
import { test } from './kit.ts';

test.describe.configure({ mode: 'default' });

test('pictures turn, zoom under two fingers and are saved by a long press', async ({ kit }) => {
  await kit.open('photos');
  await kit.tap('gallery');
  const { page } = kit;
  await expect(page.getByText('3/4')).toBeVisible();
  const picture = page.getByAltText('图片').nth(3);

  await kit.touch([[300, 300]], [[60, 300]]);
  await expect(page.getByText('4/4')).toBeVisible();
  await expect(picture).toBeInViewport({ ratio: 0.99 });

  const small = (await picture.boundingBox())!;
  const middle = small.y + small.height / 2;
  await kit.touch(
    [
      [150, middle],
      [210, middle],
    ],
    [
      [120, middle],
      [240, middle],
    ],
  );
  await expect.poll(async () => (await picture.boundingBox())!.width / small.width).toBeCloseTo(2);

  await kit.touch([[180, middle]], [[180, middle]], 600);
  const download = page.waitForEvent('download');
  await kit.tap('保存到相册');
  expect((await download).suggestedFilename()).toMatch(/^morvane-\d+\.svg$/);
  await expect(page.getByText('保存成功')).toBeVisible();
});

test('a picture that can not be saved says so', async ({ kit }) => {
  await kit.open('photos');
  await kit.tap('missing');
  await kit.page.getByText('图片加载失败').waitFor();
  await kit.touch([[180, 400]], [[180, 400]], 600);
  await kit.tap('保存到相册');
  await expect(kit.page.getByText('保存失败')).toBeVisible();
});

test('a picked picture is cropped to a square', async ({ kit }) => {
  await kit.open('photos');
  const { page } = kit;
  const picture = sharp({ create: { width: 300, height: 400, channels: 3, background: 'gold' } });
  const chooser = page.waitForEvent('filechooser');
  await kit.tap('album');
  await (await chooser).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: await picture.png().toBuffer() });
  await kit.tap('crop');
  await expect(page.getByTestId('cropper')).toBeVisible();
  await kit.tap('完成');
  const size = () =>
    page
      .getByAltText('')
      .first()
      .evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);
  await expect.poll(size).toEqual([300, 300]);
});
