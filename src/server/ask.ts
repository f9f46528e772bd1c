import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { log } from '../core/log';
import { type Reader, readerOf, type Type } from '../core/record';
import { ApiClient, type PostOptions } from './ApiClient';

interface AskOptions<T> extends How, Pick<PostOptions, 'known' | 'receiveTimeout' | 'showLoading' | 'showToast'> {
  /** Whether the data counts whatever the reply's code says. */
  anyCode?: boolean;
  /** Gets the first rows of a long list, which are worth showing before the others have been read. */
  onFirst?: ((rows: T) => void) | undefined;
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
  { anyCode = false, quiet = false, showToast = !quiet, showLoading = false, onFirst, ...options }: AskOptions<T> = {},
): Promise<T | Failure> {
  const read = readerOf(type);
  const takeFirst = (rows: unknown) => {
    try {
      onFirst!(read(rows, path));
    } catch (error) {
      log('no first rows', path, error);
    }
  };
  try {
    const loading = { showToast, showLoading: showLoading && !quiet };
    const reply = await ApiClient.post(path, { ...options, ...loading, params, onFirst: onFirst && takeFirst });
    const { ok, code, d, m, t } = reply;
    if (ok || (anyCode && code !== null && d != null)) return read(d, path);
    log('refused', path, code);
    return new Failure(code, m, t);
  } catch (error) {
    log('no answer', path, error);
    return new Failure();
  }
}
