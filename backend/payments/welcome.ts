import type { Account } from '../account/Accounts.ts';
import { followInPast } from '../account/followInPast.ts';
import { introduce } from '../account/introduce.ts';
import { guessInPast } from '../contest/crowd.ts';
import { chooseInPast } from '../data/chooseInPast.ts';
import { writeInPast } from '../help/feedback.ts';
import { collectInPast } from '../news/collection.ts';
import { earnInPast } from '../points/earnInPast.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import { type Coupon, couponsOf } from './Coupon.ts';
import { coinsOf } from './Ledger.ts';
import { livePast } from './past.ts';
import { scenes, shopOf } from './Shop.ts';

const day = 24 * hour;

/**
 * A new account begins with 100 coins. But a phone whose number ends in 88 belongs to somebody who has long been here:
 * with coupons in every state, and orders of every kind over two months.
 */
export function welcome(account: Account, world: World) {
  const now = world.now();
  const begin = account.hasPast ? now - 62 * day : now;
  coinsOf(account).book({
    id: shopOf(world).number(begin),
    time: begin,
    coins: 100,
    memo: '新用户赠送',
    way: '系统赠送',
    note: '欢迎来到 Morvane',
  });
  if (!account.hasPast) return;
  couponsOf(account).push(...makeCoupons(now));
  introduce(account, world);
  collectInPast(account, world);
  writeInPast(account, world);
  followInPast(account, world);
  chooseInPast(account, world);
  livePast(account, world, usedCoupon);
  guessInPast(account, world);
  earnInPast(account, world);
}

const usedCoupon = 7006;

/** One for each state, and for each reason why a coupon may not serve. */
function makeCoupons(now: number): Coupon[] {
  const today = startOf(dayOf(now));
  const jump = (path: string) => JSON.stringify({ path });
  return [
    {
      id: 7001,
      name: '通用满减券',
      gold: 5,
      from: 30,
      start: today - 3 * day,
      end: today + 20 * day,
      remark: '全场商品可用',
      useUrl: jump('/home/vip'),
    },
    {
      id: 7002,
      name: '方案抵扣券',
      gold: 3,
      from: 0,
      scenes: [scenes.plan],
      start: today - 10 * day,
      end: startOf(dayOf(now) + 1),
      remark: '仅限购买专家方案时使用，今日到期',
      useUrl: jump('/expert'),
    },
    {
      id: 7008,
      name: '海外情报券',
      gold: 5,
      from: 0,
      scenes: [scenes.intelligence],
      start: today - 3 * day,
      end: today + 15 * day,
      remark: '仅限开通海外情报时使用',
      useUrl: jump('/match/secretList'),
    },
    {
      id: 7003,
      name: '大额满减券',
      gold: 30,
      from: 300,
      start: today - 3 * day,
      end: today + 40 * day,
      remark: '全场商品可用',
      useUrl: null,
    },
    {
      id: 7004,
      name: '周末专享券',
      gold: 8,
      from: 20,
      start: today + 2 * day,
      end: today + 5 * day,
      remark: '生效后全场商品可用',
      useUrl: jump('/home/vip'),
    },
    {
      id: 7005,
      name: '新人见面礼',
      gold: 10,
      from: 30,
      start: today - 62 * day,
      end: today - 32 * day,
      remark: '注册后三十天内可用',
      useUrl: null,
    },
    {
      id: usedCoupon,
      name: '会员立减券',
      gold: 8,
      from: 30,
      scenes: [scenes.vip],
      start: today - 30 * day,
      end: today + 10 * day,
      remark: '仅限开通会员时使用',
      useUrl: null,
    },
  ];
}
