import { User } from '../../account/User';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { waitForLoad } from '../../core/waitForLoad';
import { resourceList } from '../../resources/resourceList';
import { buy } from '../buy';
import { readPrice } from '../coins';
import type { Item } from '../Item';
import { PayApi } from '../PayApi';
import { PayScene } from '../PayScene';
import { PackageChoice } from '../page/PackageChoice';
import { report } from './memberCard';
import { VipApi } from './VipApi';

/** The packages of the membership, and the purchase of one. */
export class VipCenterController extends Controller {
  readonly vip = new Loaded(VipApi.getVipPay, { personal: true });
  readonly cards = resourceList('app_vip');
  readonly #choice = new PackageChoice(() => this.prices);

  get prices() {
    return this.vip.value?.prices ?? [];
  }

  /** The place of the chosen package; -1 when it has gone off sale. */
  get index() {
    return this.#choice.index;
  }

  set index(index: number) {
    this.#choice.choose(index);
  }

  get chosen() {
    return this.#choice.chosen;
  }

  get payText() {
    return this.vip.value?.open ? '立即续费' : '立即开通';
  }

  reload = async () => {
    const loads = [this.vip.reload(), this.cards.reload(), User.fetchUserInfo({ quiet: false })];
    return (await Promise.all(loads)).every(Boolean);
  };

  async toPay() {
    report(0);
    if (!(await waitForLoad(this.signal, this.vip))) return;
    const id = this.#choice.take()?.id;
    if (id != null) await buy(this.#item(id));
  }

  #item(id: number): Item {
    // As it is at the tap: once the order has gone through, every buyer is a member.
    const renews = this.vip.value?.open ?? false;
    return {
      scene: PayScene.vip,
      id: String(id),
      opens: 'vip',
      renews,
      verb: renews ? '续费' : '开通',
      eventId: 'vip_zfyd',
      getOffer: async () => {
        if (!(await this.vip.reload())) return new Failure();
        const price = readPrice(this.prices.find(price => price.id === id)?.price);
        return { price, endTime: this.vip.value!.endTime };
      },
      order: coupon => PayApi.vipOrder(id, coupon),
    };
  }
}
