import { AssetImage } from '../kit/AssetImage';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { offerRules } from './offers';

interface Props {
  activityId: number;
  /** What enjoys the offer: "该方案享受". */
  label: string;
  icon?: string;
  className?: string;
}

/** Names the offer that a plan is sold with. A tap explains it. */
export function OfferNote({ activityId, label, icon = 'icon_wenhao.png', className = 'text-brand' }: Props) {
  const rules = offerRules[activityId];
  return (
    <button
      type="button"
      className={`touch-40 flex items-center gap-4 text-left text-12 ${className}`}
      onClick={() => rules && void ConfirmDialog.singleBUTTON(rules.title, rules.content)}
    >
      {rules && label + rules.name}
      <AssetImage name={icon} width={12} alt="说明" />
    </button>
  );
}
