import type { Page } from '../../core/Page';
import { pages } from '../../core/pages';
import { AiTypeUtils } from '../AiTypeUtils';

/** Leads from the purchase page to what has been bought: back to it, or to the page of the model in its place. */
export function leaveForModel(page: Page, payType: number) {
  const open = pages.openPages.filter(({ kind }) => kind === 'page');
  const below = open[open.indexOf(page) - 1];
  const code = AiTypeUtils.getCodeByPayType(payType);
  if (pages.top !== page || !code || below?.name.includes('/pick/ai/')) page.close();
  else void pages.replace(AiTypeUtils.getRoute(code)!);
}
