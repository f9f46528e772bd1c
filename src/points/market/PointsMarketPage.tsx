import { observer } from 'mobx-react-lite';
import { LoginFirst } from '../../account/LoginFirst';
import { useController } from '../../core/PageStackView';
import { Card } from '../../kit/Card';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { PagedRows } from '../../kit/list/PagedRows';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { RoundedButton } from '../../kit/RoundedButton';
import { useResources } from '../../resources/useResources';
import { earnMore } from './earnMore';
import { GoodsRow, pairsOf } from './GoodsRow';
import { PointsMarketController } from './PointsMarketController';

/** Sells coupons for points. */
export default function PointsMarketPage() {
  return (
    <PageFrame title="积分兑换" clear actions={<Rules />}>
      <LoginFirst>
        <PointsMarket />
      </LoginFirst>
    </PageFrame>
  );
}

const Rules = observer(() => {
  const rules = useResources('app_res_tips', 'point_market_tip').at(-1)?.content;
  return (
    <button
      type="button"
      disabled={!rules}
      className="h-44 px-16 text-14"
      onClick={() => void ConfirmDialog.single('规则说明', { content: rules! })}
    >
      规则说明
    </button>
  );
});

const PointsMarket = observer(() => {
  const { info, goods, reload } = useController(() => new PointsMarketController());
  useLoad(info);
  useVisits(info, goods);
  return (
    <PagedRows list={goods} cell={GoodsRow} sectionsOf={pairsOf} rowHeight={204} empty={null} onRefresh={reload}>
      <Card className="mx-15 mt-10 flex h-56 shrink-0 items-center gap-8 px-12">
        <h2 className="text-15">我的积分</h2>
        <span className="font-medium text-18 text-brand">{info.value ? (info.value.points ?? 0) : '-'}</span>
        <RoundedButton className="ml-auto h-24 w-60 rounded-4 bg-brand text-13 text-white" onTap={earnMore}>
          获取更多
        </RoundedButton>
      </Card>
    </PagedRows>
  );
});
