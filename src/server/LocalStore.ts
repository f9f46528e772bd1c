import { text } from '../core/record';
import { settings } from '../platform/settings';
import { json, stored } from '../platform/stored';
import { LoginAuth } from './LoginAuth';

/** What the connection to the server keeps on the device. */
export const LocalStore = stored({
  /** The login of the user; null when nobody is logged in. */
  loginAuth: json(LoginAuth),
  /** The id of this installation. */
  appUuid: text,
  /** Of the API, if it isn't the build's own. */
  baseUrl: text,
});

export const baseUrl = () => LocalStore.baseUrl || settings.apiUrl;

/** The id of the user who is logged in; empty for nobody. */
export const userId = () => LocalStore.loginAuth?.userId ?? '';
