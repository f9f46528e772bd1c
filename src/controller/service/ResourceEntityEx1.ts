import type { ResourceEntity } from '../../entity/other/ResourceEntity';
import { doJump } from '../../utils/jump';
import { User } from './User';

/** Follows the jump of a resource, behind the login when it asks for one. */
export async function followResource({ href, needLogin }: ResourceEntity) {
  if (!href) return;
  if ((needLogin ?? 0) > 0) await User.needLogin(async () => doJump(href));
  else void doJump(href);
}
