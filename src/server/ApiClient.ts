import { log } from '../core/log';
import type { Marked } from '../core/markRows';
import { ToastUtils } from '../core/ToastUtils';
import { http } from '../platform/http';
import { settings } from '../platform/settings';
import { ApiReply } from './ApiReply';
import { authHeaders } from './authHeaders';
import { RequestCipher } from './RequestCipher';
import { ResponseInterceptor } from './ResponseInterceptor';
import { UploadFileEntity } from './UploadFileEntity';

export interface PostOptions {
  /** A map, or a bare value, which travels as its text. */
  params?: unknown;
  /** Off: the params are the body as they stand. */
  needEncrypt?: boolean;
  /** In milliseconds, in place of the client's own. */
  receiveTimeout?: number;
  showLoading?: boolean;
  /** Whether a text of the server shows as a toast. */
  showToast?: boolean;
  /** The rows that the caller has of a list: the reply holds only their marks where they have not changed. */
  known?: readonly Marked[];
  /** Gets the first rows of a long list, while the others are still to be read. */
  onFirst?: ((rows: unknown) => void) | undefined;
}

interface Request extends Pick<PostOptions, 'onFirst'> {
  /** What errors call it. */
  name: string;
  /** Below the base URL. */
  path: string;
  body: string | FormData;
  receive: number;
  known?: readonly (number | undefined)[] | undefined;
}

const timeout = 15_000;
const endpoint = 'h5/app/common';

/** Carries every call to the one address of the server. */
export class ApiClient {
  static baseUrl = settings.apiUrl;

  static readonly #interceptor = new ResponseInterceptor((name, params) => {
    const body = JSON.stringify(ApiClient.wrapParams(params, name));
    return ApiClient.#send({ name, path: endpoint, body, receive: timeout }, {});
  });

  /** Fails when no reply arrives; what the reply says is the caller's business. */
  static async post(name: string, options: PostOptions = {}) {
    const { params, needEncrypt = true, receiveTimeout: receive = timeout, onFirst } = options;
    const { showLoading = false, showToast = true } = options;
    const known = options.known?.map(row => row.mark);
    log('post', name);
    const json = needEncrypt ? ApiClient.wrapParams(params, name) : params;
    const body = json == null ? '' : JSON.stringify(json);
    return ApiClient.#call({ name, path: endpoint, body, receive, known, onFirst }, showLoading, showToast);
  }

  /** Stores pictures in a folder of the server; null when it refuses them. */
  static async uploadImage(files: readonly File[], folder: string) {
    return (await ApiClient.postImages(files, folder)).list(UploadFileEntity);
  }

  /** The same, with all that the server says. */
  static async postImages(files: readonly File[], folder: string) {
    const body = new FormData();
    body.append('path', folder);
    for (const file of files) body.append('files', file);
    const path = 'resource/rse-img-do/uploads';
    const reply = await ApiClient.#call({ name: path, path, body, receive: timeout }, false, true);
    log('upload image', reply.c);
    return reply;
  }

  static async #call(request: Request, showLoading: boolean, showToast: boolean) {
    const closeLoading = showLoading ? ToastUtils.loading() : undefined;
    try {
      const reply = await ApiClient.#interceptor.receive(() => ApiClient.#send(request, authHeaders()));
      if (reply.t !== null && showToast) ToastUtils.show(reply.t);
      return reply;
    } finally {
      closeLoading?.();
    }
  }

  static async #send(
    { name, path, body, receive, known, onFirst }: Request,
    headers: Readonly<Record<string, string>>,
  ) {
    // A form tells its own type.
    const type = typeof body === 'string' && { 'Content-Type': 'application/json' };
    const answer = await http.post({
      url: ApiClient.baseUrl + path,
      headers: { ...headers, ...type },
      body,
      known,
      onFirst,
      connect: timeout,
      send: timeout,
      receive,
    });
    if (answer.status >= 200 && answer.status <= 299) return new ApiReply(answer);

    if (answer.status === 513) ToastUtils.show('图片过大');
    else log('response err', name, answer.status);
    throw new Error(`${name}: status ${answer.status}`);
  }

  /** The encrypted body of a call. Without encryption there is no call: it could hold a phone number or a code. */
  static wrapParams(params: unknown, path: string) {
    const inner = params == null ? {} : { d: isMap(params) ? params : String(params) };
    return { m: RequestCipher.longEncrypt(JSON.stringify({ uri: path, d: inner })) };
  }
}

const isMap = (value: unknown) => value instanceof Object && !Array.isArray(value);
