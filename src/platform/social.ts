import { Broadcast } from '../core/Broadcast';

type SocialApp = 'wechat' | 'qq' | 'weibo';

/** What a social app gives for its user, under the names of our server. */
export interface SocialCredential {
  wxCode?: string;
  qqAccessToken?: string;
  qqOpenid?: string;
  wbAccessToken?: string;
  wbUid?: string;
}

interface SocialReply {
  app: SocialApp;
  /** Null when the user has cancelled or the app has failed. */
  credential: SocialCredential | null;
}

/** The ids under which the social apps know this one, and the link that leads back from them. */
type SocialIds = Readonly<Record<SocialApp | 'link', string>>;

/** The login with the user's account in a social app. A browser reaches none of them. */
export const social = {
  /** The answers of the apps. */
  replies: new Broadcast<SocialReply>(),

  /** Makes this app known to them. The user has consented by then. */
  async register(_ids: SocialIds) {},

  /** Asks an app for its user, and tells whether it is there to answer. */
  authorise: (_app: SocialApp, _options: { scope: string; state?: string }) => false,
};
