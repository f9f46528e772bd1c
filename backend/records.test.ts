/*
 * Checks that the replies of the back end fit the records with which the app reads them. Each test
 * opens a back end of its own with a fixed clock and a logged-in user, calls the paths of one area
 * and passes the rows through the app's own types. Ids found in one reply serve as parameters of
 * the next, so lists and their details are tested together. Where a record could silently drop or
 * misread parts, the test also compares lengths, sums or states.
 */
import { expect, test } from 'vitest';
import { AiMatchModelEntity } from '../src/ai/AiMatchModelEntity.ts';
import { AiModuleEntity, AiOpenStateEntity } from '../src/ai/AiModuleEntity.ts';
import { AiPayInfoEntity } from '../src/ai/AiPayInfoEntity.ts';
import { AiBarModelEntity } from '../src/ai/detail/AiBarModelEntity.ts';
import { AiLineModelEntity } from '../src/ai/detail/AiLineModelEntity.ts';
import { AiRadarModelEntity } from '../src/ai/detail/AiRadarModelEntity.ts';
import { AiComboListEntity, AiModelDataEntity } from '../src/ai/model/AiModelDataEntity.ts';
import { AiHitRateEntity, AiInfoGroupEntity } from '../src/ai/model/AiStatistics.ts';
import { KingHistoryEntity } from '../src/contest/history/KingHistoryEntity.ts';
import { KingHomeEntity } from '../src/contest/home/KingHomeEntity.ts';
import { KingNoticeEntity } from '../src/contest/home/KingNoticeEntity.ts';
import { KingCountsEntity, KingMatchEntity } from '../src/contest/KingMatchEntity.ts';
import { KingRankEntity } from '../src/contest/ranks/KingRankEntity.ts';
import { object, readerOf, type Type } from '../src/core/record.ts';
import { ExpertEntity } from '../src/experts/ExpertEntity.ts';
import { ExpertRankEntity } from '../src/experts/ExpertRankEntity.ts';
import { HotExpertEntity } from '../src/experts/HotExpertEntity.ts';
import { ExpertRateEntity, ExpertRecordEntity } from '../src/experts/home/ExpertRecordEntity.ts';
import { mixedPublications } from '../src/experts/home/Publication.ts';
import { SubsArticleItemEntity } from '../src/experts/home/SubsArticleItemEntity.ts';
import { UserHomeEntity } from '../src/experts/home/UserHomeEntity.ts';
import { RankOptionEntity } from '../src/experts/RankOptionEntity.ts';
import { TopExpertEntity } from '../src/experts/TopExpertEntity.ts';
import { FeedbackEntity } from '../src/help/feedback/FeedbackEntity.ts';
import { HelpQuestionEntity } from '../src/help/HelpQuestionEntity.ts';
import { QuestionTypeEntity } from '../src/help/QuestionTypeEntity.ts';
import { SecretInfoEntity } from '../src/intelligence/SecretInfoEntity.ts';
import { SecretPriceEntity } from '../src/intelligence/SecretPriceEntity.ts';
import { LqTeamCompareEntity } from '../src/match/analysis/LqTeamCompareEntity.ts';
import { LqTeamMatchDataEntity } from '../src/match/analysis/LqTeamMatchDataEntity.ts';
import { ZqAnalyseDataEntity } from '../src/match/analysis/ZqAnalyseDataEntity.ts';
import { ZqMatchStandingEntity } from '../src/match/analysis/ZqMatchStandingEntity.ts';
import { BbDetailHeadInfoEntity } from '../src/match/detail/BbDetailHeadInfoEntity.ts';
import { BbMatchDetailEntity, matchDetail } from '../src/match/detail/BbMatchDetailEntity.ts';
import { MatchOddsCompanyEntity, MatchOddsDetailEntity, MatchOddsEntity } from '../src/match/odds/MatchOddsEntity.ts';
import { MatchIntelligenceEntity } from '../src/match/remark/MatchIntelligenceEntity.ts';
import { LqKeyDataEntity } from '../src/match/statistics/LqKeyDataEntity.ts';
import { LqPlayerTechnicEntity } from '../src/match/statistics/LqPlayerTechnicEntity.ts';
import { LqSuspendEntity } from '../src/match/statistics/LqSuspendEntity.ts';
import { PurchaseType } from '../src/my/orders/PurchaseType.ts';
import { CollectionEntity } from '../src/news/collection/CollectionEntity.ts';
import { NewsEntity } from '../src/news/NewsEntity.ts';
import { MyCouponEntity } from '../src/payments/coupons/MyCouponEntity.ts';
import { CoinDetailEntity } from '../src/payments/history/CoinDetailEntity.ts';
import { CoinRecordEntity } from '../src/payments/history/CoinRecordEntity.ts';
import { RechargeItemEntity } from '../src/payments/recharge/RechargeItemEntity.ts';
import { UsableCouponEntity } from '../src/payments/UsableCouponEntity.ts';
import { VipInfoEntity } from '../src/payments/vip/VipInfoEntity.ts';
import { ExpertPlanFormEntity } from '../src/plans/ExpertPlanFormEntity.ts';
import { PlanFormDetailEntity, PlanFormEntity } from '../src/plans/PlanFormEntity.ts';
import { PlanMatchPlaysEntity } from '../src/plans/PlanMatchPlaysEntity.ts';
import { PlanSearchParamsEntity } from '../src/plans/PlanSearchParamsEntity.ts';
import { Rows } from '../src/plans/Rows.ts';
import { PointsRecordEntity } from '../src/points/history/PointsRecordEntity.ts';
import { PointsGoodsEntity } from '../src/points/market/PointsGoodsEntity.ts';
import { PointsTaskInfoEntity } from '../src/points/tasks/PointsTaskEntity.ts';
import { kinds } from '../src/search/kinds.ts';
import { SubsArticleEntity } from '../src/subscriptions/SubsArticleEntity.ts';
import { SubsExpertEntity } from '../src/subscriptions/SubsExpertEntity.ts';
import { models } from './ai/models.ts';
import { Backend } from './Backend.ts';
import { call } from './call.fixture.ts';
import { expertsOf } from './experts/Experts.ts';

