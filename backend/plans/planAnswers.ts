import { soccer, sportOf } from '../match/bySport.ts';
import { orderList } from '../payments/orderRows.ts';
import { scenes, shopOf } from '../payments/Shop.ts';
import { type Answers, refuse } from '../world/Call.ts';
import { type Forecast, isSame } from './Forecast.ts';
import { scoreOf } from './matches.ts';
import { plansOf } from './Plans.ts';
import { planInfo } from './planInfo.ts';
import { openForMember } from './terms.ts';
import { choiceName } from './texts.ts';

/** A bought pick as the orders show it. */
export function orderedPick({ match, play, choices, outcomes }: Forecast, now: number) {
  const { home, away } = match.fixture;
  const isFinished = match.isFinished(now);
  const { home: homeScore, away: awayScore } = scoreOf(match);
  const names = sportOf(match) === soccer ? [home.name, away.name] : [away.name, home.name];
  const scores = sportOf(match) === soccer ? [homeScore, awayScore] : [awayScore, homeScore];
  return {
    matchId: match.fixture.id,
    matchInfo: names.join(isFinished ? ` ${scores.join(':')} ` : ' vs '),
    playType: play.code,
    playTypeName: play.name,
    playInfoList: choices.map((choice, i) => ({
      code: choices.length > 1 ? ['首选', '次选'][i] : '推荐',
      name: choiceName(play, choice),
      win: isFinished && outcomes.some(outcome => isSame(outcome, choice)) ? 1 : 0,
    })),
  };
}

export const planAnswers: Answers = {
  '/plan/app-plan-do/planInfo': (params, call) => planInfo(plansOf(call.world).find(params.digits('planId')), call),

  '/plan/app-plan-do/order'(params, call) {
    const terms = { couponId: params.digitsOrNull('couponId'), seen: params.real('gold') };
    shopOf(call.world).buy(call, scenes.plan, params.text('planId'), terms);
    return true;
  },

  '/plan/app-plan-do/vipPlanOrder'(params, call) {
    openForMember(plansOf(call.world).find(params.digits('planId')) ?? refuse('方案不存在'), call);
    return true;
  },

  '/plan/app-plan-do/orderList': orderList(scenes.plan, ({ goods }, _, { world, now }) => {
    const plan = plansOf(world).find(Number(goods))!;
    const { expert } = plan;
    return {
      expertId: expert.expertId,
      expertLogo: expert.logo,
      expertName: expert.name,
      planId: plan.id,
      planStatus: String(plan.result(now)),
      sportsId: plan.sportsId,
      matchList: plan.forecasts.map(forecast => orderedPick(forecast, now)),
    };
  }),
};
