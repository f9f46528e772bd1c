import type { Account } from '../account/Accounts.ts';
import { featureRow, orderList } from '../payments/orderRows.ts';
import { type Seller, scenes } from '../payments/Shop.ts';
import { type Answers, type Call, refuse } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { findModel, type Model, models } from './models.ts';
import { findPick, pickRow } from './picks.ts';

const nameOf = ({ type }: Model) => `ai ${type}`;

/** Whether a model is open to somebody, or one of its picks. */
export const isOpen = ({ orders }: Account, model: Model, now: number, pick?: number) =>
  orders.has(nameOf(model), now) || (pick !== undefined && orders.has(`pick ${pick}`, now));

/** The id names a price of a model, or that of a single pick and the pick itself, such as "290-1772715212". */
export const sellAi: Seller = (id, { world, now, me }) => {
  const [priceId, pickId] = id.split('-').map(Number);
  const model = findModel(Math.floor(priceId! / 100)) ?? refuse('模型不存在');
  const shared = { title: model.name, logo: logoOf(model), tagKey: String(model.type) };
  if (pickId === undefined) {
    const option = model.prices.find(({ id }) => id === priceId) ?? refuse('套餐已下架');
    return { ...shared, name: nameOf(model), price: option.price, days: option.days, memo: '开通大数据模型' };
  }
  const pick = findPick(world, model, pickId);
  if (!pick || !model.pick || model.pick.id !== priceId) refuse('该选项不单独出售');
  if (isOpen(me, model, now)) refuse('您已开通该模型，无需单独购买');
  if (now >= pick.match.fixture.kickOff) refuse('比赛已开始，不可购买');
  return { ...shared, name: `pick ${pickId}`, price: model.pick.price, memo: '解锁大数据选项' };
};

const logoOf = ({ type }: Model) => `/pictures/token/${10 + type}.svg`;

const access = (user: Account | undefined, model: Model, now: number) => {
  const end = user?.orders.endOf(nameOf(model));
  return { isOpen: end && now < end ? 1 : 0, endTime: end ? writeTime(end) : null };
};

const writePrice = (coins: number) => `${coins}球币`;

/** A model as a product, with the caller's access to it. */
function productRow(model: Model, { user, now, world }: Call) {
  const [first] = model.prices;
  const buyers = world.accounts.count(account => isOpen(account, model, now));
  return {
    type: model.type,
    name: model.name,
    info: model.info,
    logo: logoOf(model),
    page: model.page,
    price: first!.price ? writePrice(first!.price) : '限时免费',
    priceOld: first!.price ? null : writePrice(28),
    sales: `已售${buyers + model.type * 137}`,
    tag: model.type === 2 ? '热门' : null,
    openView: access(user, model, now),
    upgrade: false,
  };
}

export const aiOrders: Answers = {
  '/ai/app/moduleList': (_, call) => models.map(model => productRow(model, call)),

  '/ai/app-ai-order/open'(params, { user, now }) {
    const model = findModel(params.integer('aiType'));
    return model ? access(user, model, now) : { isOpen: 0, endTime: null };
  },

  '/ai/app-ai-order/price'(params, call) {
    const model = findModel(params.integer('type')) ?? refuse('模型不存在');
    return {
      appModuleRsp: productRow(model, call),
      aiTypeArray: [{ id: model.type, name: model.name, info: model.info, logo: logoOf(model) }],
      priceArray: model.prices.map(({ days, price, ...option }) => ({
        ...option,
        days: `${days}天`,
        price: writePrice(price),
      })),
    };
  },

  '/ai/app-ai-order/pay'(params, call) {
    const [price, pick] = [params.integer('priceId'), params.integerOrNull('aiId')];
    const goods = pick === null ? String(price) : `${price}-${pick}`;
    call.world.shop.buy(call, scenes.ai, goods, { couponId: params.digitsOrNull('couponId') });
    return true;
  },

  '/ai/app-ai-order/orderList': orderList(scenes.ai, (order, _, { world, now }) => {
    const [price, id] = order.goods.split('-').map(Number);
    const model = findModel(Math.floor(price! / 100))!;
    const pick = id === undefined ? undefined : findPick(world, model, id);
    const content = pick ? { aiType: model.type, rltDot: pickRow(id!, pick, now) } : null;
    return { ...featureRow(order), content };
  }),
};
