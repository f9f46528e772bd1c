import type { BasketballMatch } from '../match/BasketballMatch.ts';
import { fixturesOf, soccer, sportOf } from '../match/bySport.ts';
import type { FootballMatch } from '../match/FootballMatch.ts';
import { pastMatches } from '../match/histories.ts';
import type { Side } from '../match/Match.ts';
import { writePlace } from '../match/writePlace.ts';
import type { World } from '../world/World.ts';
import { formIn, writeForm } from './form.ts';
import { basketballInjury, footballInjury } from './injuries.ts';

/** Writes each point on a line of its own; null when there is none. */
export const linesOf = (...points: (string | false | null | undefined)[]) => points.filter(Boolean).join('\n') || null;

export const percent = (share: number) => `${Math.round(share * 100)}%`;

/** What speaks for and against one side of a match, as it stood at a time. */
export function notesOnSide(match: FootballMatch | BasketballMatch, isHome: Side, world: World, time: number) {
  const { home, away, homeChance } = match.fixture;
  const team = isHome ? home : away;
  const chance = isHome ? homeChance : 1 - homeChance;
  const fixtures = fixturesOf(world, sportOf(match));
  const last = pastMatches(fixtures, team, time, 20);
  const form = formIn(last.slice(0, 5), team, fixtures);
  const { played, won, lost, scored, conceded } = form;
  const isGood = won > lost;
  const standing = match.standingOf(team, time);
  const place = writePlace(match, team, time);
  const { absent } = match.lineups[isHome];
  const [injured] = absent.filter(({ kind }) => kind === 'injured');
  const isFootball = sportOf(match) === soccer;
  const average = (count: number) => `${(count / played).toFixed(1)}${isFootball ? '球' : '分'}`;

  return {
    news: linesOf(
      played > 0 && `${team.name}近${played}场${writeForm(form)}，${isGood ? '状态正佳' : '走势起伏'}`,
      place && `${team.name}${place}`,
      injured && `${injured.player.name}因${injured.reason}无缘本场比赛`,
    ),
    analysis: linesOf(
      place,
      played > 0 && `近${played}场场均得${average(scored)}，失${average(conceded)}`,
      `综合实力评估的胜算约为${percent(chance)}`,
    ),
    injury: linesOf(
      ...absent.map(absence =>
        isFootball ? footballInjury(absence, last as FootballMatch[]) : basketballInjury(absence),
      ),
    ),
    favourable: linesOf(
      isGood && `近况良好，近${played}场取得${won}场胜利`,
      standing?.mark === 'up' && `排名第${standing.rank}，士气高涨`,
      chance > 0.5 && (isHome ? '坐镇主场，有球迷助威' : '整体实力占优，客场作战也有底气'),
    ),
    unFavourable: linesOf(
      !isGood && played > 0 && `近${played}场输掉${lost}场，信心受到影响`,
      absent.length > 1 && `${absent.length}名球员缺阵，阵容不整`,
      standing?.mark === 'down' && `排名第${standing.rank}，压力较大`,
    ),
  };
}
