import { action, autorun, observable } from 'mobx';
import { PersonFocus } from '../../account/PersonFocus';
import { User } from '../../account/User';
import { UserApi } from '../../account/UserApi';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { waitForLoad } from '../../core/waitForLoad';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { buy } from '../../payments/buy';
import { CouponApi } from '../../payments/CouponApi';
import type { Item } from '../../payments/Item';
import { PayApi } from '../../payments/PayApi';
import { PayScene } from '../../payments/PayScene';
import { payAlone } from '../../payments/payAlone';
import { onEvent } from '../../platform/analytics';
import { rememberUser } from '../../server/rememberUser';
import { sportOf } from '../../sport/Sport';
import { openExpert } from '../ExpertLabel';
import { offers } from '../offers';
import { PlanApi } from '../PlanApi';
import { FansRefundSheet } from './FansRefundSheet';
import { unlockForMember } from './unlockForMember';
import { watchKickOff } from './watchKickOff';

/** A plan, and all that its page starts: paying for it, unlocking it as a member, following its matches. */
export class PlanDetailController extends Controller {
  readonly plan = new Loaded(how => PlanApi.getPlanInfo(this.planId, how), { personal: true });
  /** Those that serve for its price. */
  readonly coupons = new Loaded(how => this.#askForCoupons(how), { personal: true, belongsTo: () => this.#price });
  /** Whether a purchase also follows the matches. */
  @observable accessor focusMatch = true;
  /** A tap on the pay button that waits for the login. */
  #tap = new AbortController();

  constructor(
    readonly planId: number,
    private readonly page: Page,
  ) {
    super();
  }

  override onInit() {
    watchKickOff(this.plan, this.signal);
  }

  override onClose() {
    this.dropTap();
  }

  /** In coins; null while it can't be bought. */
  get #price() {
    const { payable, priceReal } = this.plan.value ?? {};
    return payable ? Number(priceReal) : null;
  }

  /** The coupon that lowers the price on the pay button. */
  get coupon() {
    return this.coupons.value?.find(({ autoSelect }) => autoSelect === 1) ?? null;
  }

  /** Whether the plan has come. Nobody waits for its coupons: without them it can be read all the same. */
  reload = () => {
    void this.coupons.reload();
    return this.plan.reload();
  };

  @action toggleFocusMatch = () => void (this.focusMatch = !this.focusMatch);

  clickToPay = oneAtATime(async () => {
    onEvent('gdxq_zfyd');
    if (!this.#isForSale()) return;
    if (User.isLogin) return this.#pay();
    const { signal } = (this.#tap = new AbortController());
    // The delay passes over the moment before a new user is asked for the inviter.
    autorun(() => User.isLogin && pages.top === this.page && void this.#payAfterLogin(), { signal, delay: 50 });
    await User.doLogin();
  });

  /** The user has turned to something else than the login. */
  dropTap() {
    this.#tap.abort();
  }

  /** Whoever has logged in may have bought it before. */
  #payAfterLogin = oneAtATime(async () => {
    this.dropTap();
    const isKnown = await this.plan.renew();
    // Meanwhile the user may have gone elsewhere.
    if (!isKnown || pages.top !== this.page) return;
    if (!this.plan.value?.readable && this.#isForSale()) await this.#pay();
  });

  /** Says why a plan can't be bought. */
  #isForSale() {
    const plan = this.plan.value;
    if (plan && !plan.payable) ToastUtils.show(plan.whyClosed);
    return !!plan?.payable;
  }

  async #pay() {
    const { activityId, expertId, isFocus } = this.plan.value!;
    const isFan = PersonFocus.isFocus({ expertId }, isFocus ?? 1);
    if (activityId === offers.fans && !isFan && !(await FansRefundSheet.show(expertId))) return;
    const isSameUser = rememberUser();
    if ((await buy(this.#item(expertId))) && isSameUser()) await this.#followMatches();
  }

  #item(expertId: string | null): Item {
    return {
      scene: PayScene.expert,
      id: String(this.planId),
      couponsOf: expertId ?? '',
      verb: '解锁',
      tellsClosing: true,
      eventId: 'gdxq_zfyd',
      getOffer: async () => {
        if (!(await this.plan.reload())) return new Failure();
        const { payable, priceReal, readable, whyClosed } = this.plan.value!;
        return { price: payable && priceReal ? Number(priceReal) : null, owned: readable, whyClosed };
      },
      order: (coupon, price) => PayApi.planOrder(String(this.planId), price, coupon),
    };
  }

  /** Opens the plan without coins, which members may do once a day. */
  doVipPay = oneAtATime(async () => {
    if (User.isLogin && !(await waitForLoad(this.signal, User.profile))) return;
    if (User.userInfo?.isVip !== 1) return void pages.push('/home/vip');
    if (!(await ConfirmDialog.alert('会员每天可解锁1篇方案，确认解锁该方案吗？'))) return;
    await payAlone(async signal => {
      const isSameUser = rememberUser();
      const isRefused = await unlockForMember(this.planId, this.plan);
      if (!isSameUser()) return;
      void this.#followMatches();
      if (isRefused) await this.#explainRefusal(signal);
    });
  });

  /** Members may have unlocked a plan today, but perhaps the match has begun, or the membership is over. */
  async #explainRefusal(signal: AbortSignal) {
    await Promise.all([this.plan.look(), User.profile.look()]);
    if (signal.aborted || this.signal.aborted || !User.userInfo || this.plan.value?.readable) return;
    if (User.userInfo.isVip !== 1) void pages.push('/home/vip');
    else if (this.#isForSale()) await ConfirmDialog.single('会员每天可免费解锁1篇方案，今日解锁已达上限。', { signal });
  }

  async #followMatches() {
    const { matchBries, sportsId } = this.plan.value ?? {};
    const ids = matchBries?.flatMap(({ matchId }) => matchId ?? []);
    if (!this.focusMatch || !ids?.length) return;
    await UserApi.makeMatchFocusUpdate(ids, true, { type: sportOf(sportsId).id });
    await User.fetchUserInfo();
  }

  async #askForCoupons(how: How) {
    if (this.#price === null || !User.isLogin) return [];
    return CouponApi.use1Coupons(this.#price, PayScene.expert, this.plan.value!.expertId ?? '', how);
  }

  clickToExpert = () => {
    onEvent('gdxq', { gdxq: 2 });
    onEvent('gdxq_zjtx');
    const { expertId, sportsId } = this.plan.value!;
    if (expertId) void openExpert(expertId, sportsId);
  };
}
