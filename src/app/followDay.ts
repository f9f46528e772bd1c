import { today } from '../core/today';
import { lifecycle } from '../platform/lifecycle';

/** Lets what is on show follow the day past midnight, and everything else as soon as the app comes back. */
export function followDay() {
  // Some seconds late: a clock that is a little ahead would else ask the server for a day that has not begun there.
  setInterval(() => lifecycle.visible && new Date().getSeconds() > 9 && today.refresh(), 10_000);
  lifecycle.onChange(state => state === 'resumed' && today.comeBack());
}
