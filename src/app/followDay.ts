import { today } from '../core/today';
import { lifecycle } from '../platform/lifecycle';

/** Lets what is on show follow the day past midnight, and everything else as soon as the app comes back. */
export function followDay() {
  const look = () => lifecycle.visible && today.refresh();
  setInterval(look, 10_000);
  lifecycle.onChange(state => (state === 'resumed' ? look() : today.leave()));
}
