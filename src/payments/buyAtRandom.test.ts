import { expect, test, vi } from 'vitest';
import type { Trouble } from '../../backend/Troubles';
import { Random } from '../../backend/world/Random';
import { pages } from '../core/pages';
import { wait } from '../core/wait';
import { alipay, type PayOutcome } from '../platform/alipay';
import { userId } from '../server/LocalStore';
import { buy } from './buy';
import { roundCoins } from './coins';
import type { PaySheetController } from './sheet/PaySheetController';
import { handle, listen, openShop, paths } from './testShop';

/** The call is carried out, or not, and its reply comes late, refuses, can't be read or never arrives. */
const troubles: readonly Trouble[] = [
  { delay: 4000 },
  { silent: true },
  { status: 502 },
  { body: 'no JSON' },
  { code: 500 },
  { code: 500, silent: true },
];

const endings: readonly [PayOutcome, isPaid: boolean][] = [
  ['paid', true],
  ['paid', true],
  ['cancelled', false],
  ['failed', false],
  ['open', true],
  ['open', false],
];

test.each(Array.from({ length: 16 }, (_, seed) => seed))(
  'whatever happens, users pay once, what they have agreed to, and know what they have bought (%i)',
  async seed => {
    const random = new Random(seed, 'buy');
    const { backend, world, me, stranger, goods, item, logIn, hold, orders } = openShop();
    const { told, unread } = listen();

    /** What the sheet showed at the last confirmation. */
    let agreed = { price: -1, money: -1 };
    const faults: string[] = [];
    let payments: Promise<unknown>[] = [];
    vi.spyOn(alipay, 'pay').mockImplementation(certificate => {
      const amount = Number(new URLSearchParams(certificate).get('amount'));
      if (amount !== agreed.money) faults.push(`asked for ${amount} in place of ${agreed.money}`);
      const [outcome, isPaid] = random.pick(endings);
      const payment = wait(random.below(8000)).then(() => {
        world.cashier.next = { status: '', isPaid };
        world.cashier.pay(certificate);
        return outcome;
      });
      payments.push(payment);
      return payment;
    });

    const confirm = (sheet: PaySheetController) => {
      if (sheet.phase === 'ready') agreed = { price: sheet.priceReal, money: sheet.needPay };
      void sheet.pay();
    };
    const acts: ((sheet: PaySheetController) => unknown)[] = [
      ...Array(7).fill(confirm),
      sheet => [confirm(sheet), confirm(sheet)],
      sheet => sheet.choose(random.pick([null, ...sheet.request.coupons])),
      sheet => pages.top!.close(sheet.closeResult),
      () => pages.back(),
    ];
    /** What happens elsewhere. */
    const events = [
      () => (goods.price = random.between(0, 9000) / 100),
      () => logIn(null),
      () => logIn(stranger.auth),
      () => world.accounts.expire(),
      () => hold(me.ledger.balance / 2),
      () => (random.pick(me.coupons).orderId ??= 'elsewhere'),
    ];

    /** Orders that have gone through and of which the user doesn't know yet. */
    let unknown = 0;
    for (let tap = 0; tap < 15; tap++) {
      logIn();
      hold(random.between(0, 100));
      backend.trouble.clear();
      for (const path of Object.values(paths)) {
        const word = path === paths.bill && { text: '系统繁忙' };
        if (random.chance(0.15)) backend.trouble.next(path, { ...random.pick(troubles), ...word });
      }
      told.length = 0;
      payments = [];
      const before = orders().length;

      const bought = Promise.all(Array.from({ length: random.between(1, 2) }, () => buy(item)));
      let isOver = false;
      void bought.finally(() => (isOver = true));
      void (async () => {
        while (!isOver) {
          await wait(random.below(12_000));
          if (!isOver) random.pick(events)();
        }
      })();
      const answers = await handle(
        { sheet: sheet => random.pick(acts)(sheet), dialog: () => random.chance(0.5) },
        bought,
      );
      await Promise.all(payments);
      await wait(2000);

      const fresh = orders().slice(0, orders().length - before);
      const state = JSON.stringify({ tap, answers, told, unknown, fresh: fresh.length, agreed });
      const texts = told.join();
      if (answers.includes(true)) {
        expect(fresh.length + unknown, state).toBe(1);
        expect(texts, state).not.toMatch(/失败/);
        unknown = 0;
      } else if (answers.includes(null)) {
        unknown += fresh.length;
        expect(unknown, state).toBeLessThanOrEqual(1);
        expect(texts, state).not.toMatch(/失败/);
      } else expect(fresh.length, state).toBe(0);
      // Whoever has taken over the phone hears nothing of it.
      if (userId() === me.id) expect(/成功/.test(texts), state).toBe(answers.includes(true));
      for (const { gold } of fresh) expect(gold, state).toBe(roundCoins(agreed.price));
      expect([faults, unread], state).toEqual([[], []]);
      expect(stranger.account.ledger.records, state).toHaveLength(1);
    }
  },
);
