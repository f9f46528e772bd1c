import { Failure } from '../../core/Failure';
import type { Loaded } from '../../core/Loaded';
import { PayApi } from '../../payments/PayApi';
import { doOnce } from '../../server/doOnce';
import type { PlanInfoEntity } from '../PlanInfoEntity';

/** Lets the server open a plan without coins. Tells whether it has refused to, which only the caller can explain. */
export async function unlockForMember(planId: number, plan: Loaded<PlanInfoEntity>) {
  let answer: true | Failure | null = null;
  await doOnce({
    verb: '解锁',
    failed: '',
    what: `plan ${planId}`,
    state: [plan],
    isOpen: () => !plan.value?.readable,
    isDone: () => !!plan.value?.readable,
    send: async () => (answer = await PayApi.vipPlanPay(String(planId))),
  });
  return isRefusal(answer);
}

const isRefusal = (answer: true | Failure | null) =>
  answer instanceof Failure && answer.code !== null && !answer.isHandled;
