/*
 * Answers the calls of a basketball match page. Each handler first finds its match through
 * basketballMatch, then hands it on with the side or the time to the module that builds the
 * answer. The calls name the match's id differently, so each passes its own key.
 */
import { type Answers, type Call, type Params, refuseMissing } from '../world/Call.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { basketballComparison } from './basketballComparison.ts';
import { basketballHistories } from './basketballHistories.ts';
import { basketballFacts, basketballInfo } from './basketballInfo.ts';
import { basketballAbsences, basketballLeaders, basketballLines, tellBasketball } from './basketballRecords.ts';

/** The match that a call is about. */
export function basketballMatch(params: Params, { world }: Call, key: string) {
  // The handlers use the match without a check of their own, so an unknown id has to end here.
  const match = world.basketball.find(params.digits(key));
  if (!match) refuseMissing('比赛不存在');
  return match as BasketballMatch;
}

const path = '/basketball/app-basketball-match-do';

/** What the page of a basketball match asks for. */
export const basketballDetail: Answers = {
  [`${path}/head`]: (params, call) => basketballInfo(basketballMatch(params, call, 'matchVtlId'), call),

  [`${path}/detail`](params, call) {
    const match = basketballMatch(params, call, 'matchVtlId');
    // needPeriod is the number of periods begun, 0 before the match. What tellBasketball returns
    // comes last and would replace a field of the same name.
    return {
      ...basketballFacts(match, call),
      matchId: match.fixture.id,
      needPeriod: match.begun(call.now).length,
      ...tellBasketball(match, call.now),
    };
  },

  // Side 0 is the away team and 1 the home team, as in the line-ups. Both are null as long as
  // nobody tells who played.
  [`${path}/keyData`](params, call) {
    const match = basketballMatch(params, call, 'matchId');
    return {
      awayPlayerInfo: basketballLeaders(match, 0, call.now),
      homePlayerInfo: basketballLeaders(match, 1, call.now),
    };
  },

  // The call numbers the home team 1; any other teamType gives the away team.
  [`${path}/player/technic`]: (params, call) =>
    basketballLines(basketballMatch(params, call, 'matchId'), params.integer('teamType') === 1 ? 1 : 0, call.now),

  [`${path}/player/injury`](params, call) {
    const match = basketballMatch(params, call, 'matchId');
    return {
      awayTeamInfo: basketballAbsences(match, 0, call.now),
      homeTeamInfo: basketballAbsences(match, 1, call.now),
    };
  },

  [`${path}/teamMatchData`]: (params, call) => basketballHistories(basketballMatch(params, call, 'vtlMatchId'), call),

  [`${path}/appTeamSimple`]: (params, call) => basketballComparison(basketballMatch(params, call, 'vtlMatchId'), call),
};
