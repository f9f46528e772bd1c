import { Broadcast } from '../core/Broadcast';
import { log } from '../core/log';
import { oneAtATime } from '../core/oneAtATime';
import { settings } from './settings';

export type SocialApp = 'wechat' | 'qq' | 'weibo';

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

/** The answers of the apps. */
const replies = new Broadcast<SocialReply>();

/** Plays an app that asks its user. */
const play = oneAtATime(async (app: SocialApp) => {
  let credential: SocialCredential | null = null;
  try {
    const { SocialScreen } = await import('./SocialScreen');
    credential = await new SocialScreen(app).result;
  } catch (error) {
    log('social app', error);
  }
  replies.send({ app, credential });
});

/**
 * The login with the user's account in a social app. A browser reaches none of them: with the local back end it plays a
 * phone that has them all.
 */
export const social = {
  replies,

  /** Makes this app known to them. The user has consented by then. */
  async register(_ids: SocialIds) {},

  /** Asks an app for its user, and tells whether it is there to answer. */
  authorise(app: SocialApp, _options: { scope: string; state?: string }) {
    if (settings.local) void play(app);
    return settings.local;
  },
};
