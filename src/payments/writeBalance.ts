import { User } from '../account/User';

/** The user's coins, or what is said for none. Nobody knows them until the profile has come. */
export const writeBalance = (none: string) =>
  User.isLogin && !User.userInfo ? '-' : (User.userInfo?.qiuGold?.toFixed(2) ?? none);
