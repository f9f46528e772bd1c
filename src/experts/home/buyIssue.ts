/*
 * Sells one issue by handing the shared buy flow two callbacks, one for the offer and one for the
 * order. The offer is worked out by offerOf from a form that has just been reloaded, so price and
 * ownership do not come from what the page showed before.
 */
import { Failure } from '../../core/Failure';
import type { Loaded } from '../../core/Loaded';
import { buy } from '../../payments/buy';
import { PayApi } from '../../payments/PayApi';
import { PayScene } from '../../payments/PayScene';
import type { ExpertPlanFormEntity } from '../../plans/ExpertPlanFormEntity';
import { onEvent } from '../../platform/analytics';

/** Sells an issue of an expert's plan form. */
export async function buyIssue(issueId: number, form: Loaded<ExpertPlanFormEntity | null>) {
  onEvent('jhdzf', { jhdzf: 0 });
  const bought = await buy({
    scene: PayScene.planForm,
    id: String(issueId),
    verb: '购买',
    tellsClosing: true,
    eventId: 'jhdzf',
    // A failed reload and a form without a value both end in a Failure instead of an offer.
    getOffer: async () => ((await form.reload()) && form.value ? offerOf(issueId, form.value) : new Failure()),
    order: (coupon, price) => PayApi.planFormOrder(issueId, price, coupon),
  });
  if (bought) onEvent('jhdzf', { jhdzf: 1 });
}

function offerOf(id: number, { current, history }: ExpertPlanFormEntity) {
  // The current issue comes first, then the history; a null current or a missing history is passed
  // over. An id found in neither yields a null price and owned false.
  const issue = [current, ...(history ?? [])].find(issue => issue?.issueId === id);
  const { canBuy = false, price = null, purchased = false } = issue ?? {};
  return {
    price: canBuy && price !== null ? Number(price.toFixed(2)) : null,
    owned: !!purchased,
    whyClosed: '本期计划单已截止购买',
  };
}
