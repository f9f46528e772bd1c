import type { UserHomeEntity } from './UserHomeEntity';

/** What a tab of a home page lists. */
export type ListType = 'all' | 'article' | 'video' | 'post' | 'soccer' | 'basket' | 'subscribe' | 'planForm';

interface HomeTab {
  type: ListType;
  title: string;
  /** Names the tab to whoever opens the page on it. */
  key: string;
  /** The switch that shows it. */
  shownBy?: keyof UserHomeEntity;
}

const homeTabs: readonly HomeTab[] = [
  { type: 'all', title: '全部', key: 'quanbu' },
  { type: 'article', title: '文章', key: 'wenzhang', shownBy: 'isArticle' },
  { type: 'video', title: '视频', key: 'shiping', shownBy: 'isVideo' },
  { type: 'post', title: '帖子', key: 'tiezi', shownBy: 'isPost' },
  { type: 'soccer', title: '足球专栏', key: 'zq', shownBy: 'isFoot' },
  { type: 'basket', title: '篮球专栏', key: 'lq', shownBy: 'isBasket' },
  { type: 'subscribe', title: '订阅', key: 'dingyue', shownBy: 'isIdea' },
  { type: 'planForm', title: '足球计划单', key: 'jihuadan', shownBy: 'isPlanList' },
];

export const tabsOf = (home: UserHomeEntity | null) =>
  home ? homeTabs.filter(({ shownBy }) => !shownBy || home[shownBy] === 1) : [];
