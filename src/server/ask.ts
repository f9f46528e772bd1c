import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { log } from '../core/log';
import { type Reader, readerOf, type Type } from '../core/record';
import { ApiClient, type PostOptions } from './ApiClient';

interface AskOptions extends How, Pick<PostOptions, 'known' | 'receiveTimeout' | 'showLoading' | 'showToast'> {
  /** Whether the data counts whatever the reply's code says. */
  anyCode?: boolean;
}

/** For calls that change something: that the server has done so is all there is to know. */
export const done: Reader<true> = () => true;

/**
 * Asks the server, and gives what it says as the type tells, or why there is nothing. It never throws, and data that
 * can't be read counts as no answer.
 */
export async function ask<T>(
  path: string,
  type: Type<T>,
  params?: unknown,
  { anyCode = false, quiet = false, showToast = !quiet, showLoading = false, ...options }: AskOptions = {},
): Promise<T | Failure> {
  try {
    const loading = showLoading && !quiet;
    const { ok, code, d, m, t } = await ApiClient.post(path, { ...options, params, showToast, showLoading: loading });
    if (ok || (anyCode && code !== null && d != null)) return readerOf(type)(d, path);
    log('refused', path, code);
    return new Failure(code, m, t);
  } catch (error) {
    log('no answer', path, error);
    return new Failure();
  }
}
