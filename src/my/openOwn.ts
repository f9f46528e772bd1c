import { User } from '../account/User';
import { pages } from '../core/pages';
import type { RouteName } from '../core/Route';
import { onEvent } from '../platform/analytics';

/** Reports the tap and opens a page that belongs to the user: a guest is asked to log in. */
export function openOwn(event: string, route: RouteName, value?: Readonly<Record<string, unknown>>) {
  onEvent(event, value);
  void User.needLogin(() => pages.push(route));
}
