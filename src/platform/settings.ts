const env = import.meta.env ?? {};
const origin = globalThis.location?.origin ?? 'http://localhost';

/** Where the servers of this build are; `.env` says how to set them. By default everything comes from the local back end. */
export const settings = {
  /** Ends in "/". */
  apiUrl: env.VITE_API_URL || `${origin}/`,
  /** Where the agreement pages lie. */
  agreementUrl: env.VITE_AGREEMENT_URL || origin,
  /** The web hosts that may see the user's token. */
  webHosts: (env.VITE_WEB_HOSTS || new URL(origin).host).split(','),
  /** The port of the live events on the API host. */
  eventPort: env.VITE_EVENT_PORT || '8001',
};

/** Whether an address may be given the login token: one of our own hosts over https, or the local back end. */
export function isOwnAddress(address: string) {
  try {
    const url = new URL(address);
    return url.origin === origin || (url.protocol === 'https:' && settings.webHosts.includes(url.host));
  } catch {
    return false;
  }
}
