import type { Route } from '../../core/PageStack';

/** The pages of the bottom tabs by their routes. */
export const tabPages: Readonly<Record<string, Route['load']>> = {
  '/match': () => import('../../matches/list/MatchTabView'),
  '/expert': () => import('../../experts/ExpertTabView'),
  '/my': () => import('../../my/MyTabView'),
};
