import type { League } from '../match/leagues.ts';

/** What is told of a large league, with a picture if it is one of the first level. */
export function introductionOf({ id, name, level, cup }: League) {
  if (level === 'small') return null;
  const picture = level === 'first' ? `<p><img src="/pictures/league/${id}.svg" width="72" alt="${name}"></p>` : '';
  const plan = cup
    ? '比赛先决出各组名次，再以淘汰赛产生冠军。'
    : '共有24支球队参加，各队两两相遇，主客场次数相同，赛季结束时积分最高者夺冠。';
  return `<div>${picture}<p>${name}是球迷关注度最高的赛事之一。${plan}</p><p>赛程如有调整，以官方公布为准。</p></div>`;
}
