const env = import.meta.env ?? {};
const origin = globalThis.location?.origin ?? 'http://localhost';
const local = !env.VITE_API_URL;

/** An account that the local back end makes up. A release has those of its operator, or none. */
const invented = (account: string) => (local ? account : '');

/** An address below which others lie. */
const folder = (address = '') => address.replace(/[^/]$/, '$&/');
const apiUrl = folder(env.VITE_API_URL || origin);

/** Where the servers of this build are; the README says how to set them. By default everything comes from the local back end. */
export const settings = {
  /** Whether the local back end answers. */
  local,
  /** Ends in "/". */
  apiUrl,
  /** Where developers may point the app instead; those that are empty don't exist. */
  otherApis: { development: folder(env.VITE_DEV_API_URL), test: folder(env.VITE_TEST_API_URL) },
  /** Where the agreement pages lie. Ends in "/". */
  agreementUrl: folder(env.VITE_AGREEMENT_URL || apiUrl),
  /** The public web site, which users share. Ends in "/". */
  siteUrl: folder(env.VITE_SITE_URL || apiUrl),
  /** Where users reach the service, as long as the server names nothing else. */
  service: {
    qq: env.VITE_SERVICE_QQ || invented('2854610793'),
    wechat: env.VITE_SERVICE_WECHAT || invented('morvane-kefu'),
  },
  /** The web address of a chat with the customer service, without which there is no chat, and whose it is at WeChat. */
  serviceChat: {
    url: env.VITE_SERVICE_CHAT_URL || '',
    company: env.VITE_SERVICE_CHAT_COMPANY || invented('ww4f8a1c07e9b3d26e'),
  },
  /** The ids of this app at the social apps, and the link that leads back from them. */
  social: {
    wechat: env.VITE_WECHAT_APP_ID || invented('wx9e71c4b8a2d05f63'),
    qq: env.VITE_QQ_APP_ID || invented('587964271'),
    weibo: env.VITE_WEIBO_APP_KEY || invented('7206819573'),
    link: env.VITE_UNIVERSAL_LINK || invented(`${origin}/app/`),
  },
  /** The web hosts that may see the user's token. */
  webHosts: (env.VITE_WEB_HOSTS || new URL(origin).host).split(',').map((host: string) => host.trim()),
  /** The port of the live events on the API host; by default that of the local back end. */
  eventPort: env.VITE_EVENT_PORT || (local && env.WS_PORT) || '8001',
  /** An API host whose live events come on its usual port. */
  hostWithoutEventPort: env.VITE_HOST_WITHOUT_EVENT_PORT?.toLowerCase() || null,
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