/**
 * The clock stands still at 14:00 on 5 March 2026, as months count from 0. Dates written out in
 * the tests below have to fit this day.
 */
const now = new Date(2026, 2, 5, 14).getTime();

/**
 * Reduces odds to their prices, so that two lists can be compared whatever else their entries
 * hold.
 */
const pricesOf = (values: readonly { o: string }[]) => values.map(({ o }) => o);

/** Asks a back end for records and reads them as the app does. */
function openReader() {
  const backend = new Backend({ now: () => now });
  const { token } = backend.world.accounts.logIn('13800000088');
  /** Reads the data of a reply, or each row of a list, and tells how many there were. */
  // biome-ignore lint/suspicious/noExplicitAny: tests know the rows that they read
  async function read(type: Type<unknown>, path: string, params?: unknown): Promise<any[]> {
    const { c, d } = await call(backend, path, params, token);
    // The path stands in the comparison only so that a failure names the call that went wrong.
    expect([path, c]).toEqual([path, 200]);
    // Replies come in three shapes: a bare list, a page with rows, or a single object, which is
    // wrapped so that callers can take it as the first element.
    const rows = Array.isArray(d) ? d : (d.rows ?? [d]);
    // The result is thrown away: reading is the check, and a row that does not fit has to throw
    // here.
    for (const row of rows) readerOf(type)(row, path);
    // These are the raw rows, not the records made from them. Tests that need what a record
    // derives build it themselves.
    return rows;
  }
  return { backend, read };
}

/**
 * The parameters of a paged call. The page is large so that one call is meant to bring the whole
 * list, which the comparisons of sums and lengths below depend on.
 */
const page = (data: object) => ({ data, page: 1, pageSize: 500 });

test('the app can read what is answered about plans', async () => {
  const { backend, read } = openReader();

  // None of the seven searches may come back empty, since an empty list would pass the reading
  // without testing anything.
  for (const searchType of [1, 2, 3, 4, 5, 6, 7]) {
    const plans = await read(Rows, '/plan/app-plan-do/lastPlanHotAll', page({ searchType, sportsId: 0 }));
    expect(plans.length).toBeGreaterThan(0);
  }
  for (const sportsId of [1, 2]) {
    // Three experts of each sport, with up to 20 plans each, keep the number of calls within
    // bounds.
    for (const { expertId } of expertsOf(backend.world).of(sportsId).slice(0, 3)) {
      const history = await read(Rows, '/plan/app-plan-do/planHistory', page({ expertId, sportsId, isFree: 1 }));
      for (const { planId } of history.slice(0, 20)) {
        const { d } = await call(backend, '/plan/app-plan-do/planInfo', { planId: String(planId) });
        // Every group of picks in a plan has to yield at least one block to show. A play that the
        // app does not know would leave it empty.
        for (const picks of d.itemShow) expect(new PlanMatchPlaysEntity(picks).blocks.length).toBeGreaterThan(0);
      }
    }
  }
  await read(PlanSearchParamsEntity, '/plan/app-plan-do/planSearchParams');
  const forms = await read(PlanFormEntity, '/plan/app-plan-list/index', { stage: null, type: 3 });
  // The issue and the expert of each form lead on to two further calls, so both ids have to be
  // valid there.
  for (const { issueId, expertId } of forms) {
    await read(PlanFormDetailEntity, '/plan/app-plan-list/detail', { issueId });
    await read(ExpertPlanFormEntity, '/plan/app-plan-list/listByExpert', { expertId });
  }
});

