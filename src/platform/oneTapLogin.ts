import { log } from '../core/log';
import { fetchAhead } from './loadScript';
import type { OneTapScreen } from './OneTapScreen';
import { phoneNumber } from './phoneNumber';
import { settings } from './settings';

/** What the phone's login page shows. */
export interface OneTapPage {
  /** At the bottom, over what is on screen, or else filling it. */
  dialog: boolean;
  loginText: string;
  switchText: string;
  /** Beside that of the carrier. */
  agreements: readonly { name: string; url: string }[];
}

export interface TokenResult {
  code: string;
  msg: string;
  token?: string;
}

export interface LoginToken {
  resultCode: string;
  token?: string;
}

export interface OneTapListener {
  /** Told of the phone, of its page and of what the user does there. */
  onTokenResult(result: TokenResult): void;
  /** Told how the login itself ends. */
  onLoginToken(result: LoginToken): void;
}

let screen: OneTapScreen | undefined;

/**
 * The phone's own login, which vouches for the number of its SIM card. A browser has no such number: with the local
 * back end it plays a phone that has one.
 */
export const oneTapLogin = {
  /** Whether this build has such a service. */
  get available() {
    return settings.local;
  },

  /** Gets the page ready, so that it opens at once. */
  async prepare() {
    if (oneTapLogin.available) await fetchAhead(() => import('./OneTapScreen'));
  },

  /** Asks for the page; one that is open already stays. The listener is told of all that follows, but nothing before this has returned. */
  open(page: OneTapPage, listener: OneTapListener) {
    setTimeout(async () => {
      // Without a service, the user is one who logs in another way.
      if (!oneTapLogin.available) return listener.onTokenResult({ code: '700001', msg: '' });
      const number = phoneNumber();
      if (!number) return listener.onTokenResult({ code: '600007', msg: '未检测到SIM卡' });
      try {
        const { OneTapScreen } = await import('./OneTapScreen');
        if (!screen || screen.phase === 'leaving') screen = new OneTapScreen(page, number, listener);
      } catch (error) {
        log('one-tap login', error);
        listener.onTokenResult({ code: '600011', msg: '网络异常' });
      }
    });
  },

  /** Ends the waiting after a tap on the login button. */
  hideLoading() {
    screen?.hideLoading();
  },

  close() {
    screen?.close();
  },
};
