import { log } from '../core/log';
import { settings } from './settings';

/** How a payment has ended, as far as the pay service knows. */
export type PayOutcome = 'paid' | 'cancelled' | 'failed' | 'open';

/** Its codes for what is certain. After any other the money may have moved. */
const outcomes: Readonly<Record<string, PayOutcome>> = {
  9000: 'paid',
  6001: 'cancelled',
  4000: 'failed',
  6002: 'failed',
};

/**
 * The phone's pay service. A browser has none: with the local back end it plays a phone that has one.
 */
export const alipay = {
  available: settings.local,

  /** Lets the user pay the order of a certificate, and tells how that has ended. */
  async pay(certificate: string): Promise<PayOutcome> {
    let AlipayScreen: typeof import('./AlipayScreen').AlipayScreen;
    try {
      ({ AlipayScreen } = await import('./AlipayScreen'));
    } catch (error) {
      log('pay service', error);
      return 'failed';
    }
    const status = await new AlipayScreen(certificate).result;
    log('pay result', status);
    return outcomes[status] ?? 'open';
  },
};
