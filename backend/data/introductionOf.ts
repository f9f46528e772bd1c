import { type League, leagueSize } from '../match/leagues.ts';
import { finalists } from './zones.ts';

/** What is told of a large league, with a picture if it is one of the first level. */
export function introductionOf(league: League) {
  const { id, name, fullName = name, level } = league;
  if (level === 'small') return null;
  const picture = level === 'first' ? `<p><img src="/pictures/league/${id}.svg" width="72" alt="${name}"></p>` : '';
  return `<div>${picture}<p>${fullName}是球迷关注度最高的赛事之一。${planOf(league)}</p><p>赛程如有调整，以官方公布为准。</p></div>`;
}

function planOf({ cup, groups, knockOuts }: League) {
  if (cup) return groups ? '比赛先进行小组赛，再以淘汰赛产生冠军。' : '比赛采用淘汰制，最后两队争夺冠军。';
  const end = knockOuts ? `常规赛前${finalists}名进入季后赛争夺冠军` : '赛季结束时排名第一者夺冠';
  return `共有${leagueSize}支球队参加，各队两两相遇，主客场次数相同，${end}。`;
}
