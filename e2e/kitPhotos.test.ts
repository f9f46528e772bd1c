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
  // What stands nowhere, the browser may clear away while the user still looks for a picture.
  expect(await (await chooser).element().evaluate(field => field.isConnected)).toBe(true);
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

test('a chooser that the browser refuses, since the last touch is too long ago, opens with the next tap', async ({
  kit,
}) => {
  const { page } = kit;
  await kit.open('photos');
  // What Playwright does in a page counts as a touch; this doesn't.
  const inspector = await page.context().newCDPSession(page);
  const expression = `(async () => {
    const wait = time => new Promise(resolve => setTimeout(resolve, time));
    for (const name of ['添加图片', '从手机相册选择']) {
      const isWanted = ({ ariaLabel, textContent }) => (ariaLabel ?? textContent) === name;
      const find = () => Array.from(document.querySelectorAll('button')).find(isWanted);
      while (!find()) await wait(50);
      find().click();
    }
    await wait(500);
  })()`;
  await inspector.send('Runtime.evaluate', { expression, awaitPromise: true });
  await kit.tap('添加图片');
  const chooser = page.waitForEvent('filechooser');
  await kit.tap('从手机相册选择');
  await chooser;
});

test('photos are uploaded as they are added, and a failure keeps the others', async ({ kit }) => {
  const { page } = kit;
  await page.routeWebSocket(/websocket/, () => {});
  await kit.open('photos');
  const grid = page.getByRole('region', { name: 'PhotoGrid' });
  const photos = grid.getByRole('button', { name: /^图片/ });

  async function add(...colors: string[]) {
    await kit.tap('添加图片');
    const chooser = page.waitForEvent('filechooser');
    await kit.tap('从手机相册选择');
    const files = colors.map(async background => {
      const picture = sharp({ create: { width: 300, height: 200, channels: 3, background } });
      return { name: `${background}.png`, mimeType: 'image/png', buffer: await picture.png().toBuffer() };
    });
    await (await chooser).setFiles(await Promise.all(files));
  }

  // It needs a login.
  await add('red');
  await page.getByText('已阅读并同意').tap();
  await kit.tap('本机号码一键登录');
  await kit.tap('跳过');
  await add('red', 'green');
  await expect(photos).toHaveCount(2);

  await page.route('**/rse-img-do/uploads', route => route.abort());
  await add('blue');
  await expect(page.getByText('图片上传失败，请稍后重试')).toBeVisible();
  await page.unroute('**/rse-img-do/uploads');
  await expect(photos).toHaveCount(2);

  await add('blue', 'gold', 'pink');
  await expect(page.getByText('最多选择2张图片')).toBeVisible();
  await expect(photos).toHaveCount(4);
  await expect(page.getByRole('button', { name: '添加图片' })).toBeHidden();

  await kit.tap('删除图片1');
  await expect(photos).toHaveCount(3);
  await kit.tap('图片1');
  await expect(page.getByAltText('图片')).toBeVisible();
});
