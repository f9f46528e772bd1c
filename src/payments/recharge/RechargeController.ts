import { action, observable } from 'mobx';
import { User } from '../../account/User';
import { whenWriterChanges } from '../../account/whenWriterChanges';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { invalidate } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { untilAbort } from '../../core/wait';
import { waitFor } from '../../core/waitFor';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { alipay, type PayOutcome } from '../../platform/alipay';
import { onEvent } from '../../platform/analytics';
import { rememberUser } from '../../server/rememberUser';
import { roundCoins } from '../coins';
import { PayApi } from '../PayApi';
import { payAlone } from '../payAlone';
import { RechargeSheet } from '../sheet/RechargeSheet';
import { unsettled } from '../unsettled';
import type { RechargeItemEntity } from './RechargeItemEntity';

/** What users buy: a package, or any amount, of which a yuan is a coin. */
interface CoinOrder {
  id: string | null;
  gold: number;
  payAmt: number;
}

/** Whoever shows the balance goes on asking when this reply gets lost. */
function reload() {
  invalidate();
  return User.fetchUserInfo({ fetchFocus: false });
}

/** Sells coins for money. */
export class RechargeController extends Controller {
  readonly items = new Loaded(PayApi.getRechargeList);
  @observable accessor currentIndex = 0;
  /** Asked anew at each visit. */
  @observable accessor isAgree = false;
  /** Whole yuan, from 1 to 9999; empty while nothing is typed. */
  @observable accessor amount = '';

  override onInit() {
    whenWriterChanges(() => this.#forget(), this.signal);
  }

  @action #forget() {
    this.amount = '';
    this.isAgree = false;
  }

  @action onAgree() {
    this.isAgree = !this.isAgree;
    onEvent('wode_dxdl_xy', { wode_dxdl_xy: this.isAgree ? '1' : '0' });
  }

  @action enter(text: string) {
    this.amount = /^[1-9]\d{0,3}/.exec(text)?.[0] ?? '';
  }

  buyItem = async (item: RechargeItemEntity, index: number) => {
    report(index + 3);
    if (!(await this.#mayPay())) return;
    this.#choose(index);
    await this.#buy({ id: item.id, gold: item.gold ?? 0, payAmt: roundCoins(item.payAmt ?? 0) });
  };

  buyAmount = async () => {
    if (!this.amount) return ToastUtils.show('请输入金额');
    if (!(await this.#mayPay())) return;
    report(3);
    const payAmt = Number(this.amount);
    await this.#buy({ id: null, gold: payAmt, payAmt });
  };

  async #mayPay() {
    if (!User.isLogin) {
      await User.doLogin();
      return false;
    }
    if (!this.isAgree) ToastUtils.show('请先同意《用户充值协议》');
    return this.isAgree;
  }

  @action #choose(index: number) {
    this.currentIndex = index;
  }

  #buy = (purchase: CoinOrder) =>
    payAlone(async signal => {
      const isSameUser = rememberUser();
      if (!(await RechargeSheet.show(purchase, signal)) || !isSameUser()) return;
      if (!alipay.available) return ToastUtils.show('当前设备不支持支付宝支付');
      const certificate = await waitFor(this.signal, '下单失败，请重试', () =>
        PayApi.generatePay(purchase.id, purchase.payAmt),
      );
      // What is refused may have another price by now.
      if (certificate instanceof Failure) return void this.items.reload({ quiet: true });
      if (!isSameUser()) return;
      unsettled.loseTrackOfCoins();
      const outcome = await untilAbort(signal, alipay.pay(certificate));
      // Whoever has left the page hears no more of it.
      if (outcome && !this.signal.aborted) await this.#tell(outcome, signal);
      // The coins may come later than the answer.
      void reload();
    });

  async #tell(outcome: PayOutcome, signal: AbortSignal) {
    if (outcome === 'cancelled') return;
    if (outcome === 'failed') {
      const title = '您本次支付失败！\n如您确认已支付可联系客服';
      if (await ConfirmDialog.alert(title, { confirmText: '联系客服', signal })) void pages.push('/my/contact');
      return;
    }
    const title = outcome === 'paid' ? '您本次支付成功' : '支付结果确认中，请勿重复支付';
    const closed = ConfirmDialog.alert(title, { confirmText: '我知道了', signal });
    await reload();
    await closed;
  }
}

export const report = (value: number) => onEvent('cz', { cz: String(value) });
