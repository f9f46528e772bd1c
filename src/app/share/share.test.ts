import { expect, test, vi } from 'vitest';
import { settings } from '../../platform/settings';
import { ShareEntity } from './ShareEntity';
import { readShare, shareLink, shareThumb } from './share';

test('reads a record, its JSON and its text alike', () => {
  const json = { title: '活动', url: 'a' };
  for (const args of [new ShareEntity(json), json, JSON.stringify(json)]) {
    expect(readShare(args)).toMatchObject({ ...json, shownContent: 'Morvane，专业体育比分预测平台' });
  }
  for (const args of [undefined, null, 5, '{', { url: 5 }]) expect(readShare(args)).toBeNull();
});

test.each([
  [null, ''],
  ['/a?id=UserId', '/a?id=7'],
  ['https://a.cn/?id=UserId&t=Token&u=Token', 'https://a.cn/?id=7&t=&u=Token'],
])('%s is shared as %s', (url, link) => {
  expect(shareLink(url, '7')).toBe(link.startsWith('https') ? link : settings.siteUrl + link);
});

test("a logo that can't be loaded gives way to the app's own", async () => {
  const own = new Response('own', { headers: { 'Content-Type': 'image/png' } });
  vi.stubGlobal('fetch', async (url: string) => (url.includes('vtl_logo') ? own : new Response('', { status: 404 })));
  expect(await (await shareThumb('https://a.cn/lost.png')).text()).toBe('own');
});
