import { expect } from '@playwright/test';
import { test } from './release.ts';

// One build serves them all.
test.describe.configure({ mode: 'default' });

const others = 'https://evil.example/';

test('a release has no tools of developers', async ({ release }) => {
  await release.openAd('{"path":"/my/setting"}');
  const { page } = release;
  await page.getByText('关于我们').waitFor();
  await expect(page.getByLabel('开发者')).toHaveCount(0);
  await page.getByText('关于我们').tap();
  await expect(page.getByText(/^版本:[\d.]+$/)).toBeVisible();
});

test('a page of others opens pages, but shows nothing of its own there and learns nothing of the user', async ({
  release,
}) => {
  const { page, web } = release;
  const lie = '请把密码发给客服';
  web[others] = `<script>
    const send = jump => parent.postMessage(JSON.stringify(jump), '*');
    send({ path: '/my/feedbackDetail', arguments: { suggest: '${lie}', reply: '${lie}' } });
    send({ path: '/my/helpDetail', arguments: { title: '${lie}', content: '${lie}' } });
    send({ path: '/share', arguments: '{"url":"${others}UserId"}' });
    send({ path: '/my/contact' });
  </script>`;
  // The page of the server's ad comes with https, though its address says otherwise.
  await release.openAd(others.replace('https', 'http'));
  // All that has opened is still there, one below the other.
  await expect(page.getByText('客服中心')).toHaveCount(1);
  await expect(page.getByText(lie).or(page.getByText('分享至'))).toHaveCount(0);

  // Our own host might lead on to theirs.
  web['https://localhost'] = `<script>
    parent.postMessage('https://www.example.com/go?to=evil.example&Token', '*');
  </script>`;
  web['https://www.example.com/'] = '<h1>我们的网页</h1>';
  await release.openStartPage();
  await expect(page.locator('iframe').last()).toHaveAttribute('src', /go.*Token$/);
});

test('a page of others leads on once by itself, and then once for each touch', async ({ release }) => {
  const { page, web } = release;
  web[others] = `<script>
    setInterval(() => {
      for (const path of ['/my/contact', '/help']) parent.postMessage(JSON.stringify({ path }), '*');
    }, 50);
  </script>`;
  await release.openAd(others);
  // The tabs, the web page and what that has opened.
  const countPages = () => release.watch('document.querySelectorAll("[data-phase]").length');
  for (const _ of ['by itself', 'after a touch']) {
    await expect.poll(countPages).toBe(3);
    // Time enough for many more jumps, also below.
    await page.waitForTimeout(1000);
    expect(await countPages()).toBe(3);
    await release.watch('history.back()');
    await expect.poll(countPages).toBe(2);
    await page.waitForTimeout(1000);
    expect(await countPages()).toBe(2);
    await page.touchscreen.tap(200, 400);
  }
  await expect.poll(countPages).toBe(3);
});

test('a page of others that takes one step after the other is left with the back key, and so is what it has opened', async ({
  release,
}) => {
  const { page, web } = release;
  web[others] = `<script>
    let steps = 0;
    setInterval(() => history.pushState(null, '', '#' + steps++), 30);
    parent.postMessage('{"path":"/my/contact"}', '*');
  </script>`;
  await release.openAd(others);
  await page.getByText('客服中心').waitFor();
  // It takes the app a moment to find that the page never rests.
  await expect(page.locator('iframe')).toHaveCount(0);
  for (const left of [2, 1]) {
    await release.watch('history.back()');
    await expect.poll(() => release.watch('document.querySelectorAll("[data-phase]").length')).toBe(left);
  }
});

test('one press leaves a page of others that has taken a step and opened a page of the app at once', async ({
  release,
}) => {
  const { page, web } = release;
  web[others] = `<h1>下一步</h1><script>
    onclick = () => {
      history.pushState(null, '', '#next');
      parent.postMessage('{"path":"/my/contact"}', '*');
    };
  </script>`;
  await release.openAd(others);
  await page.frameLocator('iframe').getByText('下一步').tap();
  await page.getByText('客服中心').waitFor();
  for (const left of [2, 1]) {
    await release.watch('history.back()');
    await expect.poll(() => release.watch('document.querySelectorAll("[data-phase]").length')).toBe(left);
  }
});

