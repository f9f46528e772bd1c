import { reaction } from 'mobx';
import { expect, test, vi } from 'vitest';
import { cashierOf } from '../../backend/payments/Cashier';
import { couponsOf } from '../../backend/payments/Coupon';
import { coinsOf } from '../../backend/payments/Ledger';
import { ordersOf } from '../../backend/payments/Orders';
import type { Trouble } from '../../backend/Troubles';
import { writeTime } from '../../backend/world/calendar';
import { Random } from '../../backend/world/Random';
import { Loaded } from '../core/Loaded';
import { pages } from '../core/pages';
import { overlay } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { alipay, type PayOutcome } from '../platform/alipay';
import { userId } from '../server/LocalStore';
import { buy } from './buy';
import { roundCoins } from './coins';
import type { Bought, Item } from './Item';
import type { PaySheetController } from './sheet/PaySheetController';
import { handle, listen, openShop, paths } from './shop.fixture';
import { VipApi } from './vip/VipApi';

/** After the app has given up waiting. */
const late = 26_000;

/** The call is carried out, or not, or late, and its reply comes late, refuses, can't be read or never arrives. */
const troubles: readonly Trouble[] = [
  { delay: 4000 },
  { late },
  { late, status: 504 },
  { silent: true },
  { status: 502 },
  { body: 'no JSON' },
  { code: 500 },
  { code: 500, silent: true },
];

const endings: readonly [PayOutcome, isPaid: boolean, isLate?: boolean][] = [
  ['paid', true],
  ['paid', true],
  ['cancelled', false],
  ['failed', false],
  ['open', true],
  ['open', true, true],
  ['open', false],
];

/** A tap on what is sold. */
interface Attempt {
  /** What the sheet showed at the last confirmation. */
  price: number;
  money: number;
  /** When the order in coins was sent. */
  orderedAt?: number;
  /** Whether the user wants to buy though an earlier order may still be carried out. */
  insists?: boolean;
  answer?: Bought;
}

