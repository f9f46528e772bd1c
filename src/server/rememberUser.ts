import { LocalStore } from './LocalStore';

/** Gives what tells later whether the same user is still logged in: answers for anybody else are dropped. */
export function rememberUser() {
  const userId = LocalStore.loginAuth?.userId;
  return () => userId === LocalStore.loginAuth?.userId;
}
