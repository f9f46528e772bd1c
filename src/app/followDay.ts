import { today } from '../core/today';
import { lifecycle } from '../platform/lifecycle';

/** Lets what is on show follow the day past midnight, and everything else as soon as the app comes back. */
export function followDay() {
  setInterval(() => lifecycle.visible && today.refresh(), 10_000);
  lifecycle.onChange(state => state === 'resumed' && today.comeBack());
}