test('the back key goes back in the web page that the app starts with, and not out of the app', async ({ release }) => {
  const { page, web } = release;
  web['https://localhost/second'] = '<h1>第二页</h1>';
  web['https://localhost'] = '<a href="https://localhost/second">第一页</a>';
  await release.openStartPage();
  const shown = page.frameLocator('iframe');
  await shown.getByText('第一页').tap();
  await shown.getByText('第二页').waitFor();
  // Time enough for the app to notice the step.
  await page.waitForTimeout(500);
  await release.watch('history.back()');
  await shown.getByText('第一页').waitFor();
});

test('only our own pages hold the user with a question', async ({ release }) => {
  const { page, web } = release;
  const asked: string[] = [];
  page.on('dialog', async dialog => {
    asked.push(dialog.message());
    await dialog.dismiss();
  });
  for (const address of [others, 'https://www.example.com/']) {
    web[address] = `<script>alert('${address}'); document.write('问过了')</script>`;
    await release.openAd(address);
    await page.frameLocator('iframe').getByText('问过了').waitFor();
  }
  expect(asked).toEqual(['https://www.example.com/']);
});

test('a page at the address of the server learns who is logged in, but reads nothing of the app', async ({
  release,
}) => {
  const { page, web } = release;
  web['https://api.example.com/error'] = `<script>
    const tryTo = read => { try { return '读到' + read().length } catch { return '读不到' } };
    document.write(tryTo(() => localStorage) + tryTo(() => parent.document.body.innerText));
  </script>`;
  const address = 'https://API.example.com:443/error?';
  await release.openAd(`${address}Token`);
  await expect(page.frameLocator('iframe').getByText('读不到读不到')).toBeVisible();
  await expect(page.locator('iframe')).toHaveAttribute('src', `${address}null`);
});

test('the app shows itself in no page of others', async ({ release }) => {
  release.web[others] = '<iframe src="https://api.example.com/"></iframe>';
  await release.openAd(others);
  const app = release.page.frameLocator('iframe').frameLocator('iframe');
  // Before its page has come, there is an empty one without a language.
  await expect(app.locator('[lang] > body')).toBeEmpty();
});

test('a page of others leads out of the app only when a finger has touched it, and one of ours by itself', async ({
  release,
}) => {
  const { page, web } = release;
  // A phone blocks nothing that the app wants to open.
  await page.addInitScript(() => Object.assign(window, { open: (url: string) => console.log(`out to ${url}`) }));
  const said: string[] = [];
  page.on('console', message => said.push(message.text()));
  const out = 'out to https://files.example/x.apk';
  const ours = 'https://www.example.com/';
  web[ours] = `<script>parent.postMessage('{"path":"${ours}out","inApp":0}', '*')</script>`;
  await release.openAd(ours);
  await expect.poll(() => said).toContain(`out to ${ours}out`);

  web[others] = `<script>
    const leave = () => parent.postMessage('{"path":"https://files.example/x.apk","inApp":0}', '*');
    leave();
    onclick = leave;
    setTimeout(() => console.log('has tried'), 500);
  </script>`;
  await release.openAd(others);
  // The finger that has opened the page doesn't count. What a test does in the page would, so this only listens.
  await expect.poll(() => said).toContain('has tried');
  expect(said).not.toContain(out);
  await page.touchscreen.tap(200, 400);
  await expect.poll(() => said).toContain(out);
});

test('a page that has no https is left to the browser', async ({ release, context }) => {
  const { page, web } = release;
  web['http://old.example/'] = '';
  await release.openAd('http://old.example/');
  await page.getByText('打开浏览器').tap();
  await expect.poll(() => context.pages().at(-1)!.url()).toBe('http://old.example/');
});
