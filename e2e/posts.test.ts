import { expect } from '@playwright/test';
import sharp from 'sharp';
import { test } from './driver.ts';

const picture = (background: string) =>
  sharp({ create: { width: 300, height: 400, channels: 3, background } })
    .png()
    .toBuffer();

test('a user posts words with pictures, finds them in the news and takes them back', async ({ app }) => {
  await app.open({ startsOn: '首页', isLoggedIn: true });
  await app.enter();
  await app.tap('社区');
  await app.sees('分享');
  await app.tap('头条');
  await app.tap('发帖子');
  await app.type('说点什么~', `现场太热闹了 https://example.com/${'album'.repeat(12)}`);
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('添加图片');
  await app.tap('从手机相册选择');
  const colors = ['gold', 'teal'];
  const files = colors.map(async name => ({ name: `${name}.png`, mimeType: 'image/png', buffer: await picture(name) }));
  await (await chooser).setFiles(await Promise.all(files));
  await app.sees('图片2');
  await app.tap('删除图片1');
  await app.seesNot('图片2');

  await app.tap('返回');
  await app.sees('关闭页面会清空已输入内容，是否继续退出？');
  await app.tap('取消');
  await app.trouble('/info/app-publish-do/publishPost', { code: 500 });
  await app.tap('发布');
  await app.sees('发帖失败，请稍后再试');
  await app.tap('发布');
  await app.sees('发帖成功');
  await app.tap('社区');
  await app.sees('现场太热闹了');

  const post = app.page.locator('[data-row]', { hasText: '现场太热闹了' }).filter({ visible: true });
  const open = () => post.getByRole('button', { name: /现场太热闹了/ }).tap({ position: { x: 60, y: 70 } });
  await open();
  await app.sees('内容详情', '暂无评论，快来抢沙发');
  // A long address breaks where the card ends.
  const text = app.page.getByRole('paragraph').filter({ hasText: '现场太热闹了' }).last();
  expect(await text.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
  await app.tap('说点什么~');
  await app.type('说点什么~', '自己坐沙发');
  await app.tap('发送');
  await app.sees('评论成功', '自己坐沙发');
  await app.back();
  // The number of likes is a button, and others may like it meanwhile.
  const comments = post.getByText('1', { exact: true }).and(app.page.locator(':not(button *)'));
  await expect(comments).toBeVisible();

  await open();
  await app.sees('内容详情');
  await app.tap('更多');
  // The comment offers the same.
  await app.tap(app.page.getByRole('dialog').getByRole('button', { name: '删除' }));
  await app.tap('确定');
  await app.sees('删帖成功');
  await app.seesNot('现场太热闹了', '内容详情');
});

test('a post whose reply got lost stays in the editor, and asks before it is published twice', async ({ app }) => {
  await app.takePhone({ startsOn: '首页', isLoggedIn: true });
  await app.follow('/post/new');
  await app.type('说点什么~', '这场球真好看');
  await app.trouble('/info/app-publish-do/publishPost', { body: 'gateway' });
  await app.tap('发布');
  await app.sees('网络异常，暂时无法确认是否发帖成功');
  await app.tap('发布');
  await app.sees('您已发送过相同的内容，确定再发一次吗？');
  await app.tap('确定');
  await app.sees('发帖成功');
  await app.tap('社区');
  await app.seesNot('置顶');
  const rows = app.page.locator('[data-row]').filter({ visible: true });
  await expect(rows.getByText('这场球真好看', { exact: true })).toHaveCount(2);
});

test('what has been taken back says so', async ({ app }) => {
  await app.takePhone({ startsOn: '首页' });
  for (const path of ['/home/news', '/home/videoNews']) {
    await app.follow(path, '123');
    await app.sees('内容不存在或已删除');
    await app.tap('返回');
    await app.sees('首页');
  }
});
