import { pages } from '../../core/pages';

const tasks = '/home/task';

/** Leads from the market to the tasks: back to them, or to them in its place. */
export function earnMore() {
  const below = pages.openPages.at(-2);
  if (below?.name === tasks) pages.pop();
  else void pages.replace(tasks);
}
