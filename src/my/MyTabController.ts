import { User } from '../account/User';
import { Controller } from '../core/Container';
import { Loaded } from '../core/Loaded';
import { RefreshHandle } from '../kit/list/RefreshHandle';
import { PayApi } from '../payments/PayApi';

declare module '../core/Container' {
  interface Registry {
    MyTabController: MyTabController;
  }
}

/** The coupons that serve or will serve. */
const open = 1;

/** The bottom tab 我的. */
export class MyTabController extends Controller {
  readonly coupons = new Loaded(async how => (User.isLogin ? PayApi.myCoupons(open, how) : []), { personal: true });

  reload = async () => {
    const done = await Promise.all([this.coupons.reload(), User.fetchUserInfo({ quiet: false })]);
    return done.every(Boolean);
  };

  readonly list = new RefreshHandle(this.reload);

  doRefresh = () => this.list.refresh();
}