test('the app can read what is answered about experts', async () => {
  const { backend, read } = openReader();
  // The test needs an expert who has published in every form, and the one at this index does. If
  // the experts are generated differently, another index may be needed.
  const { expertId, userId } = expertsOf(backend.world).all[77]!;
  const home = { id: expertId, type: 2 };
  const [{ isArticle, isVideo, isPost, isFoot, isBasket, isIdea, isPlanList }] = await read(
    UserHomeEntity,
    '/user/app-user-home/userInfo',
    home,
  );
  // All seven flags have to be 1, or the lists read below could lack a kind of content.
  expect([isArticle, isVideo, isPost, isFoot, isBasket, isIdea, isPlanList]).toEqual(Array(7).fill(1));
  for (const type of [1, 2, 3]) await read(NewsEntity, '/info/app-publish-do/listWithUserHome', page({ userId, type }));
  // This list mixes kinds of publications, so it is not read with one type but handed to the
  // function that sorts them out.
  const { d: published } = await call(backend, '/user/app-user-home/array', page({ userId, expertId }));
  // Equal lengths show that no publication was left out as unknown.
  expect(mixedPublications(published, '').rows.length).toBe(published.length);
  const kept = await read(CollectionEntity, '/info/info-collect-do/list', page({ type: 0 }));
  // The set ignores how often a pair occurs. Type 2 has to occur with both states, types 1 and 3
  // with state 1 alone.
  expect(new Set(kept.map(item => `${item.type} ${item.status}`))).toEqual(new Set(['1 1', '2 1', '2 0', '3 1']));
  await read(SubsArticleItemEntity, '/plan/app-idea/expertIdeaList', page({ expertId }));
  await read(ExpertRecordEntity, '/plan/app-expert-do/expertRecord', { expertId, sportsId: 1 });
  await read(ExpertRateEntity, '/plan/app-expert-do/matchChart', { expertId, sportsId: 1 });
  await read(HotExpertEntity, '/plan/app-rank-do/expertHot', { searchType: 1 });
  await read(HotExpertEntity, '/plan/app-plan-match-do/expertTopWithLeague', { leagueId: 101, sportsId: 1 });
  // A number that stands alone comes as its digits.
  expect(await read(TopExpertEntity, '/plan/app-expert-do/expertTop', '2')).not.toEqual([]);
  for (const path of ['his', 'profits', 'leagues'])
    await read(RankOptionEntity, `/plan/app-rank-do/${path}`, { id: 1 });
  for (const sportsId of [1, 2]) {
    // One set of parameters serves all four rankings, though they differ in what they rank by.
    const rank = { sportsId, day: 7, planCnt: 10, red: 2, type: 1, typeKey: 101 };
    for (const path of ['hitRank', 'profitRank', 'redRank', 'leagueRank']) {
      await read(ExpertRankEntity, `/plan/app-rank-do/${path}`, rank);
    }
    await read(ExpertEntity, '/plan/app-expert-do/zmvExpertList', page({ type: sportsId, expertName: '' }));
  }
});

