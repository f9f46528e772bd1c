import { jump, poster } from '../resources/entries.ts';
import { lists } from './channels.ts';

const banner = (title: string, picture: number, href?: string) => ({
  button: 'lbt',
  title,
  imgUrl: poster(picture),
  ...(href && { href }),
});
const entry = (title: string, token: number, href: string) => ({
  button: 'menu_item',
  title,
  imgUrl: `/pictures/token/${token}.svg`,
  href,
});
const collection = (key: string, token: number) => ({
  button: 'collection',
  title: lists.find(list => list.key === key)!.name,
  content: key,
  imgUrl: `/pictures/token/${token}.svg`,
});

const newPost = entry('发帖子', 20, jump('/post/new'));

/** What stands above the news of a list, besides hot matches. */
const extras: Readonly<Record<string, readonly object[]>> = {
  toutiao: [
    banner('周末焦点战前瞻：谁能笑到最后', 18, jump('/news/list', 'heji_jiaodian', { title: '焦点战' })),
    banner('', 14, jump('/expert/top')),
    banner('会员每日免费解锁方案', 18, jump('/vip/free')),
    collection('heji_jiaodian', 6),
    collection('heji_shipin', 15),
    collection('heji_beisai', 5),
    newPost,
    entry('专家榜', 6, jump('/expert/top')),
    entry('计划单', 8, jump('/expert', 2)),
    entry('大数据', 3, jump('/pick/ai')),
    entry('会员免费', 2, jump('/vip/free')),
  ],
  app_live: [banner('', 14, jump('/expert/top')), banner('', 16, jump('/pick/ai'))],
  lanqiu: [banner('', 12, jump('/expert/top', 1))],
  shequ: [newPost, entry('专家榜', 6, jump('/expert/top'))],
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
