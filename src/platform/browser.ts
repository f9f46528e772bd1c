import { phone } from './phone';

export const isWebAddress = (text: string) => /^https?:\/\//.test(text);

/** The address as the app can show it: a page that came with https gets nothing without it. */
export const secured = (address: string) =>
  globalThis.location?.protocol === 'https:' ? address.replace(/^http:/, 'https:') : address;

/** Whether an address has the origin of the app itself, however it is written. */
export function isAppAddress(address: string) {
  try {
    return new URL(address).origin === location.origin;
  } catch {
    return false;
  }
}

/** Whether there is anybody at a web address: the frame of a page doesn't tell. */
export const isThere = (address: string) =>
  fetch(address, { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

/** Opens a web address outside the app. A browser sends no headers of ours along: a phone's launcher may. */
export function openOutside(address: string, _headers: Readonly<Record<string, string>> = {}) {
  if (!isWebAddress(address)) return;
  if (phone) void phone.open({ url: address });
  else window.open(address, '_blank', 'noopener');
}
