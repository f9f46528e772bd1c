import { posterAddress, signAddress } from '../pictures/addresses.ts';
import type { Sign } from '../pictures/sign.ts';
import { jump } from '../resources/entries.ts';
import { lists } from './channels.ts';

const banner = (title: string, imgUrl: string, href: string) => ({ button: 'lbt', title, imgUrl, href });
const entry = (title: string, sign: Sign, href: string) => ({
  button: 'menu_item',
  title,
  imgUrl: signAddress(sign),
  href,
});
const collection = (key: string, sign: Sign) => ({
  button: 'collection',
  title: lists.find(list => list.key === key)!.name,
  content: key,
  imgUrl: signAddress(sign),
});

const newPost = entry('发帖子', 'post', jump('/post/new'));

/** What stands above the news of a list, besides hot matches. */
const extras: Readonly<Record<string, readonly object[]>> = {
  toutiao: [
    banner(
      '周末焦点战前瞻：谁能笑到最后',
      '/pictures/nextMatch.svg',
      jump('/news/list', 'heji_jiaodian', { title: '焦点战' }),
    ),
    banner('', posterAddress('records'), jump('/expert/top')),
    banner('会员每日免费解锁方案', '/pictures/freePlans.svg', jump('/vip/free')),
    collection('heji_jiaodian', 'focus'),
    collection('heji_shipin', 'video'),
    collection('heji_beisai', 'cup'),
    newPost,
    entry('专家榜', 'ranking', jump('/expert/top')),
    entry('计划单', 'planForm', jump('/expert', 2)),
    entry('大数据', 'data', jump('/pick/ai')),
    entry('会员免费', 'free', jump('/vip/free')),
  ],
  app_live: [
    banner('', posterAddress('records'), jump('/expert/top')),
    banner('', posterAddress('models'), jump('/pick/ai')),
  ],
  lanqiu: [banner('', posterAddress('basketballExperts'), jump('/expert/top', 1))],
  shequ: [newPost, entry('专家榜', 'ranking', jump('/expert/top'))],
};

/** The resource list of each class and collection; the entry "config" says which news it lists. */
export const newsResources = lists.map(({ key, hotMatch = false, hotExpert = false }, i) => {
  const settings = { infoClassId: i + 1, hotMatch, hotExpert, sportsId: key === 'lanqiu' ? 2 : 1 };
  const config = { button: 'config', content: JSON.stringify(settings) };
  return [key, [config, ...(extras[key] ?? [])]] as const;
});

/** What is announced above the news. */
export const newsAnnouncements = [
  { button: 'toutiao', title: '社区公约更新：文明发言，共同维护看球氛围' },
  { button: 'toutiao', title: '会员日福利进行中，点击查看', href: jump('/home/vip') },
  { button: 'shequ', title: '发帖请勿包含广告和联系方式' },
];
