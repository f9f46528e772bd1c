import { Controller } from '../../core/Container';
import { Failure, nothingIfRefused } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import { PagedList } from '../../core/PagedList';
import { emptyPage } from '../../core/readRows';
import { ToastUtils } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { doOnce } from '../../server/doOnce';
import { rememberUser } from '../../server/rememberUser';
import type { PointsRecordEntity } from '../history/PointsRecordEntity';
import { PointsApi } from '../PointsApi';

/** What the user has, and what it buys. */
export class PointsMarketController extends Controller {
  readonly info = new Loaded(PointsApi.getTask, { personal: true });
  readonly goods = new PagedList(PointsApi.getMarket, { personal: true });
  /** The newest records of the points, if the server has any: by them a later one is known. */
  readonly #records = new PagedList(
    async (page, how) => (await nothingIfRefused(PointsApi.getPointsHistory(page, how))) ?? emptyPage,
    { personal: true },
  );

  reload = async () => (await Promise.all([this.goods.reload(), this.info.reload()])).every(Boolean);

  exchange = oneAtATime(async (id: number) => {
    if (!(await ConfirmDialog.alert('确定要兑换吗', { signal: this.signal }))) return;
    const { info, goods } = this;
    const isSameUser = rememberUser();
    let answer: true | Failure | undefined;
    const isDone = await doOnce({
      verb: '兑换',
      state: [info, goods, this.#records],
      before: () => this.#records.rows,
      isOpen: () => goods.rows.find(item => item.id === id)?.isTake === 1,
      async isDone(isNew) {
        const hasSpent = await hasSpentPoints(isNew);
        return isSameUser() ? hasSpent : new Failure();
      },
      send: async () => (answer = await PointsApi.exchange(id)),
    });
    if (!isDone) return;
    const isRefused = answer instanceof Failure && answer.code !== null;
    ToastUtils.showDismiss(answer && !isRefused ? '兑换成功' : '上次兑换已确认，兑换成功');
  });
}

/** Whether one of the new records tells of points that are gone. The balance wouldn't: it also changes when some are earned. */
async function hasSpentPoints(isNew: (record: PointsRecordEntity) => boolean) {
  for (let page = 1; ; page++) {
    const answer = await PointsApi.getPointsHistory(page, { quiet: true });
    if (answer instanceof Failure) return answer;
    if (answer.rows.some(row => row.sign !== 1 && isNew(row))) return true;
    if (!answer.more || !answer.rows.every(isNew)) return false;
  }
}
