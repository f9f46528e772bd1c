import { expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { footballDetail as match } from '../detail/footballDetail';
import { MatchDetailController } from '../detail/MatchDetailController';
import { footballRemark } from './footballRemark';
import { MatchIntelligenceController } from './MatchIntelligenceController';

test('the report comes with those from overseas, and stays when one of them does not come again', async () => {
  const backend = answerInProcess();
  const page = new Page('page', '/soccer/detail');
  const known = page.own(
    new MatchIntelligenceController(page.own(new MatchDetailController(match, 1, {})), footballRemark),
  );

  async function reload(report: unknown, overseas: unknown) {
    backend.trouble.next('/match/app-match-do/matchRemark', { body: JSON.stringify(report) });
    backend.trouble.next('/info/app-reveal/revealMatch', { body: JSON.stringify(overseas) });
    await known.intelligence.reload();
    return [known.intelligence.value?.homeNews, known.secretList.value?.map(({ title }) => title)];
  }
  const refusal = { c: 500 };
  expect(await reload(refusal, refusal)).toEqual([undefined, undefined]);
  expect(await reload({ c: 200, d: { homeNews: '连胜' } }, { c: 200, d: [{ title: '一' }] })).toEqual(['连胜', ['一']]);
  expect(await reload({ c: 200, d: { homeNews: '伤停' } }, refusal)).toEqual(['伤停', ['一']]);
  expect(await reload(refusal, { c: 200, d: [] })).toEqual(['伤停', []]);
});
