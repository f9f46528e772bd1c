import { reaction } from 'mobx';
import { vi } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { coinsOf } from '../../backend/payments/Ledger';
import { ordersOf } from '../../backend/payments/Orders';
import { shopOf } from '../../backend/payments/Shop';
import { writeTime } from '../../backend/world/calendar';
import { Failure } from '../core/Failure';
import { loads } from '../core/Load';
import { Loaded } from '../core/Loaded';
import { pages } from '../core/pages';
import { overlay } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { preferences } from '../platform/preferences';
import { LocalStore, userId } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { readPrice } from './coins';
import type { Item } from './Item';
import { PayApi } from './PayApi';
import { PayScene } from './PayScene';
import { PaySheetController } from './sheet/PaySheetController';
import { VipApi } from './vip/VipApi';

const evening = new Date(2026, 2, 5, 20).getTime();

export const paths = {
  offer: '/user/app-user-vip/vip',
  order: '/user/app-user-vip/pay',
  bill: '/user/app-pay/payBuy',
  coupons: '/user/usr-coupon-do/canUseCouponList',
  profile: '/user/usr-do/userInfo',
};

let runs = 0;

/** The app on a page, with a user who has coupons and has bought of everything. */
export function openApp() {
  vi.useFakeTimers({ now: evening });
  vi.setTimerTickMode('nextTimerAsync');
  vi.stubGlobal('WebSocket', EventTarget);
  preferences.open(null);
  const page = { load: async () => ({ default: () => null }) };
  pages.routes = { '/page': page, '/my/recharge': page };
  void pages.open('/page');

  const backend = answerInProcess();
  const { world } = backend;
  // The users of another test have the same ids.
  const run = ++runs;
  loads.user = () => userId() && `${userId()} in ${run}`;
  const enroll = (phone: string) => {
    const auth = new LoginAuth(world.accounts.logIn(phone));
    return { auth, account: world.accounts.find(auth.token!)! };
  };
  const { auth, account: me } = enroll('13800000088');
  const logIn = (as: LoginAuth | null = auth) => {
    LocalStore.loginAuth = as;
  };
  logIn();
  return {
    backend,
    world,
    me,
    stranger: enroll('13800000001'),
    logIn,
    /** Brings the balance to an amount. */
    hold(coins: number) {
      coinsOf(me).book({ id: shopOf(world).number(0), time: 0, coins: coins - coinsOf(me).balance, memo: '', way: '' });
    },
    /** What has been bought since. */
    orders: (scene: PayScene = PayScene.vip) =>
      ordersOf(me)
        .of(scene)
        .filter(({ time }) => time >= evening),
  };
}

/** The same with a shop whose only article, 30 days of membership, can change its price. */
export function openShop() {
  const app = openApp();
  const { backend, world } = app;
  const goods = { name: 'vip', price: 38, days: 30, memo: '开通会员' };
  shopOf(world).sellers[PayScene.vip] = () => ({ ...goods });
  backend.answers[paths.offer] = (_, { user }) => {
    const end = user && ordersOf(user).endOf('vip');
    return {
      open: !!end && end > Date.now(),
      endTime: end ? writeTime(end) : null,
      prices: [{ id: 1, price: `${goods.price}球币` }],
    };
  };
  /** What the page shows. */
  const vip = new Loaded(VipApi.getVipPay, { personal: true });
  /** Each attempt may have a number of its own, by which its order is known. */
  const itemOf = (id = 1): Item => ({
    scene: PayScene.vip,
    id: String(id),
    opens: 'vip',
    renews: vip.value?.open ?? false,
    verb: '开通',
    eventId: 'vip_zfyd',
    async getOffer() {
      if (!(await vip.reload())) return new Failure();
      return { price: readPrice(vip.value!.prices?.[0]?.price), endTime: vip.value!.endTime };
    },
    order: coupon => PayApi.vipOrder(id, coupon),
  });
  return { ...app, goods, vip, itemOf, item: itemOf() };
}

/** Writes down each text that the user is told, and whether there was time to read it. */
export function listen() {
  const told: string[] = [];
  const unread: string[] = [];
  let since = 0;
  reaction(
    () => overlay.item,
    (item, before) => {
      if (before?.text && !before.loading && Date.now() - since < 900) unread.push(before.text);
      since = Date.now();
      if (item?.text && !item.loading) told.push(item.text);
    },
  );
  return { told, unread };
}

/** Uses whatever is on top until it is over. Nothing can be touched below a toast, and a dialog without an answer stays open. */
export async function handle<T>(
  popups: { sheet(sheet: PaySheetController): unknown; dialog(): boolean | undefined; page?(): unknown },
  over: Promise<T>,
) {
  let isOver = false;
  void over.finally(() => (isOver = true));
  while (!isOver) {
    const { top } = pages;
    if (!overlay.item && top?.kind === 'sheet') popups.sheet(top.find(PaySheetController));
    else if (!overlay.item && top?.kind === 'dialog') {
      const answer = popups.dialog();
      if (answer !== undefined) top.close(answer);
    } else if (!overlay.item) popups.page?.();
    await wait(500);
  }
  return over;
}
