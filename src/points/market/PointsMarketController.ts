import { Controller } from '../../core/Container';
import { doOnce } from '../../core/doOnce';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import { PagedList } from '../../core/PagedList';
import { ToastUtils } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { PointsApi } from '../PointsApi';
import { LastExchange } from './LastExchange';

/** What the user has, and what it buys. */
export class PointsMarketController extends Controller {
  readonly info = new Loaded(PointsApi.getTask, { personal: true });
  readonly goods = new PagedList(PointsApi.getMarket, { personal: true });
  /** The newest records: by them a later one is known. */
  readonly #records = new Loaded(how => PointsApi.getPointsHistory(1, how), { personal: true });

  reload = async () => (await Promise.all([this.goods.reload(), this.info.reload()])).every(Boolean);

  exchange = oneAtATime(async (id: number) => {
    if (!(await ConfirmDialog.alert('确定要兑换吗', { signal: this.signal }))) return;
    const { info, goods } = this;
    const last = new LastExchange();
    let answer: true | Failure | undefined;
    const isDone = await doOnce({
      verb: '兑换',
      state: [info, goods, this.#records],
      wasSent: last.isOpen,
      isOpen: () => goods.rows.find(item => item.id === id)?.isTake === 1,
      isDone: () => last.hasCome(),
      send: async () => {
        last.begin(this.#records.value!.rows);
        answer = await PointsApi.exchange(id);
        return answer;
      },
    });
    const isRefused = answer instanceof Failure && answer.code !== null;
    if (isDone || isRefused) last.end();
    if (isDone) ToastUtils.showDismiss(answer && !isRefused ? '兑换成功' : '上次兑换已确认，兑换成功');
  });
}
