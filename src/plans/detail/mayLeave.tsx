import { PersonFocus } from '../../account/PersonFocus';
import { tellChoice } from '../../account/Toggles';
import type { Page } from '../../core/Page';
import { pages } from '../../core/pages';
import { DialogCard, FlatButton } from '../../kit/dialog/DialogCard';
import type { PlanInfoEntity } from '../PlanInfoEntity';

/** The plans whose readers have been asked since the app started. */
const asked = new Set<number | null>();

/**
 * Answers the back key: who has read a plan that is still open, by an expert whom they don't follow, is asked once to do
 * so. Tells whether the page may close at once; else it closes after the answer.
 */
export function mayLeave(page: Page, plan: PlanInfoEntity | null) {
  const isWorthAsking = plan?.readable && plan.planStatus === 0 && plan.isFocus === 0;
  if (!isWorthAsking || asked.has(plan.planId) || PersonFocus.isFocus(plan, 0)) return true;
  asked.add(plan.planId);
  void askFocus(plan).then(answered => answered && page.close());
  return false;
}

const askFocus = (plan: PlanInfoEntity) =>
  pages.popup<boolean>('dialog', dialog => (
    <DialogCard title="如果您认为专家的方案写的还不错可以关注一下哟！">
      <div className="flex h-44 shrink-0 divide-x-[0.5px] divide-line border-line border-t-[0.5px]">
        <FlatButton className="text-sub" text="以后再说" onTap={() => dialog.close(true)} />
        <FlatButton
          className="text-brand"
          text="关注"
          onTap={() => {
            void tellChoice('关注失败', () => PersonFocus.focus({ expertId: plan.expertId }));
            dialog.close(true);
          }}
        />
      </div>
    </DialogCard>
  ));
