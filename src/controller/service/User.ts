import { action, observableRef } from 'mobx';
import { container } from '../../core/Container';
import { LocalStore } from '../../entity/LocalStore';
import type { UserInfoEntity } from '../../entity/my/UserInfoEntity';
import { UserApi } from '../../server/api/UserApi';

/** The session: who is logged in, and what needs a login. */
export class User {
  @observableRef static accessor userInfo: UserInfoEntity | null = null;

  static get isLogin() {
    return LocalStore.loginAuth !== null;
  }

  /** Runs the action of a user who is logged in; anybody else gets the login, and taps again afterwards. */
  static async needLogin<T>(run: () => Promise<T>) {
    if (User.isLogin) return run();
    await container.find('OneTapLoginService').login();
    return undefined;
  }

  static async fetchUserInfo() {
    if (User.isLogin) User.#take(await UserApi.getUserInfo());
  }

  @action static #take(userInfo: UserInfoEntity | null) {
    User.userInfo = userInfo;
  }

  static isFollow(_matchId: number | null) {
    return false;
  }

  static follow(_matchId: number | null) {
    return User.needLogin(async () => {});
  }

  static unFollow(_matchId: number | null) {
    return User.needLogin(async () => {});
  }
}
