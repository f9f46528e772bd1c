import type { Answers, Call } from '../world/Call.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';

/** An entry of a resource list, and the key of that list. */
interface Offer {
  list: string;
  id: number;
  title?: string;
  button: string;
  content?: string;
  imgUrl?: string;
  href: string;
}

/** The names of what the server has on offer now. */
export const onOffer = kept((_: World) => new Set<string>());

/** What the server can put in the reader's way, or before the news. It is off until `onOffer(world)` names it. */
const offers = (page: string): Record<string, Offer> => ({
  popup: {
    list: 'app_start',
    id: 101,
    button: 'dialog',
    content: '{"route":"/match","duration":"86400","content":"用户协议已更新，现在查看？"}',
    href: page,
  },
  picturePopup: {
    list: 'app_start',
    id: 102,
    title: '新赛季开幕',
    button: 'dialog',
    imgUrl: '/pictures/popup.svg',
    content: '{"route":"/match","btnTop":250.0,"btnHeight":100.0}',
    href: page,
  },
  loginPopup: {
    list: 'app_login',
    id: 103,
    button: 'dialog',
    content: '{"route":"/match","duration":"0","content":"欢迎回来，看看账号安全提示？"}',
    href: page,
  },
  floatAd: {
    list: 'app_ads_float',
    id: 104,
    title: '新人礼包',
    button: '/match',
    imgUrl: '/pictures/gift.svg',
    href: page,
  },
  matchesFirst: { list: 'app_start', id: 106, title: 'initial_navigation_index', button: '', href: 'bisai' },
  startPage: { list: 'app_start', id: 105, button: 'start_h5', content: '{"inApp":1}', href: page },
});

/** The entries that are on in a resource list. */
export const offered = (key: string, { headers, world }: Call) =>
  Object.entries(offers(`http://${headers.host}/html/serviceAgreement.html`)).flatMap(([name, { list, ...entry }]) =>
    list === key && onOffer(world).has(name) ? entry : [],
  );

export const versions: Answers = {
  '/resource/app-do/version': (params, { headers, world }) => ({
    apkUrl: `https://${headers.host}/Morvane.apk`,
    force: 0,
    latestVersion: onOffer(world).has('update') ? '9.0.0' : params.text('version'),
    needUpdate: onOffer(world).has('update') ? 1 : 0,
    updateDesc: '<p>1. 比分更新更快</p><p>2. 修复已知问题</p>',
  }),
};
