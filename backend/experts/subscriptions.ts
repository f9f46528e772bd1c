import type { Account } from '../account/Accounts.ts';
import { ordersOf } from '../payments/Orders.ts';
import { featureOrders } from '../payments/orderRows.ts';
import { type Seller, scenes, shopOf } from '../payments/Shop.ts';
import { type Answers, type Call, refuse } from '../world/Call.ts';
import { shortTime, writeTime } from '../world/calendar.ts';
import { paged, pageOf } from '../world/paging.ts';
import {
  type Article,
  articleContent,
  articleSummary,
  articlesOf,
  articleTitle,
  findArticle,
  hasArticles,
  isOpenToAll,
  readersOf,
} from './articles.ts';
import { type Expert, subscriptionOf } from './Expert.ts';
import { expertsOf } from './Experts.ts';
import { expertFields } from './expertFields.ts';

/** The periods that can be subscribed to, and what they cost in the price of a plan. */
const periods = [
  { type: 1, days: 7, plans: 2, off: 0 },
  { type: 2, days: 15, plans: 4, off: 0.1 },
  { type: 3, days: 30, plans: 7, off: 0.2 },
];

/** By their number, some experts sell otherwise than most. */
const ways: Readonly<Record<number, { isFree?: boolean; periods?: number; isSilent?: boolean }>> = {
  13: { isFree: true },
  17: { periods: 2 },
  /** Tells neither tags nor figures. */
  21: { isSilent: true },
};
const wayOf = ({ number }: Expert) => ways[number] ?? {};

function optionsOf(expert: Expert) {
  const { isFree, periods: count } = wayOf(expert);
  const price = isFree ? 0 : expert.price;
  return periods.slice(0, count).map(({ type, days, plans, off }) => {
    const [full, due] = [price * plans, Math.round(price * plans * (1 - off))];
    const note = full > due ? `省${full - due}球币` : due ? `每天仅${Math.ceil(due / days)}球币` : null;
    return { type, days, due, full, note };
  });
}

const subscriptionEnd = (user: Account, expert: Expert) => ordersOf(user).endOf(subscriptionOf(expert));
export const isSubscribed = (user: Account | undefined, expert: Expert, now: number) =>
  Boolean(user && now < subscriptionEnd(user, expert));

/** The id names the expert and the period, such as "900037-2". */
export const sellSubscription: Seller = (id, { world }) => {
  const [expertId, type] = id.split('-');
  const expert = expertsOf(world).find(expertId);
  if (!expert || !hasArticles(expert)) refuse('该专家暂未开通订阅');
  const option = optionsOf(expert).find(option => String(option.type) === type) ?? refuse('订阅套餐已下架');
  return {
    name: subscriptionOf(expert),
    price: option.due,
    days: option.days,
    memo: '专家订阅',
    title: expert.name,
    logo: expert.logo,
    tagKey: expert.expertId,
  };
};

/** An expert's subscription as lists, bars and its purchase page show it. */
function offerRow(expert: Expert, call: Call) {
  const { user, now, world } = call;
  const options = optionsOf(expert);
  const articles = articlesOf(expert, call);
  const end = user ? subscriptionEnd(user, expert) : 0;
  const { firstTag, secondTag } = expertFields(expert, expert.sports[0]!, call);
  const figures = {
    tags: [firstTag, secondTag].flatMap(tag => tag ?? []).join(),
    subsCnt: world.accounts.count(account => isSubscribed(account, expert, now)) + (expert.number % 7) * 23,
    subsPrice: `${options[0]!.due}球币`,
    subsDayTime: `${options[0]!.days}天`,
    validTotal: String(articles.length),
  };
  return {
    expertId: expert.expertId,
    name: expert.name,
    logo: expert.logo,
    info: expert.introduction,
    subs: now < end ? 1 : 0,
    subsEndTime: end ? writeTime(end) : null,
    valid: now < end ? articles.length : 0,
    ...(!wayOf(expert).isSilent && figures),
    ideaExpertSubs: options.map(({ type, days, due, full, note }) => ({
      type,
      timeDay: `${days}天`,
      prices: `${full}球币`,
      needPrices: `${due}球币`,
      min: note,
    })),
  };
}

export const articleRow = (article: Article, { world }: Call) => ({
  id: article.id,
  expertId: article.expert.expertId,
  title: articleTitle(article),
  summary: articleSummary(article),
  publishTime: shortTime(article.publishedAt),
  uv: `${readersOf(article, world.seed)}人感兴趣`,
});

export const subscriptions: Answers = {
  '/plan/app-idea/expertList': (params, call) =>
    pageOf(params, expertsOf(call.world).all.filter(hasArticles)).map(expert => offerRow(expert, call)),

  '/plan/app-idea/ideaInfo'(params, call) {
    const expert = expertsOf(call.world).find(params.textOrNull('id'));
    return expert && hasArticles(expert) ? offerRow(expert, call) : null;
  },

  '/plan/app-idea/expertIdeaList'(params, call) {
    const expert = expertsOf(call.world).find(params.object('data').textOrNull('expertId'));
    return paged(params, expert ? articlesOf(expert, call) : [], article => articleRow(article, call));
  },

  '/plan/app-idea/ideaDetail'(params, call) {
    const article = findArticle(params.integer('ideaId'), call);
    const { expert } = article;
    const canRead = isOpenToAll(article) || isSubscribed(call.user, expert, call.now);
    const { firstTag, secondTag, isFocus } = expertFields(expert, expert.sports[0]!, call);
    const [option] = optionsOf(expert);
    return {
      ...articleRow(article, call),
      publishTime: writeTime(article.publishedAt).slice(0, 16).replace('T', ' '),
      uv: readersOf(article, call.world.seed),
      logo: expert.logo,
      name: expert.name,
      firstTag,
      secondTag,
      isFouc: isFocus,
      read: canRead,
      content: canRead ? articleContent(article) : null,
      ...(!wayOf(expert).isSilent && { subsDayTime: `${option!.days}天`, subsPrice: `${option!.due}球币` }),
    };
  },

  /** The serial number tells an order that is sent again from a second one. */
  '/plan/app-idea/expertSubs'(params, call) {
    const goods = `${params.text('expertId')}-${params.integer('subsType')}`;
    const terms = {
      couponId: params.digitsOrNull('couponId'),
      seen: params.real('gold'),
      serial: params.text('seq'),
    };
    shopOf(call.world).buy(call, scenes.subscription, goods, terms);
    return true;
  },

  '/plan/app-idea/orderList': featureOrders(scenes.subscription),
};
