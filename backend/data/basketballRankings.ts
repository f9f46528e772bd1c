import type { BasketballMatch } from '../match/BasketballMatch.ts';
import { boxScore, countAll, totalsOf } from '../match/basketballBox.ts';
import type { Figures } from '../match/Figures.ts';
import type { Match } from '../match/Match.ts';
import { average, type Ranking, total } from './rankings.ts';

/** Adds the box scores of a match, apart for each part of the season and for those at home and away. */
export function readBasketball(match: Match, figures: Figures) {
  const { home, away, part } = match.fixture;
  const end = Number.POSITIVE_INFINITY;
  const lines = countAll(match as BasketballMatch, end);
  const scores = ([0, 1] as const).map(side => boxScore(match as BasketballMatch, side, end, lines));
  const totals = scores.map(totalsOf);
  for (const [isHome, team] of [away, home].entries()) {
    const [own, { points: conceded }] = [totals[isHome]!, totals[1 - isHome]!];
    const place = `${part} ${isHome ? 'home' : 'away'}`;
    figures.add(team, null, { ...own, conceded, played: 1, won: own.points > conceded ? 1 : 0 }, place);
    for (const { player, isStarter, isOnCourt, ...line } of scores[isHome]!) {
      if (line.minutes) figures.add(team, player, { ...line, played: 1 }, place);
    }
  }
}

const ofPlayer = (name: string, figure: string): Ranking => ({
  name,
  of: 'player',
  columns: { 球队: ({ team }) => team.name, 场次: total('played'), 场均: average(figure) },
});

const ofTeam = (name: string, figure: string): Ranking => ({
  name,
  of: 'team',
  columns: { 场次: total('played'), 场均: average(figure) },
});

export const basketballRankings: readonly Ranking[] = [
  ofPlayer('得分', 'points'),
  ofPlayer('篮板', 'rebounds'),
  ofPlayer('助攻', 'assists'),
  ofPlayer('抢断', 'steals'),
  ofPlayer('盖帽', 'blocks'),
  ofPlayer('失误', 'turnovers'),
  {
    name: '三分球',
    of: 'player',
    columns: { 场次: total('played'), 出手: total('threePointsTotal'), 命中: total('threePointsScored') },
  },
  ofTeam('得分', 'points'),
  ofTeam('失分', 'conceded'),
  ofTeam('篮板', 'rebounds'),
  ofTeam('助攻', 'assists'),
  ofTeam('抢断', 'steals'),
  ofTeam('盖帽', 'blocks'),
  ofTeam('失误', 'turnovers'),
];
