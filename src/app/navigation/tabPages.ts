import type { Route } from '../../core/Route';

/** The pages of the bottom tabs by their routes. */
export const tabPages: Readonly<Record<string, Route['load']>> = {
  '/home': () => import('../../news/home/HomePage'),
  '/match': () => import('../../matches/list/MatchTabView'),
  '/expert': () => import('../../experts/ExpertTabView'),
  '/data': () => import('../../data/centre/DataTabPage'),
  '/my': () => import('../../my/MyTabView'),
};
