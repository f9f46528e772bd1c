import { expect, type Locator } from '@playwright/test';
import { type Kit, test } from './kit.ts';

// One build for all.
test.describe.configure({ mode: 'default' });

/** Opens a sample at the top of the screen, and tells how high its content starts. */
async function openSample(kit: Kit, file: string, name: string) {
  await kit.open(file);
  const sample = kit.page.getByRole('region', { name, exact: true });
  await sample.evaluate(element => element.scrollIntoView());
  const top = await sample.evaluate(element => element.children[1]!.getBoundingClientRect().top);
  return { sample, top };
}

test('a list refreshes only when it has been pulled far enough', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'lists', 'RefreshList, short');
  const status = sample.getByRole('status');

  await kit.touch([[180, top + 100]], [[180, top + 260]]);
  await expect(status).toBeHidden();
  await kit.touch([[340, top + 100]], [[40, top + 320]]);
  await expect(status).toBeHidden();
  await expect(sample.getByText('第0次刷新 1')).toBeVisible();

  await kit.touch([[180, top + 100]], [[180, top + 330]]);
  await expect(status).toHaveText('正在刷新');
  const ball = sample.locator('[data-playing=true]');
  await expect(ball).toBeVisible();
  await expect(sample.getByText('第1次刷新 1')).toBeVisible();
  await expect(status).toBeHidden();
  await expect(ball).toBeHidden();
});

test('a list loads more as its end comes near, tells of each failure and keeps its rows', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'lists', 'PagedRows');
  const scrollToEnd = () => sample.locator('[data-scroller]').evaluate(list => (list.scrollTop = list.scrollHeight));

  await expect(sample.getByText('方案 1', { exact: true })).toBeVisible();
  // Somebody who flings it is at the new end as soon as there is one.
  const fling = await sample.locator('[data-scroller]').evaluateHandle(list => {
    const fling = new MutationObserver(() => (list.scrollTop = list.scrollHeight));
    fling.observe(list, { childList: true, subtree: true });
    return fling;
  });
  await scrollToEnd();
  await expect(sample.getByText('加载失败')).toBeVisible();
  await fling.evaluate(fling => fling.disconnect());

  await kit.touch([[180, top + 400]], [[180, top + 200]]);
  await expect(sample.getByText('没有更多内容了~')).toBeAttached();
  await scrollToEnd();
  await expect(sample.getByText('方案 35')).toBeVisible();

  await sample.locator('[data-scroller]').evaluate(list => (list.scrollTop = 0));
  const refresh = () => kit.touch([[180, top + 100]], [[180, top + 330]]);
  await refresh();
  await expect(sample.getByText('正在刷新')).toBeHidden();
  await refresh();
  await expect(kit.page.getByText('刷新失败，请稍后再试')).toBeVisible();
  await expect(sample.getByText('方案 1', { exact: true })).toBeVisible();
});

/** The first row that shows whole below the header, and how far below. */
const firstRow = (sample: Locator) =>
  sample.locator('[data-scroller]:visible').evaluate(list => {
    const top = list.getBoundingClientRect().top + 28;
    const rows = Array.from(list.querySelectorAll('[data-row]'), row => [
      row.textContent,
      row.getBoundingClientRect().top - top,
    ]);
    return rows.find(([, place]) => (place as number) >= 0);
  });

test('a long list stands still when rows come above it, also under the finger', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'lists', 'GroupedList');
  await kit.touch([[180, top + 450]], [[180, top + 100]], 300);
  const before = await firstRow(sample);
  expect(before![0]).not.toBe('比赛 0');
  await kit.tap('new rows above');
  expect(await firstRow(sample)).toEqual(before);
  await sample.locator('[data-scroller]').evaluate(list => (list.scrollTop = 60_000));
  await expect.poll(async () => (await firstRow(sample))?.[0]).toMatch(/比赛 5\d\d/);
});

test('a swipe changes the page, and a page that comes back is where it was', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'tabs', 'TabBar and Pager');
  const tab = (name: string) => sample.getByRole('tab', { name });
  await kit.touch([[180, top + 400]], [[180, top + 200]], 300);
  const before = await firstRow(sample);

  await kit.touch([[300, top + 300]], [[200, top + 300]], 100);
  await expect(tab('全部')).toHaveAttribute('aria-selected', 'true');
  await kit.touch([[320, top + 300]], [[40, top + 310]]);
  await expect(tab('进行中')).toHaveAttribute('aria-selected', 'true');
  const markerPlace = () =>
    sample.getByRole('tablist').evaluate(bar => bar.lastElementChild!.getBoundingClientRect().x);
  await expect.poll(markerPlace).toBeCloseTo((await tab('进行中').boundingBox())!.x, 0);
  await expect(sample.getByText('进行中 1', { exact: true })).toBeInViewport();
  await expect(sample.getByText('全部 3', { exact: true })).toBeHidden();

  await tab('全部').tap();
  await expect(sample.getByText('全部 3', { exact: true })).toBeInViewport();
  await expect(sample.getByText('进行中 1', { exact: true })).toBeHidden();
  expect(await firstRow(sample)).toEqual(before);
});

