/*
 * Checks that loads of match details, messages, contests and AI lists end as ready when the server
 * answers without data. Each row names the case, the paths that are to answer with null, and the
 * load that asks them. The test sets up those answers first, then lets the load look once and
 * reads its phase.
 */
import { expect, test } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { AiModelController } from '../ai/model/AiModelController';
import { KingHomeController } from '../contest/home/KingHomeController';
import { Loaded } from '../core/Loaded';
import { Page } from '../core/Page';
import { LqAnalysisController } from '../match/analysis/LqAnalysisController';
import { ZqAnalysisController } from '../match/analysis/ZqAnalysisController';
import { footballDetail } from '../match/detail/footballDetail';
import { MatchDetailController } from '../match/detail/MatchDetailController';
import { ZqLineupController } from '../match/lineup/ZqLineupController';
import { LqLiveController } from '../match/live/LqLiveController';
import { ZqLiveController } from '../match/live/ZqLiveController';
import { footballRemark } from '../match/remark/footballRemark';
import { MatchIntelligenceController } from '../match/remark/MatchIntelligenceController';
import { LqLineupController } from '../match/statistics/LqLineupController';
import { letterCalls } from '../messages/messageCalls';

const page = new Page('page', '/soccer/detail');
/**
 * One match serves the three football rows that need a match controller; the other rows take an id
 * of 1 or nothing.
 */
const match = page.own(new MatchDetailController(footballDetail, 1, {}));
const [football, basketball] = ['/match/app-match-do', '/basketball/app-basketball-match-do'];

// The controllers in these rows are created while the tests are being collected, before a test
// body runs. Only the load is handed on, so the test needs to know nothing of the controller
// behind it.
test.each([
  ['技术统计', [`${football}/technic`], new ZqLiveController(match).technic],
  ['阵容', [`${football}/lineup`], new ZqLineupController(match).lineups],
  ['情报', [`${football}/matchRemark`], new MatchIntelligenceController(match, footballRemark).intelligence],
  ['数据', [`${football}/analyseData`, '/data/app-do/standing'], new ZqAnalysisController(1).answers],
  ['篮球数据', [`${basketball}/teamMatchData`, `${basketball}/appTeamSimple`], new LqAnalysisController(1).answers],
  ['篮球赛况', [`${basketball}/detail`], new LqLiveController(1).detail],
  ['最佳球员', [`${basketball}/keyData`], new LqLineupController(1).leaders],
  ['伤禁', [`${basketball}/player/injury`], new LqLineupController(1).suspended],
  ['未读消息', ['/info/info-user-letter-do/readCount'], new Loaded(letterCalls.countUnread)],
  ['预测King', ['/activity/app-ag-match/match/list'], new KingHomeController().strip.opening],
  ['冷门监测', ['/ai/app/blListWithDay'], new AiModelController('bl').strip.opening],
])('if the server has nothing for %s, that is no failure', async (_, paths, load) => {
  const { trouble } = answerInProcess();
  // The answer arrives and parses, but its d is null. A load with two paths gets this from both
  // before it looks, so neither can fill in for the other.
  for (const path of paths) trouble.always(path, { body: '{"c":200,"d":null}' });
  await load.look();
  expect(load.phase).toBe('ready');
});