test.each(Array.from({ length: 16 }, (_, seed) => seed))(
  'whatever happens, users pay once, what they have agreed to, and know what they have bought (%i)',
  async seed => {
    const random = new Random(seed, 'buy');
    const { backend, world, me, stranger, goods, vip, itemOf, logIn, hold, orders } = openShop();
    const { told, unread } = listen();
    /** What a page shows that has nothing to do with the purchase. */
    const elsewhere = new Loaded(VipApi.getVipPay, { personal: true });
    const attempts: Attempt[] = [];
    /** Those of which the user doesn't know how they have ended. */
    const open = new Set<Attempt>();
    /** How often the user has been told of a purchase. */
    let known = 0;
    /** Until when they are a member, as far as they have been told. */
    let knownEnd = '';
    const faults: string[] = [];

    let running!: Attempt;
    const beginOrder = () => {
      if (open.size && !open.has(running) && !running.insists) faults.push('nobody was asked about the last order');
      open.add(running);
      return running;
    };
    const learn = () => {
      open.clear();
      if (++known > orders().length) faults.push('told of a purchase that there is not');
      knownEnd = writeTime(ordersOf(me).endOf('vip')!);
    };
    reaction(
      () => overlay.item?.text,
      text => text?.startsWith('上次支付已到账') && learn(),
    );
    reaction(
      () => overlay.item?.text,
      text => text?.startsWith('上次支付的金额') && open.clear(),
    );
    reaction(
      () => userId() !== me.id && vip.value?.endTime,
      end => end && faults.push('somebody else sees the membership'),
    );
    const ask = ConfirmDialog.alert;
    vi.spyOn(ConfirmDialog, 'alert').mockImplementation(async (title, options) => {
      const answer = await ask(title, options);
      if (answer && title === '上一笔支付正在确认中') running.insists = true;
      return answer;
    });

    const payments: Promise<unknown>[] = [];
    vi.spyOn(alipay, 'pay').mockImplementation(certificate => {
      const amount = Number(new URLSearchParams(certificate).get('amount'));
      if (amount !== running.money) faults.push(`asked for ${amount} in place of ${running.money}`);
      const attempt = beginOrder();
      const [outcome, isPaid, isLate] = random.pick(endings);
      const time = random.below(8000);
      const payment = wait(isLate ? late : time).then(() => {
        cashierOf(world).next = { status: '', isPaid };
        cashierOf(world).pay(certificate);
      });
      payments.push(payment);
      return wait(time).then(() => {
        if (outcome === 'cancelled' || outcome === 'failed') open.delete(attempt);
        return outcome;
      });
    });

    async function tap() {
      const attempt: Attempt = { price: -1, money: -1 };
      const item = itemOf(attempts.push(attempt));
      /** How many texts there had been when its turn came. */
      let before: number | undefined;
      const spied: Item = {
        ...item,
        getOffer() {
          before ??= told.length;
          running = attempt;
          return item.getOffer();
        },
        async order(...terms) {
          beginOrder().orderedAt = Date.now();
          const answer = await item.order(...terms);
          // The page may not hear of it at once.
          if (random.chance(0.3)) backend.trouble.next(paths.offer, random.pick(troubles));
          return answer;
        },
      };
      const answer = (attempt.answer = await buy(spied));
      const texts = before === undefined ? '' : told.slice(before).join();
      if (answer === false) open.delete(attempt);
      if (answer) learn();
      if (answer !== false && texts.includes('失败')) faults.push(`${answer} was called a failure: ${texts}`);
      // Whoever has taken over the phone hears nothing of it.
      if (userId() === me.id && texts.includes('成功') !== !!answer) faults.push(`${answer} was told as ${texts}`);
    }

    const cover = () => void pages.open('/page', { again: true });
    const goBack = () => pages.openPages.length > 1 && pages.back();
    const confirm = (sheet: PaySheetController) => {
      if (sheet.phase === 'ready') Object.assign(running, { price: sheet.priceReal, money: sheet.needPay });
      void sheet.pay();
    };
    const acts: ((sheet: PaySheetController) => unknown)[] = [
      ...Array(7).fill(confirm),
      sheet => [confirm(sheet), confirm(sheet)],
      sheet => sheet.choose(random.pick([null, ...(sheet.request.coupons ?? [])])),
      () => pages.top!.close(),
      goBack,
      cover,
    ];
    /** What happens elsewhere. */
    const events = [
      () => (goods.price = random.between(0, 9000) / 100),
      () => logIn(null),
      () => logIn(stranger.auth),
      () => world.accounts.expire(),
      () => hold(coinsOf(me).balance / 2),
      () => (random.pick(couponsOf(me)).orderId ??= 'elsewhere'),
      () => void vip.reload(),
      () => void elsewhere.reload(),
      goBack,
    ];

    for (let round = 0; round < 15; round++) {
      logIn();
      hold(random.between(0, 100));
      backend.trouble.clear();
      for (const path of Object.values(paths)) {
        const word = path === paths.bill && { text: '系统繁忙' };
        if (random.chance(0.15)) backend.trouble.next(path, { ...random.pick(troubles), ...word });
      }

      // A page that the back key leaves.
      cover();
      const taps = Array.from({ length: random.between(1, 2) }, tap);
      const over = (async () => {
        for (const answer of taps) await answer;
      })();
      let isOver = false;
      void over.finally(() => (isOver = true));
      void (async () => {
        while (!isOver) {
          await wait(random.below(12_000));
          if (!isOver) random.pick(events)();
        }
      })();
      await handle(
        {
          sheet: sheet => random.pick(acts)(sheet),
          dialog: () => (random.chance(0.2) ? cover() : random.chance(0.5)),
          page: () => (userId() === me.id && random.chance(0.5) ? taps.push(tap()) : goBack()),
        },
        over,
      );
      while (pages.openPages.length > 1) pages.pop();
      await wait(2000);

      // Back on their pages, users see what they have bought, whatever was under way and whoever had the phone meanwhile.
      logIn();
      backend.trouble.clear();
      for (const load of [vip, elsewhere]) {
        while (!(await load.look()));
        if ((load.value!.endTime ?? '') < knownEnd) faults.push('what has been bought does not show');
      }
      expect([faults, unread], `round ${round}`).toEqual([[], []]);
    }

    // What was late has come by now.
    await Promise.all(payments);
    await wait(late);
    attempts.forEach(({ price, orderedAt, answer }, i) => {
      const bought = orders().filter(({ goods }) => goods === String(i + 1));
      expect(bought.length, `attempt ${i + 1} was answered with ${answer}`).toBeLessThanOrEqual(
        answer === false ? 0 : 1,
      );
      for (const { gold, time } of bought) {
        // An order in coins names no price: late, it costs what it costs by then.
        if (!orderedAt || time < orderedAt + late) expect(gold).toBe(roundCoins(price));
      }
    });
    expect(coinsOf(stranger.account).records).toHaveLength(1);
  },
);
