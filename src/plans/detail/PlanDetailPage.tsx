/*
 * Shows one plan as a page and decides when its bar names the expert. The controller created here
 * holds the plan, and the view below looks up that same controller instead of getting it as a
 * prop. The header ties its expert row to a ref from here, which is measured on scrolling.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { UserAppBarTitle } from '../../account/UserAppBarTitle';
import { useController, usePage } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { mayLeave } from './mayLeave';
import { PayFooter } from './PayFooter';
import { PlanDetailController } from './PlanDetailController';
import { PlanDetailView } from './PlanDetailView';

/** An expert's plan: its matches and picks, what the expert writes, and how to buy it. */
export default observer(function PlanDetailPage({ args: planId }: { args: number }) {
  const page = usePage();
  const controller = useController(() => new PlanDetailController(planId, page));
  const { plan } = controller;
  const expertRow = useRef<HTMLDivElement>(null);
  const [barShown, setBarShown] = useState(false);

  useVisits(plan);
  // The void keeps the effect from returning the assigned function: React would take that for the
  // clean-up and call it, which could ask the reader to follow the expert. The plan's value is
  // read only when the user goes back, so the answer rests on what is loaded by then.
  useEffect(() => void (page.mayGoBack = () => mayLeave(page, plan.value)), [page, plan]);

  /** Names the expert in the bar once their row has gone under it. */
  function followScroll() {
    // Null until the plan has loaded, since the row is drawn with it. With the scroller's top at
    // 100, a row that ends at 99 puts the name in the bar, and one that ends at 100 doesn't yet.
    const row = expertRow.current;
    if (row)
      setBarShown(row.getBoundingClientRect().bottom < row.closest('[data-scroller]')!.getBoundingClientRect().top);
  }

  // Without a value there is neither a title nor a footer.
  const info = plan.value;
  return (
    <div className="contents" onPointerDownCapture={() => controller.dropTap()}>
      <PageFrame
        className="bg-white"
        wide
        title={
          info && (
            <>
              {!barShown && <span className="sr-only">方案详情</span>}
              <div className={`transition-[opacity,visibility] duration-400 ${barShown ? '' : 'invisible opacity-0'}`}>
                <UserAppBarTitle
                  expertId={info.expertId}
                  focus={info.isFocus}
                  logo={info.expertLogo}
                  name={info.expertName}
                  avatarClass="size-30"
                  onTap={controller.clickToExpert}
                />
              </div>
            </>
          )
        }
      >
        <RefreshList onRefresh={controller.reload} onScroll={followScroll}>
          <LoadingWidget load={plan}>{plan => <PlanDetailView plan={plan} expertRow={expertRow} />}</LoadingWidget>
        </RefreshList>
        {info?.hasFooter && <PayFooter plan={info} />}
      </PageFrame>
    </div>
  );
});
