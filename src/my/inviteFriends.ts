import { oneAtATime } from '../core/oneAtATime';
import { waitForLoad } from '../core/waitForLoad';
import { openWeb } from '../kit/openWeb';
import { resourceList } from '../resources/resourceList';

/** Opens the page on which users invite others and earn coins, if the server has one. */
export const inviteFriends = oneAtATime(async (signal: AbortSignal) => {
  const links = resourceList('fxlb');
  if (!(await waitForLoad(signal, links))) return;
  const address = links.value?.find(({ button }) => button === '邀请页链接')?.content;
  if (address) openWeb(address);
});