test('the app can read what is answered about payments', async () => {
  const { read } = openReader();
  // The app's own table supplies both the path and the record, so a new type of purchase is tested
  // without a change here.
  for (const { path, Order } of Object.values(PurchaseType)) {
    const [order] = await read(Order, path, page({}));
    // Only the first order is built. The name and the status are what the different records have
    // to offer in common.
    expect(new Order(order)).toMatchObject({ expertName: expect.any(String), status: expect.any(Number) });
  }
  // The id of a record is sent on under another name, goldId.
  for (const { id } of await read(CoinRecordEntity, '/user/usr-do/gold/list', page({ status: 2 }))) {
    await read(CoinDetailEntity, '/user/usr-do/gold/detailInfo', { goldId: id });
  }
  // Coupons are asked for in both states, each with a call of its own.
  for (const status of [0, 1]) await read(MyCouponEntity, '/user/usr-coupon-do/myCouponList', { status });
  await read(RechargeItemEntity, '/user/usr-do/payItem/rsp');
  await read(VipInfoEntity, '/user/app-user-vip/vip');
  await read(UsableCouponEntity, '/user/usr-coupon-do/canUseCouponList', { gold: 38, scene: 4 });
  await read(SecretPriceEntity, '/info/app-reveal/revealPrice');
  for (const { expertId } of await read(SubsExpertEntity, '/plan/app-idea/expertList', { page: 1, pageSize: 500 })) {
    await read(SubsExpertEntity, '/plan/app-idea/ideaInfo', { id: expertId });
    // Only the first article is opened. An expert without articles leaves it undefined, hence the
    // check in the next step.
    const [article] = await read(SubsArticleItemEntity, '/plan/app-idea/expertIdeaList', page({ expertId }));
    if (article) await read(SubsArticleEntity, '/plan/app-idea/ideaDetail', { ideaId: article.id });
  }
});

test('the app can read what lies behind a match', async () => {
  const { backend, read } = openReader();
  const { football, basketball } = backend.world;
  // Both sports run through the same steps but differ in their paths and in the numbers of their
  // plays. The constant tuple keeps the type of each position apart.
  for (const [fixtures, odds, plays] of [
    [football, '/odds/app-odds-do', [1001, 1006, 1002, 1007]],
    [basketball, '/basketball/app-odds-do', [2001, 2002, 2003]],
  ] as const) {
    // Gathers the different numbers of reports that the matches of one sport have.
    const counts = new Set<number>();
    for (const { fixture } of fixtures.current(now).slice(0, 20)) {
      const vtlMatchId = fixture.id;
      for (const playType of plays) {
        const rows = await read(MatchOddsEntity, `${odds}/exponent`, { playType, vtlMatchId });
        const companies = await read(MatchOddsCompanyEntity, `${odds}/companyArray`, { playType, vtlMatchId });
        // The odds and the list of companies are two calls, and the app pairs their answers, so
        // the companies have to agree in number and in order.
        expect(rows.map(({ companyId }) => companyId)).toEqual(companies.map(({ id }) => id));
        // A match may have no odds for a play. The lines below take the last row and would fail
        // without one.
        if (!rows.length) continue;
        // Odds without a line still send the parameter, as empty text.
        const last = { companyId: rows.at(-1)!.companyId, playType, vtlMatchId, line: rows.at(-1)!.line ?? '' };
        const changes = await read(MatchOddsDetailEntity, `${odds}/exponentInfo`, last);
        // The history runs back in time: its last entry has to show the same prices as the first
        // odds in the overview.
        expect(pricesOf(changes.at(-1)!.data)).toEqual(pricesOf(rows.at(-1)!.firstData));
      }
      const reports = await read(SecretInfoEntity, '/info/app-reveal/revealMatch', {
        matchId: vtlMatchId,
        sportsId: 1,
      });
      counts.add(reports.length);
    }
    // Matches must differ in how many reports they have. If all had the same number, the set would
    // hold a single value.
    expect(counts.size).toBeGreaterThan(1);
  }
});

test('the app can read what is known of a match before it begins', async () => {
  const { backend } = openReader();
  const { football, basketball } = backend.world;
  // The football call takes the bare id as text, the basketball call an object, so each entry
  // brings the function that builds its parameters.
  for (const [fixtures, path, paramsOf] of [
    [football, '/match/app-match-do/matchRemark', String],
    [basketball, '/basketball/app-basketball-match-do/teamRemark', (matchId: number) => ({ matchId })],
  ] as const) {
    // The calls start together and are awaited at once. They bypass the reader, because it would
    // fail on a reply other than 200, which is allowed here.
    const replies = fixtures
      .current(now)
      .slice(0, 150)
      .map(({ fixture: { id } }) => call(backend, path, paramsOf(id)));
    const reports = (await Promise.all(replies)).filter(({ c }) => c === 200).map(({ d }) => d);
    // One report with injuries at home is enough for each sport, as not every match has them.
    expect(reports.some(report => new MatchIntelligenceEntity(report).homeInjury)).toBe(true);
  }
});

