import { log } from '../core/log';
import { pages } from '../core/pages';
import { isWebAddress, openOutside } from '../platform/browser';
import { isOwnAddress } from '../platform/settings';
import { openWeb } from './openWeb';
import { shell } from './shell';

/** Set at the start: the token of the user who is logged in, or the empty text. */
export const session = { token: () => '' };

/** Follows a jump text: a web address or a jump as JSON, either of them perhaps in Base64. A bad one opens nothing. */
export async function doJump(text: string) {
  const jump = decode(text) ?? text;
  if (isWebAddress(jump)) openWeb(jump);
  else jumpWithJsonStr(jump);
}

export function jumpWithJsonStr(text: string) {
  try {
    const { path, arguments: args, inApp, params } = readJump(text);
    if (path.startsWith('/')) toRoute(path, { args, params });
    else if (isWebAddress(path)) inApp === 0 ? openWithToken(path) : openWeb(path);
  } catch (error) {
    log('json jump err', error);
  }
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
