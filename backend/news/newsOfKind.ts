import { Call } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import { latestNews } from './News.ts';
import { newsInfo } from './newsInfo.ts';

/**
 * Finds something published lately by the fields that its page gets, and by the least number of its `comments`. True and
 * false ask only whether a field holds anything.
 */
export function newsOfKind(world: World, { comments = 0, ...wishes }: Record<string, unknown>) {
  const call = new Call(world, {});
  return latestNews(call).find(news => {
    const info: Record<string, unknown> = newsInfo(news, call);
    return (
      Number(info.commentNum) >= Number(comments) &&
      Object.entries(wishes).every(
        ([key, wish]) => (typeof wish === 'boolean' ? Boolean(info[key]) : info[key]) === wish,
      )
    );
  })?.id;
}
