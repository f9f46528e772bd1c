import type { Loaded } from '../../core/Loaded';
import { onAbort } from '../../core/onAbort';
import type { PlanInfoEntity } from '../PlanInfoEntity';

/** Loads a plan anew once its first match has begun while the page is open: then its sale has ended. */
export function watchKickOff(plan: Loaded<PlanInfoEntity>, signal: AbortSignal) {
  // A sleeping phone runs no timers, so each tick reads the clock.
  const timer = setInterval(() => {
    const kickOff = plan.value?.matchTime?.getTime();
    const sinceKickOff = Date.now() - (kickOff ?? Number.POSITIVE_INFINITY);
    // The server gets a second to notice.
    if (sinceKickOff < 1000) return;
    clearInterval(timer);
    if (plan.age > sinceKickOff) void plan.renew();
  }, 1000);
  onAbort(signal, () => clearInterval(timer));
}
