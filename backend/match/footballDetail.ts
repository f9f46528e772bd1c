import { type Answers, type Call, type Params, Refusal } from '../world/Call.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { footballInfo } from './footballInfo.ts';
import { footballStatistics } from './footballStatistics.ts';
import { footballText } from './footballText.ts';
import { footballTimeline } from './footballTimeline.ts';

/** The match that a call is about; its id stands alone or under a key. */
export function footballMatch(params: Params, { world }: Call, key?: string) {
  const match = world.football.find(params.digits(key));
  if (!match) throw new Refusal(404, '比赛不存在');
  return match as FootballMatch;
}

/** What the page of a football match asks for. */
export const footballDetail: Answers = {
  '/match/app-match-do/info': (params, call) => footballInfo(footballMatch(params, call), call),

  /** The lines from a known one on, which comes again; all for 0, and for 1, which no line has. */
  '/match/app-match-do/textLive'(params, call) {
    const lines = footballText(footballMatch(params, call, 'vtlId'), call.now);
    return lines.filter(({ liveId }) => liveId >= params.integer('strategy'));
  },

  '/match/app-match-do/event': (params, call) => footballTimeline(footballMatch(params, call), call.now),

  '/match/app-match-do/technic': (params, call) => footballStatistics(footballMatch(params, call), call.now),
};
