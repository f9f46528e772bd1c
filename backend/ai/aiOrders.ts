import type { Account } from '../account/Accounts.ts';
import { ordersOf } from '../payments/Orders.ts';
import { featureRow, orderList } from '../payments/orderRows.ts';
import { type Seller, scenes, shopOf } from '../payments/Shop.ts';
import { roomySignAddress, signAddress } from '../pictures/addresses.ts';
import { type Answers, type Call, refuse, refuseMissing } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { findPiece, hasModel, modelName, pieceName, priceOf } from './access.ts';
import { findModel, type Model, models } from './models.ts';
import { pieceRow } from './pieceRow.ts';

/** The id names a price of a model, or that of a single piece and the piece itself, such as "290-1772715212". */
export const sellAi: Seller = (id, { world, now, me }) => {
  const [priceId, pieceId] = id.split('-').map(Number);
  const model = findModel(Math.floor(priceId! / 100)) ?? refuse('模型不存在');
  // Orders show it as high as their head.
  const logo = roomySignAddress(model.sign);
  const shared = { title: model.name, logo, tagKey: String(model.type) };
  if (pieceId === undefined) {
    const option = model.prices.find(({ id }) => id === priceId) ?? refuse('套餐已下架');
    return { ...shared, name: modelName(model), price: option.price, days: option.days, memo: '开通大数据模型' };
  }
  const piece = findPiece(world, model, pieceId);
  if (!piece || model.pick?.id !== priceId) refuse('该选项不单独出售');
  if (hasModel(me, model, now)) refuse('您已开通该模型，无需单独购买');
  const price = priceOf(piece, me, now) ?? refuse('比赛已开始，不可购买');
  return { ...shared, name: pieceName(piece), price, memo: '解锁大数据选项' };
};

const access = (user: Account | undefined, model: Model, now: number) => {
  const end = user && ordersOf(user).endOf(modelName(model));
  return { isOpen: end && now < end ? 1 : 0, endTime: end ? writeTime(end) : null };
};

const writePrice = (coins: number) => `${coins}球币`;

/** A model as a product, with the caller's access to it. */
function productRow(model: Model, { user, now, world }: Call) {
  const [first] = model.prices;
  const buyers = world.accounts.count(account => hasModel(account, model, now));
  return {
    type: model.type,
    name: model.name,
    info: model.info,
    logo: signAddress(model.sign),
    page: model.page,
    price: first!.price ? writePrice(first!.price) : '限时免费',
    priceOld: first!.price ? null : writePrice(28),
    sales: `已售${buyers + model.type * 137}`,
    tag: model.type === 2 ? '热门' : null,
    openView: access(user, model, now),
    upgrade: false,
  };
}

/** What every model brings to those who have opened it. */
const benefits = [
  { id: 1, name: '每日更新', info: '赛前12小时', logo: signAddress('daily') },
  { id: 2, name: '全部选项', info: '不限场次', logo: signAddress('options') },
  { id: 3, name: '战绩公开', info: '逐场可查', logo: signAddress('record') },
];

/** A model that the apps out there can't show yet. */
const announced = {
  type: models.length + 1,
  name: '进球雷达',
  info: '预测每场比赛的进球数',
  logo: signAddress('goals'),
  price: '38球币',
  sales: '新品上线',
  tag: '新品',
  upgrade: true,
};

export const aiOrders: Answers = {
  '/ai/app/moduleList': (_, call) => [...models.map(model => productRow(model, call)), announced],

  '/ai/app-ai-order/open'(params, { user, now }) {
    const model = findModel(params.integer('aiType'));
    return model ? access(user, model, now) : { isOpen: 0, endTime: null };
  },

  '/ai/app-ai-order/price'(params, call) {
    const model = findModel(params.integer('type')) ?? refuseMissing('模型不存在');
    return {
      appModuleRsp: productRow(model, call),
      aiTypeArray: benefits,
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
    shopOf(call.world).buy(call, scenes.ai, goods, { couponId: params.digitsOrNull('couponId') });
    return true;
  },

  '/ai/app-ai-order/orderList': orderList(scenes.ai, (order, _, call) => {
    const [price, id] = order.goods.split('-').map(Number);
    const model = findModel(Math.floor(price! / 100))!;
    const piece = id === undefined ? undefined : findPiece(call.world, model, id);
    const content = piece ? { aiType: model.type, rltDot: pieceRow(piece, call) } : null;
    return { ...featureRow(order), content };
  }),
};
