import { log } from '../core/log';
import { openOutside } from './browser';
import { phone } from './phone';

interface WebPage {
  title: string;
  description: string;
  url: string;
  /** Loaded only where the picture is sent along. */
  thumb: () => Promise<Blob>;
}

/** WeChat's services. A browser has none of its own: it offers the apps of the device instead. */
export const wechat = {
  /** Shares a web page with a chat or with Moments, and tells whether the device can share at all. */
  async share(_scene: 'chat' | 'moments', { title, description, url }: WebPage) {
    if (phone) return phone.share({ text: `${title}\n${url}` });
    if (!navigator.share) return false;
    await navigator.share({ title, text: description, url }).catch(error => log('share', error));
    return true;
  },

  /** Opens a chat with the customer service of a company, by its address. */
  openServiceChat(_corpId: string, address: string) {
    if (address) openOutside(address);
    return address !== '';
  },
};
