import { fileURLToPath } from 'node:url';
import { test as base, expect, type Page } from '@playwright/test';
import tailwindcss from '@tailwindcss/vite';
import { createServer } from 'vite';
import { olderBrowsers } from '../assets/olderBrowsers.ts';
import { helpOldBrowser, isOfAge } from './driver/helpOldBrowser.js';

/** A few bare pages on the real page stack. The development build tells of every misuse of React and MobX. */
const test = base.extend<{ log: string[] }, { address: string }>({
  address: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures here
    async ({}, use) => {
      const server = await createServer({
        configFile: false,
        root: fileURLToPath(new URL('./pageStack', import.meta.url)),
        plugins: [tailwindcss(), olderBrowsers()],
        server: { port: 0, hmr: false, watch: null },
        logLevel: 'error',
      });
      await server.listen();
      await use(server.resolvedUrls!.local[0]!);
      await server.close();
    },
    { scope: 'worker' },
  ],

  log: [
    async ({ page, address }, use) => {
      await helpOldBrowser(page);
      const log: string[] = [];
      const faults: string[] = [];
      page.on('console', message => {
        const text = message.text();
        if (!isOfAge(text)) (/error|warning/.test(message.type()) ? faults : log).push(text);
      });
      page.on('pageerror', error => faults.push(error.message));
      await page.goto(address);
      await page.locator('#home').waitFor();
      await rest(page);
      await use(log);
      expect(faults).toEqual([]);
    },
    { auto: true },
  ],
});

// One server is enough for all.
test.describe.configure({ mode: 'default' });

/** Waits until nothing moves and the history has caught up. */
const rest = (page: Page) =>
  page.waitForFunction(
    () => stack.pages.every(({ phase }) => phase === 'open') && history.state.depth === stack.pages.length,
  );

async function restart(page: Page) {
  await page.reload();
  await page.locator('#home').waitFor();
  await rest(page);
}

async function run(page: Page, script: string) {
  await page.evaluate(`${script}; 0`);
  await rest(page);
}

const routes = (page: Page) => page.evaluate(() => stack.pages.map(({ name }) => name).join(' '));

test('a covered page sleeps, keeps its place and wakes up to date', async ({ page, log }) => {
  await run(page, 'home.scrollTop = 5000');
  await run(page, 'stack.push("/detail", { args: 5 }).then(result => console.log(result))');
  await expect(page.getByText('detail 5')).toBeVisible();
  await expect(page.locator('#home')).toBeHidden();
  expect(log).toContain('home sleeps');

  log.length = 0;
  await run(page, 'tick()');
  expect(log).toEqual([]);

  await page.getByText('done').click();
  await rest(page);
  expect(log.sort()).toEqual(['done', 'home draws', 'home wakes']);
  await expect(page.locator('#home output')).toHaveText('1');
  expect(await page.evaluate('home.scrollTop')).toBe(5000);
});

test('a popup answers its caller, and the back key answers nothing', async ({ page }) => {
  await run(page, 'stack.push("/detail")');
  await page.getByText('ask').click();
  await page.getByText('yes').click();
  await expect(page.getByText('answer true')).toBeVisible();

  await page.getByText('ask').click();
  await rest(page);
  await page.goBack();
  await rest(page);
  await expect(page.getByText('answer undefined')).toBeVisible();
  expect(await routes(page)).toBe('/home /detail');
});

test('the second of two quick taps does not close the popup that the first has opened', async ({ page }) => {
  await run(page, 'stack.push("/detail")');
  await page.getByText('ask').dblclick();
  await rest(page);
  await expect(page.getByText('yes')).toBeVisible();
  await page
    .locator('section')
    .last()
    .click({ position: { x: 5, y: 300 } });
  await expect(page.getByText('answer undefined')).toBeVisible();
});

/** Taps two times at one place, or more, each when the one before has done all it does: quickly, however long that has taken. */
async function tapTwice(page: Page, { x, y }: { x: number; y: number }, times = 2) {
  const begin = await page.evaluate(() => performance.now());
  for (const time of Array.from({ length: times }, (_, i) => begin + i * 260)) {
    await page.evaluate(
      ([x, y, time]) => {
        const tap = new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1, clientX: x!, clientY: y! });
        Object.defineProperty(tap, 'timeStamp', { value: time });
        document.elementFromPoint(x!, y!)!.dispatchEvent(tap);
      },
      [x + 5, y + 5, time],
    );
    await rest(page);
  }
}

