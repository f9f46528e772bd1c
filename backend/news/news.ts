import type { Answers } from '../world/Call.ts';

export const news: Answers = {
  '/info/app-do/list': () => ({ rows: [], total: 0 }),
};
