import { phone } from './phone';

export const isWebAddress = (text: string) => /^https?:\/\//.test(text);

/** Opens a web address outside the app. A browser sends no headers of ours along: a phone's launcher may. */
export function openOutside(address: string, _headers: Readonly<Record<string, string>> = {}) {
  if (!isWebAddress(address)) return;
  if (phone) void phone.open({ url: address });
  else window.open(address, '_blank', 'noopener');
}