test('nor does it reach what lies below the page that the first has closed', async ({ page, log }) => {
  await run(page, 'home.onclick = () => console.log("home tapped"); stack.push("/detail")');
  const done = (await page.getByText('done').boundingBox())!;
  await tapTwice(page, done);
  expect(await routes(page)).toBe('/home');
  expect(log).not.toContain('home tapped');
  await page.waitForTimeout(700);
  await page.mouse.click(done.x + 5, done.y + 5);
  await expect.poll(() => log).toContain('home tapped');
});

test('nor does it follow a link there', async ({ page }) => {
  const look = 'position: absolute; inset: 0';
  await run(page, `home.insertAdjacentHTML("afterbegin", "<a href='#there' style='${look}'>link</a>")`);
  await run(page, 'stack.push("/detail")');
  await tapTwice(page, (await page.getByText('done').boundingBox())!);
  expect(await routes(page)).toBe('/home');
  expect(page.url()).not.toContain('#there');
});

test('nor does it reach the page that the first has opened', async ({ page }) => {
  await run(page, 'stack.push("/detail")');
  const done = (await page.getByText('done').boundingBox())!;
  await run(page, 'stack.pop(); home.onclick = () => stack.push("/detail")');
  await tapTwice(page, done);
  expect(await routes(page)).toBe('/home /detail');
});

test('nor do those who go on tapping answer what the first has opened: it may cost something', async ({ page }) => {
  await run(page, 'stack.push("/detail")');
  await tapTwice(page, (await page.getByText('ask').boundingBox())!, 3);
  await expect(page.getByText('yes')).toBeVisible();
});

for (const aside of [0, 200]) {
  test(`nor do those who have tapped ${aside} pixels aside while it was still coming`, async ({ page }) => {
    await run(page, 'stack.push("/detail")');
    const { x, y } = (await page.getByText('ask').boundingBox())!;
    await page.evaluate(
      async ([x, y, aside]) => {
        const begin = performance.now();
        const tap = (time: number, clientX: number) => {
          const click = new MouseEvent('click', { bubbles: true, detail: 1, clientX, clientY: y! });
          Object.defineProperty(click, 'timeStamp', { value: begin + time });
          document.elementFromPoint(clientX, y!)!.dispatchEvent(click);
        };
        tap(0, x!);
        await new Promise(requestAnimationFrame);
        tap(100, x! + aside!);
        while (stack.top!.phase !== 'open') await new Promise(requestAnimationFrame);
        tap(700, x! + aside!);
      },
      [x + 5, y + 5, aside],
    );
    await rest(page);
    await expect(page.getByText('yes')).toBeVisible();
  });
}

test('nor the popup that shows again below the one that they have closed', async ({ page }) => {
  await run(page, 'stack.push("/detail")');
  await page.getByText('ask').evaluate((ask: HTMLElement) => {
    for (let count = 0; count < 2; count++) ask.click();
  });
  await rest(page);
  await tapTwice(page, (await page.getByText('yes').last().boundingBox())!, 4);
  await expect(page.getByText('yes')).toHaveCount(1);
});

for (const isTapped of [true, false]) {
  const cause = isTapped ? 'a tap' : 'the back key';
  test(`nor does a tap elsewhere reach that one while ${cause} still moves the other out above it`, async ({
    page,
  }) => {
    await run(page, 'stack.push("/detail")');
    await page.getByText('ask').evaluate((ask: HTMLElement) => {
      for (let count = 0; count < 2; count++) ask.click();
    });
    await rest(page);
    const { x, y } = (await page.getByText('yes').last().boundingBox())!;
    await page.evaluate(
      async ({ x, y, isTapped }) => {
        const tap = (clientX: number, clientY: number) => {
          const click = new MouseEvent('click', { bubbles: true, detail: 1, clientX, clientY });
          document.elementFromPoint(clientX, clientY)!.dispatchEvent(click);
        };
        if (isTapped) tap(x, y + 100);
        else stack.back();
        for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
        tap(x, y);
      },
      { x: x + 5, y: y + 5, isTapped },
    );
    await rest(page);
    await expect(page.getByText('yes')).toHaveCount(1);
  });
}

for (const place of ['home', 'document.body']) {
  test(`nor does it reach what lies under a notice in ${place} that the first has closed`, async ({ page, log }) => {
    const close = 'event.stopPropagation(); this.remove()';
    const look = 'position: absolute; top: 0; left: 50%';
    await run(
      page,
      `${place}.insertAdjacentHTML("beforeend", "<button data-closer style='${look}' onclick='${close}'>close</button>");
      home.onclick = () => console.log("home tapped")`,
    );
    await tapTwice(page, (await page.getByText('close').boundingBox())!);
    await expect(page.getByText('close')).toHaveCount(0);
    expect(log).not.toContain('home tapped');
  });
}

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test(`nor does it answer that, with the preference ${reducedMotion} for motion`, async ({ page }) => {
    await page.emulateMedia({ reducedMotion });
    await run(page, 'stack.push("/detail")');
    await page.getByText('ask').evaluate(async (ask: HTMLElement) => {
      ask.click();
      for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
      // Where the answer stands.
      (document.elementFromPoint(innerWidth / 2, innerHeight / 2) as HTMLElement).click();
    });
    await rest(page);
    await page.getByText('yes').click();
    await expect(page.getByText('answer true')).toBeVisible();
  });
}

