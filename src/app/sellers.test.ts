import { expect, test, vi } from 'vitest';
import { cashierOf } from '../../backend/payments/Cashier';
import { findPlan } from '../../backend/plans/findPlan';
import { planFormsOf } from '../../backend/plans/PlanForms';
import { AiApi } from '../ai/AiApi';
import { AiDay } from '../ai/model/AiDay';
import { buyModel } from '../ai/pay/buyModel';
import { unlock } from '../ai/unlock';
import { formatedString } from '../core/DateFormatUtils';
import { Failure } from '../core/Failure';
import { Loaded } from '../core/Loaded';
import { pages } from '../core/pages';
import { buyIssue } from '../experts/home/buyIssue';
import { IntelligenceApi } from '../intelligence/IntelligenceApi';
import { buySecret } from '../intelligence/pay/buySecret';
import { PayScene } from '../payments/PayScene';
import { handle, listen, openApp } from '../payments/shop.fixture';
import { VipCenterController } from '../payments/vip/VipCenterController';
import { PlanDetailController } from '../plans/detail/PlanDetailController';
import { PlanApi } from '../plans/PlanApi';
import { alipay } from '../platform/alipay';
import { buySubscription } from '../subscriptions/buySubscription';
import { SubsApi } from '../subscriptions/SubsApi';

type App = ReturnType<typeof openApp>;

interface Seller {
  scene: PayScene;
  /** Takes the coins. */
  path: string;
  /** Opens what sells it, and gives what a tap on its button does. */
  open(app: App): Promise<() => Promise<unknown>>;
}

const loaded = async <T>(load: Loaded<T>) => {
  await load.reload();
  return load.value!;
};

const sellers: Readonly<Record<string, Seller>> = {
  membership: {
    scene: PayScene.vip,
    path: '/user/app-user-vip/pay',
    async open() {
      const center = pages.top!.own(new VipCenterController());
      await center.vip.reload();
      return () => center.toPay();
    },
  },
  plan: {
    scene: PayScene.expert,
    path: '/plan/app-plan-do/order',
    async open({ world }) {
      const id = findPlan(world, { isCanPay: 1, activityId: null, sportsId: 1 })!;
      const detail = pages.top!.own(new PlanDetailController(id, pages.top!));
      await detail.plan.reload();
      return detail.clickToPay;
    },
  },
  'plan form': {
    scene: PayScene.planForm,
    path: '/plan/app-plan-list/order',
    async open({ world }) {
      const issue = planFormsOf(world)
        .all(world.now())
        .find(it => it.isOnSale(world.now()))!;
      const form = new Loaded(how => PlanApi.getPlanFormList(issue.expert.expertId, how));
      await form.reload();
      return () => buyIssue(issue.id, form);
    },
  },
  'AI model': {
    scene: PayScene.ai,
    path: '/ai/app-ai-order/pay',
    async open() {
      const info = new Loaded(how => AiApi.getAiPay(3, how));
      const { priceArray } = await loaded(info);
      return () => buyModel(3, priceArray![0]!.id!, info);
    },
  },
  'AI pick': {
    scene: PayScene.ai,
    path: '/ai/app-ai-order/pay',
    async open({ world }) {
      const date = new Date(world.now());
      const day = new AiDay(date, new Loaded(how => AiApi.getAi(formatedString(date, 'yyyy-MM-dd'), 'bl', how)));
      const { pieces } = await loaded(day.load);
      const piece = pieces.find(({ priceId, isOpen }) => priceId && !isOpen)!;
      return () => unlock(piece, 'bl', day);
    },
  },
  reports: {
    scene: PayScene.secret,
    path: '/info/app-reveal/order',
    async open() {
      const offer = new Loaded(IntelligenceApi.getSecretPay);
      const { priceList } = await loaded(offer);
      return () => buySecret(priceList![0]!.id!, offer);
    },
  },
  subscription: {
    scene: PayScene.subs,
    path: '/plan/app-idea/expertSubs',
    async open() {
      const list = await SubsApi.getSubsList(1, { quiet: true });
      if (list instanceof Failure) throw new Error('no list');
      const { id } = list.rows[0]!;
      const offer = new Loaded(how => SubsApi.getSubsDetail(id!, how));
      const expert = await loaded(offer);
      return () => buySubscription(id!, expert!.ideaExpertSubs![0]!.id ?? 0, offer);
    },
  },
};

const table = Object.entries(sellers).flatMap(([name, seller]) =>
  (['coins', 'coins, without a reply', 'money'] as const).map(way => ({ name, way, seller })),
);

test.each(table)('$name: bought once with $way, and told as such', async ({ way, seller: { scene, path, open } }) => {
  const app = openApp();
  const { backend, world, hold, orders } = app;
  const { told } = listen();
  vi.spyOn(alipay, 'pay').mockImplementation(async certificate => {
    cashierOf(world).pay(certificate);
    return 'paid';
  });
  hold(way === 'money' ? 1 : 500);
  const tap = await open(app);
  if (way === 'coins, without a reply') backend.trouble.next(path, { status: 502 });
  await handle({ sheet: sheet => sheet.pay(), dialog: () => false }, tap());
  expect(told).toEqual([expect.stringMatching(/成功$/)]);
  expect(orders(scene)).toHaveLength(1);
});