test('a tab that is tapped while a swipe still glides is the one that shows', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'tabs', 'TabBar and Pager');
  const pagesAside = () =>
    sample.locator('.pager').evaluate(({ scrollLeft, clientWidth, children }) => {
      const shown = Array.from(children).findIndex(page => page.getAttribute('aria-hidden') === 'false');
      return scrollLeft / clientWidth - shown;
    });
  for (const name of ['赛果', '赛程', '赛果']) {
    const tab = sample.getByRole('tab', { name });
    const { x, y } = (await tab.boundingBox())!;
    await sample.getByRole('tab', { name: '关注' }).tap();
    await expect(sample.getByText('关注 1', { exact: true })).toBeInViewport({ ratio: 1 });
    await kit.touch([[300, top + 300]], [[100, top + 300]]);
    await kit.touch([[x + 20, y + 20]]);
    await kit.page.waitForTimeout(1000);
    await expect(tab).toHaveAttribute('aria-selected', 'true');
    expect(await pagesAside()).toBeCloseTo(0, 2);
  }
});

test('a tab that is tapped in the last pixels of a swipe shows its page, and nothing of the next', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'tabs', 'NestedTabs');
  const tapped = sample.evaluate(element => {
    const pager = element.querySelector('.pager')!;
    const tab = element.querySelectorAll<HTMLElement>('[role=tab]')[3]!;
    return new Promise<void>(resolve => {
      const look = () => {
        const rest = pager.clientWidth - pager.scrollLeft;
        if (rest < 1 || rest > 5) return requestAnimationFrame(look);
        tab.click();
        resolve();
      };
      look();
    });
  });
  await kit.touch([[320, top + 400]], [[60, top + 400]]);
  await tapped;
  await kit.page.waitForTimeout(1000);
  const place = ({ scrollLeft, clientWidth }: HTMLElement) => scrollLeft / clientWidth;
  expect(await sample.locator('.pager').evaluate(place)).toBe(3);
});

test('a page can be swiped right after a tap on its tab, also where its width is no whole number', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'tabs', 'TabBar and Pager');
  // So narrow that five pages are as far from whole numbers as twenty on a phone.
  await sample.evaluate(element => void (element.style.width = '150.45px'));
  for (const name of ['进行中', '赛程']) {
    await sample.getByRole('tab', { name }).tap();
    await expect(sample.getByText(`${name} 1`, { exact: true })).toBeInViewport({ ratio: 1 });
  }
  await kit.touch([[140, top + 300]], [[40, top + 300]]);
  await expect(sample.getByRole('tab', { name: '赛果' })).toHaveAttribute('aria-selected', 'true');
});

test('a common header folds away over the lists, wherever the finger starts', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'tabs', 'NestedTabs');
  const tabsTop = () => sample.getByRole('tablist').evaluate(tabs => tabs.getBoundingClientRect().top);
  expect(await tabsTop()).toBe(top + 200);
  const score = sample.getByText('阿森纳 2:1 切尔西');
  await expect(score).toHaveCSS('opacity', '0');

  await kit.touch([[40, top + 180]], [[40, top + 80]], 300);
  const half = await tabsTop();
  expect(half).toBeLessThan(top + 150);
  await kit.touch([[320, top + 400]], [[40, top + 400]]);
  await expect(sample.getByText('全部 0', { exact: true })).toBeInViewport();
  expect(await tabsTop()).toBe(half);

  await kit.touch([[180, top + 500]], [[180, top + 200]], 300);
  expect(await tabsTop()).toBe(top + 44);
  await expect(score).toHaveCSS('opacity', '1');
  await kit.touch([[180, top + 120]], [[180, top + 580]], 300);
  await expect.poll(tabsTop).toBe(top + 200);
  await kit.touch([[40, top + 60]], [[40, top + 300]]);
  await expect(sample.getByText('正在刷新')).toBeVisible();
});

test('a list under a common header keeps its place while others show', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'tabs', 'NestedTabs');
  // As on most phones, a list can't stand exactly where the header has folded away.
  await sample.evaluate(element => void (element.style.zoom = '0.9'));
  const list = sample.locator('[aria-hidden=false] > [data-scroller]');
  const place = () => list.evaluate(({ scrollTop }) => scrollTop);
  const show = async (name: string) => {
    await sample.getByRole('tab', { name }).tap();
    await expect(list).toBeInViewport({ ratio: 0.99 });
  };
  await kit.touch([[180, top + 500]], [[180, top + 100]], 300);
  const before = await place();
  await show('赛程');
  await show('关注');
  expect(await place()).toBe(before);
  await kit.touch([[180, top + 60]], [[180, top + 30]], 300);
  expect(await place()).toBeGreaterThan(before);
});

test('banners go round', async ({ kit }) => {
  const { sample, top } = await openSample(kit, 'banner', 'BannerCarousel');
  const last = sample.getByRole('button', { name: /^德比大战/ });
  await expect(last).not.toBeInViewport();
  await kit.touch([[60, top + 60]], [[320, top + 60]]);
  await expect(last).toBeInViewport({ ratio: 0.9 });
  await kit.touch([[320, top + 60]], [[60, top + 60]]);
  await expect(sample.getByRole('button', { name: /^欧冠/ })).toBeInViewport({ ratio: 0.9 });
});
