import type { Figures } from '../match/Figures.ts';
import type { FootballMatch } from '../match/FootballMatch.ts';
import { goalKinds, kinds, redKinds, yellowKinds } from '../match/footballCourse.ts';
import type { Match } from '../match/Match.ts';
import { teamOf } from '../match/squads.ts';
import { type Ranking, total } from './rankings.ts';

/** What an event counts as for its player. */
const ofPlayer = [
  ['goals', [kinds.goal, kinds.penalty]],
  ['penalties', [kinds.penalty]],
  ['assists', [kinds.assist]],
  ['yellow', yellowKinds],
  ['red', redKinds],
  ['ownGoals', [kinds.ownGoal]],
] as const;

/** Adds what the teams of a match and their players have done in it. */
export function readFootball(match: Match, figures: Figures) {
  const { home, away } = match.fixture;
  const { moments } = (match as FootballMatch).course;
  const { events, spells } = (match as FootballMatch).cast;
  const sides = [away, home] as const;

  for (const isHome of [0, 1] as const) {
    const count = (kinds: readonly number[], side = isHome) =>
      moments.filter(moment => moment.isHome === side && kinds.includes(moment.kind)).length;
    const conceded = count(goalKinds, isHome ? 0 : 1);
    figures.add(sides[isHome], null, {
      played: 1,
      scored: count(goalKinds),
      conceded,
      unbeaten: conceded ? 0 : 1,
      corners: count([kinds.corner]),
      yellow: count(yellowKinds),
      red: count(redKinds),
    });
  }
  for (const [player, { isHome }] of spells) figures.add(sides[isHome], player, { played: 1 });
  for (const { kind, player } of events) {
    const counts = ofPlayer.filter(([, counted]) => (counted as readonly number[]).includes(kind));
    const team = teamOf(player.id) === home.id ? home : away;
    figures.add(team, player, Object.fromEntries(counts.map(([name]) => [name, 1])));
  }
}

export const footballRankings: readonly Ranking[] = [
  { name: '进球', of: 'player', columns: { 场次: total('played'), 点球: total('penalties'), 进球: total('goals') } },
  { name: '助攻', of: 'player', columns: { 场次: total('played'), 助攻: total('assists') } },
  { name: '黄牌', of: 'player', columns: { 场次: total('played'), 黄牌: total('yellow') } },
  { name: '红牌', of: 'player', columns: { 场次: total('played'), 红牌: total('red') } },
  { name: '乌龙球', of: 'player', columns: { 场次: total('played'), 乌龙球: total('ownGoals') } },
  { name: '出场', of: 'player', columns: { 场次: total('played') } },
  { name: '进球', of: 'team', columns: { 场次: total('played'), 进球: total('scored') } },
  { name: '失球', of: 'team', columns: { 场次: total('played'), 失球: total('conceded') } },
  { name: '零封', of: 'team', columns: { 场次: total('played'), 零封: total('unbeaten') } },
  { name: '角球', of: 'team', columns: { 场次: total('played'), 角球: total('corners') } },
  { name: '黄牌', of: 'team', columns: { 场次: total('played'), 黄牌: total('yellow') } },
  { name: '红牌', of: 'team', columns: { 场次: total('played'), 红牌: total('red') } },
];
