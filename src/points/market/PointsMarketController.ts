import { Controller } from '../../core/Container';
import { doOnce } from '../../core/doOnce';
import { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import { PagedList } from '../../core/PagedList';
import { ToastUtils } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { PointsApi } from '../PointsApi';

/** The newest exchange, and the points that it is to leave: they tell whether it has gone through. */
let newest: { id: number; left: number } | null = null;

/** What the user has, and what it buys. */
export class PointsMarketController extends Controller {
  readonly info = new Loaded(PointsApi.getTask, { personal: true });
  readonly goods = new PagedList(PointsApi.getMarket, { personal: true });

  reload = async () => (await Promise.all([this.goods.reload(), this.info.reload()])).every(Boolean);

  exchange = oneAtATime(async (id: number) => {
    if (!(await ConfirmDialog.alert('确定要兑换吗', { signal: this.signal }))) return;
    const { info, goods } = this;
    const item = () => goods.rows.find(item => item.id === id);
    const isDone = await doOnce({
      verb: '兑换',
      what: String(id),
      state: [info, goods],
      isOpen: () => item()?.isTake === 1,
      isDone: () => newest?.id === id && info.value?.points === newest.left,
      send: () => {
        const price = item()!.points;
        newest = price ? { id, left: (info.value!.points ?? 0) - price } : null;
        return PointsApi.exchange(id);
      },
    });
    if (isDone) ToastUtils.showDismiss('兑换成功');
  });
}
