import { Failure } from '../core/Failure';
import { Loaded } from '../core/Loaded';
import { log } from '../core/log';
import { atMost } from '../core/wait';
import { LocalStore } from '../server/LocalStore';
import { rememberUser } from '../server/rememberUser';
import { sendOnce } from '../server/sendOnce';
import { WsHub } from '../server/WsHub';
import { MatchFocusStore } from './MatchFocusStore';
import { tellChoice } from './Toggles';
import { UserApi } from './UserApi';
import type { UserInfoEntity } from './UserInfoEntity';

/** Set at the start: what a login needs of the rest of the app. */
export const logins = {
  /** Opens the way to log in. */
  ask: async () => {},
  /** Hears of everybody who has logged in. */
  onLogin: () => {},
};

/** The session: who is logged in, what they follow, and what needs a login. */
export class User {
  /** Who the user is and what they have; views that show it load it. Guests have none. */
  static readonly profile = new Loaded<UserInfoEntity | null>(
    async how => (User.isLogin ? UserApi.getUserInfo(how) : null),
    { personal: true },
  );

  static readonly soccerFocuses = new MatchFocusStore(1);
  static readonly basketballFocuses = new MatchFocusStore(2);

  /** While the login is being opened. */
  static loginRunning = false;

  /** Set at the start: tells the server which news the user has read. */
  static syncNewsRead = () => {};

  static get isLogin() {
    return LocalStore.loginAuth !== null;
  }

  /** What is known of the user: null for a guest, and until the profile has come. */
  static get userInfo() {
    return User.profile.value;
  }

  /** The number of the phone without its middle. */
  static get securityPhoneNumber() {
    const phone = User.userInfo?.phone ?? '';
    return `${phone.slice(0, 3)}****${phone.slice(-4)}`;
  }

  /**
   * Runs the action of a user who is logged in. Anybody else gets the login, and taps again afterwards; `fail` runs as
   * soon as the login has been asked for.
   */
  static async needLogin<T>(run: () => Promise<T>, { fail }: { fail?: () => Promise<T> } = {}) {
    if (User.isLogin) return run();
    if (User.loginRunning) return undefined;
    User.loginRunning = true;
    try {
      await logins.ask();
    } catch (error) {
      log('login', error);
    } finally {
      User.loginRunning = false;
    }
    if (!User.isLogin) return fail?.();
    void run();
    return undefined;
  }

  static async doLogin() {
    await User.needLogin(async () => {});
  }

  /**
   * Reloads the profile, the followed matches and the connection for live events; unseen, unless the user wishes it.
   * Tells whether the profile has come.
   */
  static async fetchUserInfo({ fetchFocus = true, quiet = true } = {}) {
    WsHub.reconnect();
    if (!User.isLogin) return true;
    log('fetchUserInfo');
    User.syncNewsRead();
    const focuses = fetchFocus ? [User.soccerFocuses, User.basketballFocuses] : [];
    const [isLoaded] = await Promise.all([
      User.profile.reload({ quiet }),
      ...focuses.map(({ list }) => {
        // If it gets lost now, whatever shows stars asks again.
        list.outdate();
        return list.look();
      }),
    ]);
    return isLoaded;
  }

  /** Brings everything that depends on the user up to date: after a login, whose record is stored, or for a logout. */
  static doLogRefresh(login: boolean) {
    if (login) {
      void User.fetchUserInfo();
      logins.onLogin();
    } else {
      User.#logOut();
    }
  }

  /**
   * Changes something of the profile, which tells whether it has been done when the reply gets lost. Once it has, all that
   * tells of the user comes anew.
   */
  static async change(call: () => Promise<boolean | Failure>, isDone: (user: UserInfoEntity) => boolean) {
    const look = () => User.profile.look();
    const answer = await sendOnce('profile', {
      isDone: async () => ((await look()) && User.userInfo ? isDone(User.userInfo) : new Failure()),
      send: call,
    });
    // The page below shows it at once, but what has succeeded waits for no lost reply.
    if (answer === true) await atMost(1000, look());
    return answer;
  }

  /** Ends the account, and the login with it. */
  static async cancelAccount() {
    const isSameUser = rememberUser();
    const answer = await UserApi.cancelAccount();
    if (answer === true && isSameUser()) User.#logOut();
    return answer;
  }

  static isFollow(matchId: number | null, sport = User.soccerFocuses) {
    return sport.isFocus(matchId);
  }

  static follow(matchId: number | null, sport = User.soccerFocuses) {
    return User.needLogin(() => tellChoice('关注失败', () => sport.choose(matchId, true)));
  }

  static unFollow(matchId: number | null, sport = User.soccerFocuses) {
    return User.needLogin(() => tellChoice('取消关注失败', () => sport.choose(matchId, false)));
  }

  static #logOut() {
    LocalStore.loginAuth = null;
    // Live events go on as for any guest.
    WsHub.reconnect();
  }
}
