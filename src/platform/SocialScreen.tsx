import { action, observable } from 'mobx';
import { coverApp } from './coverApp';
import { phoneNumber } from './phoneNumber';
import { SocialView } from './SocialView';
import type { SocialApp, SocialCredential } from './social';

/** What each app gives for its user, whom the local back end knows by the number of the phone. */
const credentials: Record<SocialApp, (user: string) => SocialCredential> = {
  wechat: user => ({ wxCode: user }),
  qq: user => ({ qqAccessToken: user, qqOpenid: user }),
  weibo: user => ({ wbAccessToken: user, wbUid: user }),
};

/** A social app of the phone that the browser plays, as it asks whether it may tell who its user is. */
export class SocialScreen {
  @observable accessor phase: 'open' | 'leaving' = 'open';

  readonly #uncover: () => void;
  #answer!: (credential: SocialCredential | null) => void;
  /** Null when the user refuses. */
  readonly result = new Promise<SocialCredential | null>(resolve => (this.#answer = resolve));

  constructor(readonly app: SocialApp) {
    this.#uncover = coverApp(<SocialView screen={this} />, () => this.close(false));
  }

  @action close(allowed: boolean) {
    if (this.phase === 'leaving') return;
    this.phase = 'leaving';
    this.#uncover();
    this.#answer(allowed ? credentials[this.app](phoneNumber()) : null);
  }
}
