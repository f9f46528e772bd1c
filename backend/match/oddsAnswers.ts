/*
 * Builds the three odds answers of one sport under a path prefix. Each finds the match by its id
 * first, so an unknown match is refused before odds are worked out, then passes the play's code on
 * to the odds functions.
 */
import { type Answers, type Call, type Params, Refusal } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import type { Fixtures } from './Fixtures.ts';
import { companiesOf, oddsHistory, oddsOf } from './oddsHistory.ts';

/** What the companies ask for the matches of one sport. */
export function oddsAnswers(prefix: string, fixturesOf: (world: World) => Fixtures): Answers {
  const matchOf = (params: Params, { world }: Call) => {
    const match = fixturesOf(world).find(params.integer('vtlMatchId'));
    if (!match) throw new Refusal(404, '比赛不存在');
    return match;
  };
  return {
    [`${prefix}/exponent`]: (params, call) => oddsOf(matchOf(params, call), params.integer('playType'), call.now),
    // Takes no time, as the offering companies depend on the fixture and play alone.
    [`${prefix}/companyArray`]: (params, call) => companiesOf(matchOf(params, call), params.integer('playType')),
    [`${prefix}/exponentInfo`]: (params, call) =>
      oddsHistory(matchOf(params, call), params.integer('playType'), params.integer('companyId'), call.now),
  };
}
