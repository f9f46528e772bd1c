import { pages } from '../core/pages';
import { LocalStore } from '../server/LocalStore';
import type { LoginAuth } from '../server/LoginAuth';
import { User } from './User';

/**
 * Ends every way of logging in: takes over the login, asks a new user for the inviter, and closes the login pages. The
 * page from which the user came to them stays, unless somebody else has opened it.
 */
export async function logIn(auth: LoginAuth, { asksInviter = auth.first } = {}) {
  LocalStore.loginAuth = auth;
  User.doLogRefresh(true);
  if (asksInviter) await pages.push('/my/inviter');
  pages.closeAll([...pages.openPages.filter(({ name }) => /^\/login\b/.test(name)), ...pages.ofOthers]);
}
