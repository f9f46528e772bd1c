import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

const logIn = async (app: App) => {
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');
};

/** What a comment offers beside its own text. */
const of = (app: App, comment: string, name: string) =>
  app.page
    .locator('[data-row]', { has: app.page.getByText(comment, { exact: true }) })
    .first()
    .getByRole('button', { name, exact: true });

test('a guest writes a comment, which waits for the login, and answers others', async ({ app }) => {
  await app.takePhone({ startsOn: '首页' });
  await app.openNews({ type: 1, comments: 20 });
  await app.tap('说点什么~');
  await app.type('说点什么~', '这场球真好看');
  await app.back();
  await app.seesNot('发送');
  await app.openNews({ type: 1, comments: 20 });
  await app.tap('这场球真好看');
  await app.tap('发送');
  await logIn(app);
  await app.tap('发送');
  await app.sees('评论成功', '说点什么~');
  await app.tap(app.page.getByRole('button', { name: /^评论[\d+]*$/ }));
  await app.sees('这场球真好看', '按热度');

  await app.tap(of(app, '这场球真好看', '回复'));
  await app.sees('暂无回复');
  await app.tap(app.page.getByRole('button', { name: /^回复 球迷/ }));
  await app.page.getByRole('textbox').fill('自己顶一下');
  await app.tap('发送');
  await app.sees('自己顶一下', '全部回复 1');
  await app.tap('关闭');
  await expect(of(app, '这场球真好看', '1条回复')).toBeVisible();

  await app.tap(of(app, '这场球真好看', '删除'));
  await app.sees('确定要删除吗？');
  await app.tap('确定');
  await app.sees('已删除');
  await app.tap('按时间');
  await app.seesNot('这场球真好看');
});

test('a comment is sent while no others load, and asks before it is published twice when its reply got lost', async ({
  app,
}) => {
  await app.takePhone({ startsOn: '首页', isLoggedIn: true });
  const list = '/info/info-news-comment-do/list';
  await app.trouble(list, { silent: true, always: true });
  await app.openNews({ type: 1, comments: 20 });
  await app.tap('说点什么~');
  await app.type('说点什么~', '这场球真好看');
  await app.trouble('/info/info-news-comment-do/add', { body: 'gateway' });
  await app.tap('发送');
  await app.sees('网络异常，暂时无法确认是否评论成功');
  await app.trouble(list, { always: true });
  await app.tap('发送');
  await app.sees('您已发送过相同的内容，确定再发一次吗？');
  await app.tap('取消');

  await app.openNews({ type: 1, comments: 20 });
  await app.tap(app.page.getByRole('button', { name: /^评论[\d+]*$/ }));
  await app.tap('按时间');
  await expect(app.page.locator('[data-row]').getByText('这场球真好看', { exact: true })).toHaveCount(1);
});

test('whoever goes on writing after the login has ended leaves the words to nobody else', async ({ app }) => {
  await app.open({ startsOn: '首页', isLoggedIn: true });
  await app.enter();
  // Whatever is still asked for below the article would ask for the login.
  await app.sees('置顶');
  await app.openNews({ type: 1, comments: 20 });
  await app.tap('说点什么~');
  await app.type('说点什么~', '写了一半');
  await app.expireLogins();
  await app.trouble('/user/usr-do/login', { code: 500 });
  await app.tap('发送');
  await app.sees('短信登录');
  await app.back();
  await app.type('说点什么~', '写了一半的话');
  await app.back();
  await app.seesNot('发送');
  await app.sees('说点什么~');
});

test('the bar of an article leads to its comments, however soon it is tapped', async ({ app }) => {
  await app.takePhone({ startsOn: '首页' });
  await app.page.addInitScript(() => {
    const shown = new MutationObserver(() => {
      const comments = document.querySelector<HTMLElement>('[aria-label^=评论]');
      if (!comments) return;
      shown.disconnect();
      comments.click();
    });
    shown.observe(document, { subtree: true, childList: true });
  });
  await app.openNews({ type: 1, comments: 20 });
  await expect(app.page.getByRole('heading', { name: /^评论/ })).toBeInViewport();
});

test('a comment can be liked and reported', async ({ app }) => {
  await app.takePhone({ startsOn: '首页', isLoggedIn: true });
  await app.openNews({ type: 1, comments: 20 });
  await app.tap(app.page.getByRole('button', { name: /^评论[\d+]*$/ }));
  // Rows of the page below may be there as well.
  const like = app.page.locator('[data-row]').getByRole('button', { name: /^点赞/ }).first();
  await app.tap(like);
  await app.sees('点赞成功');
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await app.tap('举报');
  await app.tap('网络暴力');
  await app.sees('举报成功');
});
