/*
 * Draws the bar for buying a plan: a note if there is one, the price, and one or two buttons. The
 * plan comes from the caller, while the coupons and both ways to open the plan belong to the
 * page's controller. A coupon that the controller picks lowers the price here, before any tap.
 */
import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { offers } from '../offers';
import type { PlanInfoEntity } from '../PlanInfoEntity';
import { PlanDetailController } from './PlanDetailController';

const badges: Readonly<Record<number, readonly [image: string, text: string]>> = {
  [offers.firstPurchase]: ['buzhongtui_first.png', '首购不中退'],
  [offers.fans]: ['buzhongtui_fans.png', '粉丝不中退'],
};

const card = 'relative mx-12 rounded-full bg-white shadow-[0_2px_12px_#0f499f26]';

/** What the plan costs, and how to open it. It lies over the end of the page. */
export const PayFooter = observer(({ plan }: { plan: PlanInfoEntity }) => {
  const controller = useFound(PlanDetailController);
  useLoad(controller.coupons);
  useVisits(controller.coupons);
  const { activityId, footerContent, payable, vipContent } = plan;
  // An offer that isn't in the table gives undefined, and no badge is drawn.
  const badge = badges[activityId ?? 0];
  // Once the sale is over the members' button goes, but the pay button just turns grey. It isn't
  // disabled, because clickToPay answers such a tap with the reason.
  const isForVip = activityId === offers.vip && payable;
  return (
    <footer className="absolute inset-x-0 bottom-0 pb-[calc(24px+env(safe-area-inset-bottom))]">
      {footerContent && (
        <p
          className={`${card} mb-8 flex h-28 items-center gap-5 px-12 text-12 ${payable ? 'text-faint' : 'text-brand'}`}
        >
          <AssetImage name="planinfo_alert.png" width={15} />
          <span className="truncate">{footerContent}</span>
        </p>
      )}
      <div className={`${card} flex h-48 items-center justify-between gap-8 pr-4 pl-16`}>
        <Price plan={plan} saving={controller.coupon?.gold ?? null} />
        <div className="flex h-40 shrink-0 overflow-clip rounded-full font-medium">
          {isForVip && (
            <button
              type="button"
              className="bg-linear-to-r from-[#ffe7c1] to-[#f1cd8e] px-12 text-[#6a3313]"
              onClick={() => void controller.doVipPay()}
            >
              {vipContent}
            </button>
          )}
          <button
            type="button"
            className={`${isForVip ? 'px-12' : 'w-108'} ${payable ? 'bg-brand text-white' : 'bg-[#f2f2f2] text-[#cccccc]'}`}
            onClick={() => void controller.clickToPay()}
          >
            支付阅读
          </button>
        </div>
        {badge && <AssetImage name={badge[0]} width={54} alt={badge[1]} className="-top-11 absolute right-16" />}
      </div>
    </footer>
  );
});

function Price({ plan, saving }: { plan: PlanInfoEntity; saving: number | null }) {
  const real = plan.priceReal ?? '0';
  // With a coupon of 5, "12.50" becomes "7.50"; with one of 20 it stops at "0.00". Two decimals
  // keep the form of the prices that come as texts, which matters because the line below compares
  // it with plan.price as a text. A price that is no number counts as 0.
  const price = saving === null ? real : Math.max(0, (Number(real) || 0) - saving).toFixed(2);
  return (
    <p className="min-w-0 whitespace-nowrap leading-18">
      <b className="block font-medium text-16 text-brand">{price}球币</b>
      {price !== plan.price && <s className="block text-12 text-faint leading-14">{plan.price ?? '0'}球币</s>}
    </p>
  );
}
