import { PersonFocus } from '../../account/PersonFocus';
import { tellChoice } from '../../account/Toggles';
import type { Page } from '../../core/Page';
import { pages } from '../../core/pages';
import { RoundedButton } from '../../kit/RoundedButton';
import { TitledBottomSheet } from '../../kit/sheet/TitledBottomSheet';

/** Pays only when the expert is followed: without that there would be no refund. */
async function follow(expertId: string | null, sheet: Page<unknown, boolean>) {
  if ((await tellChoice('关注失败', () => PersonFocus.focus({ expertId }))) === true) sheet.close(true);
}

/** Tells a buyer that only followers get their coins back. */
export const FansRefundSheet = {
  /** Whether the user wants to pay, with or without following the expert. */
  show: (expertId: string | null) =>
    pages.popup<boolean>('sheet', sheet => (
      <TitledBottomSheet title="专家已设置粉丝不中退款">
        <div className="flex flex-col items-center pt-14 pb-10">
          <p className="text-center text-16 text-sub">您需要关注该专家以后，购买该方案才能享受不中退款。</p>
          <RoundedButton
            className="mt-24 h-44 w-full rounded-4 bg-brand text-16 text-white"
            onTap={() => void follow(expertId, sheet)}
          >
            关注并支付
          </RoundedButton>
          <button type="button" className="mt-4 h-44 px-16 text-14 text-faint" onClick={() => sheet.close(true)}>
            不关注并支付
          </button>
        </div>
      </TitledBottomSheet>
    )),
};
