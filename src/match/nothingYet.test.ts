/*
 * Checks for several tabs of both sports that an answer of null data counts as loaded and not as
 * failed. Each row names a load and the paths it asks; the test makes those paths answer with
 * nothing, sets off the load and looks at its phase.
 */
import { expect, test } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { Page } from '../core/Page';
import { LqAnalysisController } from './analysis/LqAnalysisController';
import { ZqAnalysisController } from './analysis/ZqAnalysisController';
import { footballDetail } from './detail/footballDetail';
import { MatchDetailController } from './detail/MatchDetailController';
import { ZqLineupController } from './lineup/ZqLineupController';
import { LqLiveController } from './live/LqLiveController';
import { ZqLiveController } from './live/ZqLiveController';
import { footballRemark } from './remark/footballRemark';
import { MatchIntelligenceController } from './remark/MatchIntelligenceController';
import { LqLineupController } from './statistics/LqLineupController';

const page = new Page('page', '/soccer/detail');
/**
 * Shared by the rows that need a match; its head is never loaded here.
 */
const match = page.own(new MatchDetailController(footballDetail, 1, {}));
const [football, basketball] = ['/match/app-match-do', '/basketball/app-basketball-match-do'];

// The controllers are made while this table is built, before any test body runs, but the load
// under test is set off only by `look()`.
test.each([
  ['技术统计', [`${football}/technic`], new ZqLiveController(match).technic],
  ['阵容', [`${football}/lineup`], new ZqLineupController(match).lineups],
  ['情报', [`${football}/matchRemark`], new MatchIntelligenceController(match, footballRemark).intelligence],
  ['数据', [`${football}/analyseData`, '/data/app-do/standing'], new ZqAnalysisController(1).answers],
  ['篮球数据', [`${basketball}/teamMatchData`, `${basketball}/appTeamSimple`], new LqAnalysisController(1).answers],
  ['篮球赛况', [`${basketball}/detail`], new LqLiveController(1).detail],
  ['最佳球员', [`${basketball}/keyData`], new LqLineupController(1).leaders],
  ['伤禁', [`${basketball}/player/injury`], new LqLineupController(1).suspended],
])('%s of which the server has nothing yet have not failed', async (_, paths, load) => {
  const { trouble } = answerInProcess();
  // The code 200 with null data is a success without content, unlike a refusal. It must be in
  // place before `look()` asks.
  for (const path of paths) trouble.always(path, { body: '{"c":200,"d":null}' });
  await load.look();
  expect(load.phase).toBe('ready');
});
