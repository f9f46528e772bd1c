import { log } from '../../core/log';
import { http } from '../../platform/http';
import { settings } from '../../platform/settings';
import { ToastUtils } from '../../utils/ToastUtils';
import { ApiReply } from './ApiReply';
import { authHeaders } from './AuthInterceptor';
import { RequestCipher } from './RequestCipher';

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
}

const timeout = 15_000;

/** Carries every call to the one address of the server. */
export class ApiClient {
  static baseUrl = settings.apiUrl;

  /** Fails when no reply arrives; what the reply says is the caller's business. */
  static async post(path: string, options: PostOptions = {}) {
    const { params, needEncrypt = true, receiveTimeout = timeout, showLoading = false, showToast = true } = options;
    const closeLoading = showLoading ? ToastUtils.loading() : undefined;
    try {
      log('post', path);
      const body = needEncrypt ? ApiClient.wrapParams(params, path) : params;
      const answer = await http.post({
        url: `${ApiClient.baseUrl}h5/app/common`,
        headers: { ...authHeaders(), 'Content-Type': 'application/json' },
        body: body == null ? '' : JSON.stringify(body),
        connect: timeout,
        send: timeout,
        receive: receiveTimeout,
      });
      if (answer.status < 200 || answer.status > 299) throw new Error(`${path}: status ${answer.status}`);
      const reply = new ApiReply(answer);
      if (reply.t !== null && showToast) ToastUtils.show(reply.t);
      return reply;
    } finally {
      closeLoading?.();
    }
  }

  /** The encrypted body of a call. Without encryption there is no call: it could hold a phone number or a code. */
  static wrapParams(params: unknown, path: string) {
    const inner = params == null ? {} : { d: isMap(params) ? params : String(params) };
    return { m: RequestCipher.longEncrypt(JSON.stringify({ uri: path, d: inner })) };
  }
}

const isMap = (value: unknown) => value instanceof Object && !Array.isArray(value);
