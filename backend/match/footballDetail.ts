import { type Answers, type Call, type Params, refuseMissing } from '../world/Call.ts';
import { isCovered } from './coverage.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { footballHistories } from './footballHistories.ts';
import { footballInfo } from './footballInfo.ts';
import { footballLineups } from './footballLineups.ts';
import { footballPlayerCard } from './footballPlayerCard.ts';
import { footballStandings } from './footballStandings.ts';
import { footballStatistics } from './footballStatistics.ts';
import { footballText } from './footballText.ts';
import { footballTimeline } from './footballTimeline.ts';

/** The match that a call is about; its id stands alone or under a key. */
export function footballMatch(params: Params, { world }: Call, key?: string) {
  const match = world.football.find(params.digits(key));
  if (!match) refuseMissing('比赛不存在');
  return match as FootballMatch;
}

/** What the page of a football match asks for. */
export const footballDetail: Answers = {
  '/match/app-match-do/info': (params, call) => footballInfo(footballMatch(params, call), call),

  /** The lines from a known one on, which comes again; all for 0, and for 1, which no line has. */
  '/match/app-match-do/textLive'(params, call) {
    const known = params.integer('strategy');
    return footballText(footballMatch(params, call, 'vtlId'), call.now).filter(({ liveId }) => liveId >= known);
  },

  '/match/app-match-do/event': (params, call) => footballTimeline(footballMatch(params, call), call.now),

  '/match/app-match-do/technic'(params, call) {
    const match = footballMatch(params, call);
    if (!match.length || !match.hasBegun(call.now)) return { topDetail: [], technicDetail: [] };
    const statistics = footballStatistics(match, call.now);
    if (isCovered(match.fixture, 'statistics')) return statistics;
    // The lists tell these of every match.
    return { topDetail: statistics.topDetail.filter(({ kind }) => [6, 11, 13].includes(kind)), technicDetail: [] };
  },
  '/match/app-match-do/lineup': (params, call) => footballLineups(footballMatch(params, call), call),

  '/match/app-match-do/player/technic': (params, call) =>
    footballPlayerCard(footballMatch(params, call, 'matchId'), params.integer('playerId'), call.now),

  '/match/app-match-do/analyseData': (params, call) => footballHistories(footballMatch(params, call), call),

  '/data/app-do/standing': (params, call) => footballStandings(footballMatch(params, call), call),
};
