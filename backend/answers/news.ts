import type { Answers } from './Call.ts';

export const news: Answers = {
  '/info/app-do/list': () => ({ rows: [], total: 0 }),
};
