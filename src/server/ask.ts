import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { log } from '../core/log';
import { savedRowsOf } from '../core/readRows';
import { type Reader, readerOf, type Type } from '../core/record';
import { ApiClient, type PostOptions } from './ApiClient';
import type { ApiReply } from './ApiReply';
import { UploadFileEntity } from './UploadFileEntity';

interface AskOptions<T> extends How, Pick<PostOptions, 'known' | 'receiveTimeout' | 'showLoading' | 'showToast'> {
  /** Whether the data counts whatever the reply's code says, if there is any. */
  anyCode?: boolean;
  /** Gets the first rows of a long list, which are worth showing before the others have been read. */
  onFirst?: ((rows: T) => void) | undefined;
}

/** For calls that change something: that the server has done so is all there is to know. */
export const done: Reader<true> = () => true;

/**
 * Asks the server, and gives what it says as the type tells, or why there is nothing. It never throws, and data that
 * can't be read counts as no answer. Whoever reads says whether the user has asked for it: then a refusal shows a toast.
 */
export function ask(
  path: string,
  type: typeof done,
  params?: unknown,
  options?: Partial<AskOptions<true>>,
): Promise<true | Failure>;
export function ask<T>(path: string, type: Type<T>, params: unknown, options: AskOptions<T>): Promise<T | Failure>;
export async function ask<T>(
  path: string,
  type: Type<T>,
  params?: unknown,
  {
    anyCode = false,
    quiet = false,
    showToast = !quiet,
    showLoading = false,
    onFirst,
    ...options
  }: Partial<AskOptions<T>> = {},
): Promise<T | Failure> {
  const read = readerOf(type);
  const takeFirst = (rows: unknown) => {
    try {
      onFirst!(read(rows, path));
    } catch (error) {
      log('no first rows', path, error);
    }
  };
  const loading = { showToast, showLoading: showLoading && !quiet };
  const post = () => ApiClient.post(path, { ...options, ...loading, params, onFirst: onFirst && takeFirst });
  return answerOf(path, post, read, anyCode);
}

/** The same for pictures, which the server stores in one of its folders. Without their list it has taken none. */
export const upload = (files: readonly File[], folder: string) =>
  answerOf('upload', () => ApiClient.postImages(files, folder), savedRowsOf(UploadFileEntity));

/** With a refusal, a record without fields is none: read, it would say that everything is missing. */
const isEmpty = (data: unknown) => data === null || JSON.stringify(data) === '{}';

async function answerOf<T>(path: string, send: () => Promise<ApiReply>, read: Reader<T>, anyCode = false) {
  try {
    const { ok, code, d, m, t } = await send();
    if (ok || (anyCode && code !== null && !isEmpty(d))) return read(d, path);
    log('refused', path, code);
    return new Failure(code, m, t);
  } catch (error) {
    log('no answer', path, error);
    return new Failure();
  }
}
