import { log } from '../core/log';
import { phone } from './phone';

/** Puts a text on the clipboard, and tells whether the device allowed it. */
export async function copyText(text: string) {
  try {
    await (phone ? phone.copy({ text }) : navigator.clipboard.writeText(text));
    return true;
  } catch (error) {
    log('copy', error);
    return false;
  }
}
