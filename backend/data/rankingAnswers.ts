import { type Figures, figuresOf } from '../match/Figures.ts';
import type { Fixtures } from '../match/Fixtures.ts';
import type { Match } from '../match/Match.ts';
import type { RoundSums } from '../match/RoundSums.ts';
import type { Season } from '../match/Season.ts';
import type { Answer, Answers } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import { basketballRankings, readBasketball } from './basketballRankings.ts';
import { footballRankings, readFootball } from './footballRankings.ts';
import { kindsOf, type Ranking, rank } from './rankings.ts';
import { isWatched, seasonOf } from './seasons.ts';

/** The sums of the seasons that somebody has asked for. */
const sums = new WeakMap<Season, RoundSums<Figures>>();

/** What is ranked in the seasons of a sport. Some of its leagues have nothing. */
function answersOf(
  path: string,
  fixturesOf: (world: World) => Fixtures,
  rankings: readonly Ranking[],
  read: (match: Match, figures: Figures) => void,
): Answers {
  const kinds =
    (of: Ranking['of']): Answer =>
    (params, call) => {
      const { league } = seasonOf(fixturesOf(call.world), params, call, 'vtlLeagueId');
      return isWatched(league) ? kindsOf(rankings, of) : { searchTypes: [] };
    };
  const ranking: Answer = (params, call) => {
    const fixtures = fixturesOf(call.world);
    const season = seasonOf(fixtures, params, call, 'vtlLeagueId');
    const figures = sums.get(season) ?? figuresOf(season, fixtures, read);
    sums.set(season, figures);
    return rank(rankings, figures.at(call.now), params);
  };
  return {
    [`${path}/teamStruct`]: kinds('team'),
    [`${path}/playerStruct`]: kinds('player'),
    [`${path}/team`]: ranking,
    [`${path}/player`]: ranking,
  };
}

export const rankingAnswers: Answers = {
  ...answersOf('/data/app-channel-do', world => world.football, footballRankings, readFootball),
  ...answersOf('/basketball/app-basketball-data-do', world => world.basketball, basketballRankings, readBasketball),
};
