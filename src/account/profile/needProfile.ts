import { Failure } from '../../core/Failure';
import { waitFor } from '../../core/waitFor';
import { User } from '../User';

/** What is known of the user. As long as nothing is, a tap only asks for it, and gets nothing. */
export async function needProfile(signal: AbortSignal) {
  if (User.userInfo) return User.userInfo;
  const fetch = async () => (await User.profile.reload()) || new Failure();
  await waitFor(signal, '加载失败，请稍后再试', fetch);
  return null;
}
