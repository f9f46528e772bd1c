import { CommonHeader } from './CommonHeader';
import { LocalStore } from './LocalStore';

/** A header can hold nothing beyond Latin-1: a device's Chinese name travels percent-encoded. */
const headerText = (value: string) => value.replace(/[^\x20-\x7e\xa0-\xff]+/g, encodeURIComponent);

/** The headers of a call: the login token, when there is one, and those of the device. */
export function authHeaders(): Record<string, string> {
  const token = LocalStore.loginAuth?.token;
  const headers = Object.entries({ ...(token && { Authorization: token }), ...CommonHeader.toJson() });
  return Object.fromEntries(headers.map(([name, value]) => [name, headerText(value)]));
}
