import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ask } from '../server/ask';
import { AiModuleEntity, AiOpenStateEntity } from './AiModuleEntity';
import { AiPayInfoEntity } from './AiPayInfoEntity';

/** What the server knows of the AI models. It numbers them by their pay types. */
export const AiApi = {
  modelAll: (how?: How) => ask('/ai/app/moduleList', rowsOf(AiModuleEntity), undefined, how),

  getCheck: (payType: number, how?: How) => ask('/ai/app-ai-order/open', AiOpenStateEntity, { aiType: payType }, how),

  getAiPay: (payType: number, how?: How) => ask('/ai/app-ai-order/price', AiPayInfoEntity, { type: payType }, how),
};