test('the app can read what the teams of a football match have played', async () => {
  const { backend, read } = openReader();
  // Both calls take the id alone, as text, and not an object.
  for (const { fixture } of backend.world.football.current(now).slice(0, 20)) {
    await read(ZqAnalyseDataEntity, '/match/app-match-do/analyseData', String(fixture.id));
    await read(ZqMatchStandingEntity, '/data/app-do/standing', String(fixture.id));
  }
});

test('the app can read the page of a basketball match, whose parts agree', async () => {
  const { backend, read } = openReader();
  const path = '/basketball/app-basketball-match-do';
  // Takes every twentieth match, those at 0, 20, 40 and so on, which spreads the sample over the
  // whole list instead of its beginning.
  for (const { fixture } of backend.world.basketball.current(now).filter((_, i) => i % 20 === 0)) {
    const matchId = fixture.id;
    const [head] = await read(BbDetailHeadInfoEntity, `${path}/head`, { matchVtlId: matchId });
    const [json] = await read(matchDetail, `${path}/detail`, { matchVtlId: matchId });
    const periods = new BbMatchDetailEntity(json).scoreArray;
    // Adds up one side over all periods. Starting from 0 makes a match without periods give 0
    // instead of an error.
    const sum = (side: 'homeScore' | 'awayScore') => periods.reduce((sum, period) => sum + period[side]!, 0);
    // The score in the head and the periods in the detail come from separate calls. For periods of
    // 20, 25, 18 and 22 the head has to say 85.
    expect([sum('awayScore'), sum('homeScore')]).toEqual([Number(head.awayScore), Number(head.homeScore)]);

    // The two teams are asked for one at a time.
    for (const teamType of [1, 2]) {
      await read(LqPlayerTechnicEntity, `${path}/player/technic`, { matchId, teamType });
    }
    await read(LqKeyDataEntity, `${path}/keyData`, { matchId });
    await read(LqSuspendEntity, `${path}/player/injury`, { matchId });
    await read(LqTeamMatchDataEntity, `${path}/teamMatchData`, { vtlMatchId: matchId });
    await read(LqTeamCompareEntity, `${path}/appTeamSimple`, { vtlMatchId: matchId });
  }
});

test('the app can read what the AI models say', async () => {
  const { read } = openReader();
  // The keys are the codes in the paths of the models. Three pairs of models share a kind of
  // detail.
  const details = {
    bl: AiRadarModelEntity,
    ld: AiRadarModelEntity,
    qs: AiLineModelEntity,
    ps: AiLineModelEntity,
    xx: AiBarModelEntity,
    yj: AiBarModelEntity,
  };
  // The day before the fixed clock, so it has to move along with it.
  const yesterday = { date: '2026-03-04' };
  // The list of modules has one entry more than there are models.
  expect(await read(AiModuleEntity, '/ai/app/moduleList')).toHaveLength(models.length + 1);
  for (const type of [1, 2, 3, 4, 5, 6, 7, 8, 9]) {
    await read(AiOpenStateEntity, '/ai/app-ai-order/open', { aiType: type });
    await read(AiPayInfoEntity, '/ai/app-ai-order/price', { type });
    expect(await read(AiInfoGroupEntity, '/ai/app-stat/aiStat', { type })).not.toEqual([]);
    await read(AiHitRateEntity, '/ai/app-stat/league', { type });
  }
  // These two are only read as lists, while the six codes above are also followed into a detail.
  for (const code of ['jx', 'planCnt']) await read(AiModelDataEntity, `/ai/app/${code}List`, yesterday);
  const [combos] = await read(AiComboListEntity, '/ai/app/comboList', yesterday);
  // The record may skip what it cannot use, so its pieces are counted against the raw items.
  expect(new AiComboListEntity(combos).pieces).toHaveLength(combos.detailItems.length);
  for (const [code, Detail] of Object.entries(details)) {
    // One code has a path of its own: bl asks for blListWithDay, while ld asks for ldList.
    const [day] = await read(AiModelDataEntity, `/ai/app/${code}List${code === 'bl' ? 'WithDay' : ''}`, yesterday);
    expect(new AiModelDataEntity(day).pieces).toHaveLength(day.matchList.length);
    // Needs at least one match on that day, or there is nothing to take the id from.
    const { matchId } = day.matchList[0];
    await read(Detail, `/ai/app/${code}Detail`, matchId);
    expect(await read(AiMatchModelEntity, '/ai/app/matchAi', matchId)).not.toEqual([]);
  }
});