test('whoever goes on tapping the way back gets on', async ({ page }) => {
  for (let count = 0; count < 3; count++) await run(page, 'stack.push("/detail", { again: true })');
  await tapTwice(page, (await page.getByText('done').last().boundingBox())!, 5);
  expect(await routes(page)).toBe('/home');
});

test('what led away gets the focus back, with a frame only for those who came by keyboard', async ({ page }) => {
  await run(page, 'stack.push("/detail")');
  const ask = page.getByText('ask');
  const leaveAndReturn = async () => {
    await page.getByText('yes').waitFor();
    await rest(page);
    // As if to type.
    await page.keyboard.press('a');
    await page.goBack();
    await rest(page);
    await expect(ask).toBeFocused();
  };
  for (let time = 0; time < 2; time++) {
    await ask.click();
    await leaveAndReturn();
    await expect(ask).toHaveCSS('outline-style', 'none');
  }
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await leaveAndReturn();
  await expect(ask).toHaveCSS('outline-style', 'auto');

  // Where it is gone, as when another tab shows, the page has the focus.
  await ask.click();
  await page.getByText('yes').waitFor();
  await ask.evaluate(button => button.toggleAttribute('hidden'));
  await page.getByText('yes').click();
  await rest(page);
  await expect(page.locator('section').last()).toBeFocused();
});

test('the back key follows every change of the stack', async ({ page }) => {
  for (const [script, expected] of [
    ['stack.push("/home")', '/home'],
    ['stack.push("/home", { again: true })', '/home /home'],
    ['stack.push("/player"); stack.push("/player")', '/home /player'],
    ['stack.push("/nowhere")', '/home'],
    ['stack.push("/lost")', '/home'],
    ['stack.push("/broken")', '/home'],
    ['stack.replace("/matches")', '/matches'],
    ['stack.push("/player"); stack.push("/matches"); stack.popUntil("/home")', '/home'],
    ['stack.push("/player"); stack.pop(); stack.push("/matches")', '/home /matches'],
    ['stack.push("/player"); stack.replace("/matches"); stack.push("/player")', '/home /matches /player'],
  ] as const) {
    await test.step(script, async () => {
      await restart(page);
      await run(page, script);
      expect(await routes(page)).toBe(expected);

      await run(page, 'stack.push("/detail")');
      await page.goBack();
      await rest(page);
      await page.goForward();
      await rest(page);
      expect(await routes(page)).toBe(expected);
    });
  }
});

test('a reload starts over with a history to match', async ({ page }) => {
  await run(page, 'stack.push("/detail")');
  await restart(page);
  expect(await routes(page)).toBe('/home');

  // As a reload in the middle of a jump leaves it: this entry counts others that are gone.
  await page.evaluate(() => history.replaceState({ depth: 9 }, ''));
  await restart(page);
  await run(page, 'stack.push("/detail")');
  await page.goBack();
  await rest(page);
  expect(await routes(page)).toBe('/home');
});

test('the back key leaves the app only when its last page agrees', async ({ page, log }) => {
  await page.evaluate(() => (stack.top!.mayGoBack = () => false));
  await page.goBack();
  await rest(page);
  expect(await routes(page)).toBe('/home');

  await page.evaluate(() => (stack.top!.mayGoBack = () => true));
  await page.goBack();
  await expect.poll(() => log).toContain('exit');
  // There may be nothing behind the app.
  expect(await routes(page)).toBe('/home');
  await run(page, 'stack.push("/detail")');
  await page.goBack();
  await rest(page);
  expect(await routes(page)).toBe('/home');
});

test('the back key works on when the history has refused to follow', async ({ page }) => {
  await run(page, 'stack.push("/detail"); stack.push("/player"); stack.push("/matches")');
  await page.evaluate(() => {
    const refused = Promise.reject(new DOMException('refused', 'AbortError'));
    navigation.traverseTo = () => {
      Reflect.deleteProperty(navigation, 'traverseTo');
      return { committed: refused, finished: refused } as unknown as NavigationResult;
    };
    stack.pop();
  });
  await expect.poll(() => routes(page)).toBe('/home /detail /player');
  await page.goBack();
  await rest(page);
  expect(await routes(page)).toBe('/home /detail');
});
