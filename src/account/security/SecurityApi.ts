import type { How } from '../../core/Load';
import { rowsOf } from '../../core/readRows';
import { truth } from '../../core/record';
import type { SocialCredential } from '../../platform/social';
import { ask, done } from '../../server/ask';
import { credentialParams } from '../UserApi';
import { ThirdAuthEntity } from './ThirdAuthEntity';

/** What proves who the user is. */
export const SecurityApi = {
  /** The users of social apps who can log in to the account. */
  getAuthList: (how: How) => ask('/user/app-auth/authList', rowsOf(ThirdAuthEntity), undefined, how),

  thirdBind: (credential: SocialCredential) => ask('/user/app-auth/authBind', done, credentialParams(credential)),

  /** Ends the links to one social app: 1 is WeChat, 2 Weibo and 3 QQ. */
  thirdUnbind: (type: number) => ask('/user/app-auth/authUnBind', done, type),

  /** Whether the name belongs to the number of the id card. */
  authCheckName: (name: string, cardNo: string, smsCode: string) =>
    ask('/user/app-auth/checkName', truth, { cardNo, name, smsCode }, { quiet: false }),
};
