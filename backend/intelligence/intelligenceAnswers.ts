import { basketballMatch } from '../match/basketballDetail.ts';
import { findMatch } from '../match/bySport.ts';
import { footballMatch } from '../match/footballDetail.ts';
import { type Answers, Refusal } from '../world/Call.ts';
import { paged } from '../world/paging.ts';
import { remark } from './remark.ts';
import { currentReports, reportsOn, writeReport } from './reports.ts';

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

  /** All reports (0), those on matches that are not over (1), or on those that are (2). */
  '/info/app-reveal/revealList'(params, call) {
    const type = params.object('data').integer('type');
    const reports = currentReports(call).filter(({ match }) => !type || match.isOver(call.now) === (type === 2));
    return paged(params, reports, report => writeReport(report, call));
  },
};
