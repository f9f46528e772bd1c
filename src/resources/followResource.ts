import { User } from '../account/User';
import { doJump } from '../kit/jump';
import type { ResourceEntity } from './ResourceEntity';

/** Follows the jump of a resource, behind the login when it asks for one. */
export async function followResource({ href, needLogin }: Pick<ResourceEntity, 'href' | 'needLogin'>) {
  if (!href) return;
  if ((needLogin ?? 0) > 0) await User.needLogin(async () => doJump(href));
  else doJump(href);
}
