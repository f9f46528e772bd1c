import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { AppBar } from '../../kit/AppBar';
import { LoadingSpinner } from '../../kit/LoadingSpinner';
import { RefreshList } from '../../kit/list/RefreshList';
import { RoundedButton } from '../../kit/RoundedButton';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { VipCenterController } from './VipCenterController';

export default observer(function VipCenterPage() {
  const center = useController(() => new VipCenterController());
  const { vip, prices, chosen } = center;
  return (
    <div className="flex h-full flex-col bg-ground">
      <AppBar title="会员中心" />
      <RefreshList onRefresh={vip.reload}>
        <LoadingWidget
          load={vip}
          data={prices.length}
          loadingView={<LoadingSpinner size={20} />}
          emptyView={<EmptyView fill />}
        >
          {() => (
            <div className="grid gap-8 p-16">
              {prices.map((price, i) => (
                <RoundedButton
                  key={price.id}
                  className={`h-60 ${price === chosen ? 'bg-brand/10' : 'bg-white'}`}
                  pressed={price === chosen}
                  onTap={() => center.choose(i)}
                >
                  {price.name} {price.price}
                </RoundedButton>
              ))}
            </div>
          )}
        </LoadingWidget>
      </RefreshList>
      <RoundedButton className="m-16 h-48 bg-brand text-white" onTap={() => void center.toPay()}>
        {vip.value?.open ? '立即续费' : '立即开通'}
      </RoundedButton>
    </div>
  );
});
