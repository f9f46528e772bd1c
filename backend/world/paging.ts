import { type Params, Refusal } from './Call.ts';

/** The rows of the page that a call asks for. */
export function pageOf<T>(params: Params, all: readonly T[]) {
  const [page, size] = [params.integer('page'), params.integer('pageSize')];
  if (page < 1 || size < 1) throw new Refusal(400, '参数错误：page');
  return all.slice((page - 1) * size, page * size);
}

/** The page that a call asks for, as most lists answer it: `write` makes the rows, and only those of the page. */
export const paged = <T>(params: Params, all: readonly T[], write: (item: T) => unknown) => ({
  rows: pageOf(params, all).map(item => write(item)),
  total: all.length,
});
