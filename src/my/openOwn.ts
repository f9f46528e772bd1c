import { User } from '../account/User';
import { pages } from '../core/pages';
import { Utils } from '../kit/Utils';

/** Reports the tap and opens a page that belongs to the user: a guest is asked to log in. */
export function openOwn(event: string, route: string, value?: Readonly<Record<string, unknown>>) {
  Utils.onEvent(event, value);
  void User.needLogin(() => pages.push(route));
}
