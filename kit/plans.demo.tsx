import { Card } from '../src/kit/Card';
import { SearchKeyword } from '../src/kit/KeywordText';
import { ExpertIntroCard } from '../src/plans/ExpertIntroCard';
import { PlanCard } from '../src/plans/PlanCard';
import { type LabelType, ResultStamp } from '../src/plans/ResultStamp';
import { Rows } from '../src/plans/Rows';
import { FeatureSwitches } from '../src/resources/FeatureSwitches';
import type { Samples } from './KitPage';

void FeatureSwitches.init();

const time = '2026-03-05 19:35:00';

const match = {
  matchId: 1,
  homeName: '切尔西',
  guestName: '阿森纳',
  homeScore90: 2,
  guestScore90: 1,
  leagueName: '英超',
  matchTime: time,
  status: 1,
};

const derby = {
  ...match,
  matchId: 2,
  homeName: '布莱顿与霍夫阿尔比恩',
  guestName: '伍尔弗汉普顿流浪者',
  leagueName: '英格兰超级联赛',
  status: 7,
};

let count = 0;

const plan = (fields: object = {}) =>
  new Rows({
    planId: ++count,
    expertId: '900037',
    expertName: '老顾侃球',
    expertLogo: '/pictures/avatar/1000.svg',
    expertBackRatio: '127.80',
    expertBackRatioN: '10',
    expertWinRatio: '85.7',
    expertInfo: '看球二十年，熟悉各级联赛的主客场规律，赛前必看首发与伤停，赛后逐场复盘，欢迎一起交流。',
    firstTag: '近10中8',
    secondTag: '5连红',
    planStatus: 0,
    planTitle: '切尔西vs阿森纳：盘口透露的信号',
    playTypeName: '胜平负',
    planPublicTime: time,
    price: '10.00',
    priceReal: '10.00',
    sportsId: 1,
    pv: 128,
    isFocus: 0,
    matchBries: [match],
    ...fields,
  });

const results = [1, 2, 3, 4, 5, 6, 7];

const stamps = (labelType: LabelType, width?: number, fontSize?: number) => (
  <p className="flex flex-wrap items-center gap-12 py-4">
    <span className="w-120 text-12 text-sub">{labelType}</span>
    {results.map(status => (
      <ResultStamp
        key={status}
        labelType={labelType}
        status={status}
        {...(width && { width })}
        {...(fontSize && { fontSize })}
      />
    ))}
  </p>
);

export default {
  PlanCell: () => (
    <div className="bg-ground pt-8">
      <PlanCard row={plan()} />
      <PlanCard row={plan({ priceReal: '6.50', activityId: 1, liveId: 5, liveSportsId: 1, matchId: 5 })} />
      <PlanCard
        row={plan({ price: '88.00', priceReal: '52.80', priceCoupon: '44.80', activityId: 3 })}
        searchType={2}
      />
      <PlanCard row={plan({ price: '0.00', priceReal: '0.00', firstTag: null, secondTag: null })} hideMatches />
      <PlanCard
        row={plan({
          sportsId: 2,
          planTitle:
            '布莱顿与霍夫阿尔比恩vs伍尔弗汉普顿流浪者等2场：机构态度耐人寻味，临场变化值得留意，数据背后的答案',
          expertName: '二〇二六赛季全国青少年足球超级联赛解说员',
          firstTag: '近三十场命中率百分之七十',
          matchBries: [derby, { ...derby, matchId: 3, status: 1 }, { matchId: 4 }],
          pv: 12803,
          activityId: 2,
        })}
      />
      <PlanCard row={plan({ planStatus: null })} />
    </div>
  ),

  'PlanCell settled': () => (
    <div className="bg-ground pt-8">
      <SearchKeyword value="切尔西">
        {results.map(planStatus => (
          <PlanCard
            key={planStatus}
            row={plan({
              planStatus,
              matchBries: [{ ...match, status: 7 }],
              planTitle: planStatus % 2 ? undefined : '',
            })}
            hideExpert={planStatus % 6 > 1}
            hideMatches={planStatus === 7}
          />
        ))}
      </SearchKeyword>
    </div>
  ),

  ExpertIntroCard: () => (
    <div className="bg-ground pb-8">
      <ExpertIntroCard plans={[plan(), plan({ planStatus: 1 }), plan({ activityId: 1 })]} />
      <ExpertIntroCard plans={[plan({ expertId: '8', expertInfo: null, firstTag: null, secondTag: null })]} />
    </div>
  ),

  ResultStamp: () => (
    <Card className="px-16">
      {stamps('viewpoint')}
      {stamps('viewpointRecord', 28, 10)}
      {stamps('planForm')}
      {stamps('planForm', 28, 10)}
      {stamps('planFormDetail', 28, 10)}
      {stamps('secret')}
      {['5球票', '预测未中', '待开奖'].map(text => (
        <ResultStamp key={text} labelType="king" text={text} width={50} className="mr-12" />
      ))}
    </Card>
  ),
} satisfies Samples;
