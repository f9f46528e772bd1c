import { noLogin, noName } from '../core/Failure';
import { log } from '../core/log';
import type { ApiReply } from './ApiReply';
import { LocalStore } from './LocalStore';
import { LoginAuth } from './LoginAuth';

/** What a reply can demand of the app. Set at the start. */
export const demands = {
  logOut() {},
  logIn() {},
  verifyName() {},
};

/** Sees every reply before its caller does. */
export class ResponseInterceptor {
  /** The renewals under way, by the token that has expired. */
  readonly #renewals = new Map<string | null, Promise<boolean>>();

  /** Takes what posts a call without headers, past this class. */
  constructor(private readonly post: (path: string, params: unknown) => Promise<ApiReply>) {}

  /** Sends a call, and once more when its login had expired and could be renewed. */
  async receive(send: () => Promise<ApiReply>) {
    const login = LocalStore.loginAuth;
    let reply = await send();
    if (reply.c === noLogin && (await this.#mayRepeat(login))) reply = await send();
    if (reply.c === noName) demands.verifyName();
    return reply;
  }

  async #mayRepeat(sentBy: LoginAuth | null) {
    const login = LocalStore.loginAuth;
    if (!login && !sentBy) {
      demands.logIn();
      return false;
    }
    if (login && login.token === sentBy?.token && !(await this.#renew(login))) return false;
    // By now somebody else may be logged in.
    const userId = LocalStore.loginAuth?.userId;
    return !sentBy || !userId || userId === sentBy.userId;
  }

  /** All calls with one token share its renewal. */
  #renew(login: LoginAuth) {
    const { token } = login;
    const renewal = this.#renewals.get(token) ?? this.refreshToken(login).finally(() => this.#renewals.delete(token));
    this.#renewals.set(token, renewal);
    return renewal;
  }

  /** Whether the login got a new token. Fails without an answer, which says nothing about the login. */
  async refreshToken(login: LoginAuth) {
    log('renewing the login');
    const { phone, accessCode } = login;
    const reply = await this.post('/user/usr-do/login', { phone: phone ?? '', accessCode: accessCode ?? '' });
    const token = reply.ok && (reply.d as { token?: unknown } | null)?.token;
    const renewed = typeof token === 'string' && token !== '';
    log(renewed ? 'the login is renewed' : 'the login could not be renewed', reply.c);
    if (LocalStore.loginAuth !== login) return renewed;
    if (renewed) LocalStore.loginAuth = new LoginAuth({ ...login, token });
    else {
      demands.logOut();
      demands.logIn();
    }
    return renewed;
  }
}
