import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { useController } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AgreementBox } from '../../kit/AgreementBox';
import { AgreementLink } from '../../kit/AgreementLink';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { RoundedButton } from '../../kit/RoundedButton';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { AdBanner } from '../../resources/banner/AdBanner';
import { FadingAppBarScaffold } from '../../resources/scaffold/FadingAppBarScaffold';
import { LocalStore } from '../../server/LocalStore';
import { writeBalance } from '../writeBalance';
import { RechargeCard } from './RechargeCard';
import { RechargeController, report } from './RechargeController';

/** A login with a phone number. */
const byPhone = 1;

/** Where users buy coins. */
export default observer(function RechargePage() {
  const recharge = useController(() => new RechargeController());
  useLoad(User.profile);
  useVisits(recharge.items, User.profile);
  return (
    <FadingAppBarScaffold
      bannerKey="recharge"
      title={<Title />}
      action={<HistoryButton />}
      bannerHeight="calc(var(--page-width) * 214 / 375)"
      aboveWidget={<Balance />}
    >
      <div className="min-h-full bg-white px-16 pt-24 pb-[calc(24px+env(safe-area-inset-bottom))]">
        <h2 className="font-medium text-16">球币充值</h2>
        <form
          className="mt-12 flex gap-8"
          onSubmit={event => {
            event.preventDefault();
            void recharge.buyAmount();
          }}
        >
          <input
            inputMode="numeric"
            autoComplete="off"
            aria-label="充值金额"
            placeholder="自定义金额1元至9999元"
            className="h-44 min-w-0 flex-1 rounded-4 bg-ground pr-4 pl-12 text-14 outline-none placeholder:text-faint"
            value={recharge.amount}
            onFocus={() => report(2)}
            onChange={event => recharge.enter(event.target.value)}
          />
          <RoundedButton
            className="h-44 w-109 rounded-4 bg-brand text-16 text-white"
            onTap={() => void recharge.buyAmount()}
          >
            充值
          </RoundedButton>
        </form>
        <div className="mt-16">
          <LoadingWidget
            load={recharge.items}
            loadingView={<div role="status" aria-label="加载中" className="shimmer h-166 rounded-4 bg-line" />}
            emptyView={null}
          >
            {() => <Packages recharge={recharge} />}
          </LoadingWidget>
        </div>
        <Agreement recharge={recharge} />
        <AdBanner pageKey="recharge" className="mb-16" />
        <Notice />
      </div>
    </FadingAppBarScaffold>
  );
});

const Packages = observer(({ recharge }: { recharge: RechargeController }) => (
  <div className="grid grid-cols-3 gap-x-8 gap-y-6">
    {recharge.items.value?.map((item, i) => (
      <RechargeCard
        key={item.id}
        item={item}
        chosen={i === recharge.currentIndex}
        onTap={() => void recharge.buyItem(item, i)}
      />
    ))}
  </div>
));

const Title = observer(() => (
  <span className="flex flex-col items-center leading-tight">
    充值
    {LocalStore.loginAuth?.type === byPhone && User.userInfo?.phone && (
      <span className="text-11">{User.securityPhoneNumber}</span>
    )}
  </span>
));

const HistoryButton = () => (
  <button
    type="button"
    className="h-44 px-16 text-14"
    onClick={() => {
      report(1);
      void pages.push('/my/coin/history');
    }}
  >
    明细
  </button>
);

const Balance = observer(() => (
  <div className="flex h-full flex-col justify-center px-24 pt-[calc(44px+env(safe-area-inset-top))] text-white">
    <p className="text-14">我的球币</p>
    <p className="font-din font-medium text-32">{writeBalance('0')}</p>
  </div>
));

const Agreement = observer(({ recharge }: { recharge: RechargeController }) => (
  <p className="flex h-48 items-center text-12 text-sub">
    <AgreementBox text="充值即代表您已同意" agreed={recharge.isAgree} onTap={() => recharge.onAgree()} size={12} />
    <AgreementLink text="《用户充值协议》" page="payPolicy" />
  </p>
));

const Notice = () => (
  <p className="text-12 text-faint leading-20">
    1. Morvane<span className="text-brand">非购彩平台</span>
    ，球币一经充值成功，只可用于购买平台内容付费服务，
    <span className="text-brand">不支持提现、购彩等操作</span>；
    <br />
    2.若球币充值和消费过程中遇到问题，请
    <button type="button" className="inline text-[#2766d6]" onClick={() => void pages.push('/my/contact')}>
      联系客服
    </button>
    进行反馈。
  </p>
);
