import { basketballMatch } from '../match/basketballDetail.ts';
import { footballMatch } from '../match/footballDetail.ts';
import { findMatch } from '../plans/matches.ts';
import { type Answers, Refusal } from '../world/Call.ts';
import { remark } from './remark.ts';
import { reportsOn, writeReport } from './reports.ts';

/** What is known of matches before they begin, and what is reported from overseas. */
export const intelligenceAnswers: Answers = {
  '/match/app-match-do/matchRemark': (params, call) => remark(footballMatch(params, call), call),

  '/basketball/app-basketball-match-do/teamRemark': (params, call) =>
    remark(basketballMatch(params, call, 'matchId'), call),

  '/info/app-reveal/revealMatch'(params, call) {
    const match = findMatch(call.world, params.integer('matchId'));
    if (!match) throw new Refusal(404, '比赛不存在');
    return reportsOn(match)
      .filter(({ publishedAt }) => publishedAt <= call.now)
      .map(report => writeReport(report, call));
  },
};