test('the app can read what is answered about the contest', async () => {
  const { read } = openReader();
  const path = '/activity/app-ag-match';
  // The first call is made for its list of days, and each of them is then the id of a further
  // call.
  const [{ dayList }] = await read(KingHomeEntity, `${path}/match/list`, { id: '' });
  for (const { day } of dayList) {
    const [{ list }] = await read(KingHomeEntity, `${path}/match/list`, { id: day });
    for (const match of list) {
      // Each match is read by itself as well, with the same record that serves its own page in the
      // next call.
      readerOf(KingMatchEntity)(match, 'match');
      await read(KingMatchEntity, `${path}/match/info`, { id: match.matchId });
    }
  }
  await read(KingCountsEntity, `${path}/guess/count`);
  await read(KingNoticeEntity, `${path}/scrollbar`);
  const history = await read(KingHistoryEntity, `${path}/guess/list`, page({}));
  // Builds the first row as the app does and checks that none of its entries is lost.
  expect(new KingHistoryEntity(history[0]).list).toHaveLength(history[0].list.length);
  for (const type of [0, 1, 2, 3]) {
    // Each of the four types has its own days, so they are fetched anew before the rankings of
    // those days are read.
    const [{ days }] = await read(KingRankEntity, `${path}/rank/list`, page({ time: '', type }));
    for (const { day1 } of days) {
      const [{ list }] = await read(KingRankEntity, `${path}/rank/list`, page({ time: day1, type }));
      // The record is built from the list alone, which is enough to compare how many places it
      // keeps.
      expect(new KingRankEntity({ list }).list).toHaveLength(list.length);
    }
  }
});

test('the app can read what is answered about points', async () => {
  const { read } = openReader();
  const path = '/activity/app-point';
  const [info] = await read(PointsTaskInfoEntity, `${path}/info`);
  expect(new PointsTaskInfoEntity(info).list).toHaveLength(info.list.length);
  const records = await read(PointsRecordEntity, `${path}/detail/list`, page({}));
  // Amounts are sent without a minus, so income (1) and spending (2) are added up apart. Entries
  // of 50 and -40 come as 50 with 1 and 40 with 2, and their difference is the balance of 10.
  const sum = (sign: number) =>
    records.filter(record => record.sign === sign).reduce((sum, { points }) => sum + points, 0);
  expect(sum(1) - sum(2)).toBe(info.points);
  // Ids made by the record must differ, even where the entries look alike.
  expect(new Set(records.map(record => new PointsRecordEntity(record).id)).size).toBe(records.length);
  const goods = await read(PointsGoodsEntity, `${path}/goods/list`, page({}));
  // Some goods must be within reach and some not. With prices from 40 to 3000, the balance of this
  // user has to be at least 40 and below 3000.
  expect(new Set(goods.map(({ isTake }) => isTake))).toEqual(new Set([0, 1]));
});

test('the app can read what a search finds', async () => {
  const { read } = openReader();
  // The keys of an object are text, so the type is turned back into a number for the call.
  for (const [type, { record }] of Object.entries(kinds)) {
    // The group is read only as some object, because the type of its hits depends on the kind.
    // They are read one by one below.
    const [group] = await read(object, '/info/app-search/query', { type: Number(type), word: '云岭' });
    // The id has to survive the reading. A missing one, 0 or empty text would fail.
    for (const hit of group.list) expect(readerOf(record)(hit, type).id).toBeTruthy();
  }
});

test('the app can read what is answered about questions and feedback', async () => {
  const { read } = openReader();
  const path = '/info/app-help-suggest';
  const counts = [];
  for (const { id } of await read(QuestionTypeEntity, `${path}/helpTypeList`)) {
    counts.push((await read(HelpQuestionEntity, `${path}/helpList`, id)).length);
  }
  // The smallest count shows that no type lacks questions, the next line that one type has more
  // than ten. Without any types the largest count would be minus infinity, so that fails too.
  expect(Math.min(...counts)).toBeGreaterThan(0);
  expect(Math.max(...counts)).toBeGreaterThan(10);
  const feedback = (await read(FeedbackEntity, `${path}/suggestList`)).map(row => new FeedbackEntity(row));
  // The order matters: the entry without an answer comes first, and only the last of the four has
  // photos, two of them.
  expect(feedback.map(({ state }) => state)).toEqual(['未回复', '已回复', '已回复', '已回复']);
  expect(feedback.map(({ photos }) => photos.length)).toEqual([0, 0, 0, 2]);
});
