import { log } from '../core/log';
import { pages } from '../core/pages';
import { isWebAddress, openOutside } from '../platform/browser';
import { isOwnAddress } from '../platform/settings';
import { openWeb } from './openWeb';
import { shell } from './shell';

/** Set at the start: the token of the user who is logged in, or the empty text. */
export const session = { token: () => '' };

/** A web page of others that sends a jump. */
interface Stranger {
  /** Whether a finger has just touched it. */
  isTouched: boolean;
}

/**
 * Follows a jump text: a web address or a jump as JSON, either of them perhaps in Base64. Tells whether it was one: anything
 * else opens nothing. Without a stranger it comes from the server or a page of ours.
 */
export function doJump(text: string, stranger?: Stranger) {
  const jump = decode(text) ?? text;
  if (!isWebAddress(jump)) return jumpWithJsonStr(jump, stranger);
  openWeb(jump, { foreign: !!stranger });
  return true;
}

export function jumpWithJsonStr(text: string, stranger?: Stranger) {
  try {
    const { path, arguments: args, inApp, params } = readJump(text);
    if (path.startsWith('/')) toRoute(path, { args: stranger ? readForeign(path, args, params) : args, params });
    else if (!isWebAddress(path)) return false;
    else if (inApp !== 0) openWeb(path, { foreign: !!stranger });
    else if (!stranger) openWithToken(path);
    else if (stranger.isTouched) openOutside(path);
    else throw new Error('a page that nobody has touched leads out of the app');
    return true;
  } catch (error) {
    log('json jump err', error);
    return false;
  }
}

/** The arguments that a page of others brings: an id or a word. A record, be it as a text, would show there as one of ours. */
function readForeign(path: string, args: unknown, params: object) {
  if (path === '/webview') return { ...(args as object), foreign: true };
  const isRecord = (value: unknown) => value instanceof Object || /^\s*[{[]/.test(String(value));
  if ([args, ...Object.values(params)].some(isRecord)) throw new TypeError('a page of others brings a record');
  if ('title' in params) throw new TypeError('a page of others names a page of ours');
  return args;
}

/** Opens an address in the browser, which gets the user's token only for our own hosts. */
export function openWithToken(address: string) {
  openOutside(address, isOwnAddress(address) ? { Authorization: session.token() } : {});
}

/** Opens a page, or the bottom tab that has the name. */
export function toRoute(path: string, options: Parameters<typeof pages.open>[1] = {}) {
  if (!shell.showTab(path, options.args)) void pages.open(path, options);
}

function decode(text: string) {
  try {
    if (!/^[A-Za-z0-9+/]+={0,2}$/.test(text) || text.length % 4) return null;
    const bytes = Uint8Array.from(atob(text), character => character.charCodeAt(0));
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return null;
  }
}

function readJump(text: string) {
  const { path, arguments: args, inApp, params } = JSON.parse(text);
  if (typeof path !== 'string') throw new TypeError('a jump needs a path');
  if (inApp != null && !Number.isInteger(inApp)) throw new TypeError('inApp is no whole number');
  if (params != null && !isTexts(params)) throw new TypeError('params are no texts');
  return { path, arguments: args as unknown, inApp, params: params ?? {} };
}

export const isTexts = (value: unknown): value is Record<string, string> =>
  value instanceof Object && !Array.isArray(value) && Object.values(value).every(item => typeof item === 'string');
