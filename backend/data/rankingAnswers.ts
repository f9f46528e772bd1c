import type { Fixtures } from '../match/Fixtures.ts';
import type { Answer, Answers } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import { basketballRankings } from './basketballRankings.ts';
import { figuresIn } from './figuresIn.ts';
import { footballRankings } from './footballRankings.ts';
import { kindsOf, type Ranking, rank } from './rankings.ts';
import { isWatched, seasonOf } from './seasons.ts';

/** What is ranked in the seasons of a sport. Some of its leagues have nothing. */
function answersOf(path: string, fixturesOf: (world: World) => Fixtures, rankings: readonly Ranking[]): Answers {
  const kinds =
    (of: Ranking['of']): Answer =>
    (params, call) => {
      const { league } = seasonOf(fixturesOf(call.world), params, call, 'vtlLeagueId');
      return isWatched(league) ? kindsOf(rankings, of) : { searchTypes: [] };
    };
  const ranking: Answer = (params, call) => {
    const fixtures = fixturesOf(call.world);
    const season = seasonOf(fixtures, params, call, 'vtlLeagueId');
    return rank(rankings, figuresIn(season, fixtures, call.now), params);
  };
  return {
    [`${path}/teamStruct`]: kinds('team'),
    [`${path}/playerStruct`]: kinds('player'),
    [`${path}/team`]: ranking,
    [`${path}/player`]: ranking,
  };
}

export const rankingAnswers: Answers = {
  ...answersOf('/data/app-channel-do', world => world.football, footballRankings),
  ...answersOf('/basketball/app-basketball-data-do', world => world.basketball, basketballRankings),
};
