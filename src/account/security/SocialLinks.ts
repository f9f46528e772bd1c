import { Controller } from '../../core/Container';
import { explain, type Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { log } from '../../core/log';
import { oneAtATime } from '../../core/oneAtATime';
import { waitFor } from '../../core/waitFor';
import { social } from '../../platform/social';
import { SecurityApi } from './SecurityApi';

/** The social accounts that can log the user in. Whoever is authorised while the page is open gets linked. */
export class SocialLinks extends Controller {
  readonly list = new Loaded(SecurityApi.getAuthList, { personal: true });

  override onInit() {
    social.replies.listen(({ app, credential }) => {
      log(app, credential ? 'authorised' : 'not authorised');
      if (credential) void this.#change('绑定', () => SecurityApi.thirdBind(credential));
    }, this.signal);
  }

  /** The first link to an app. */
  of(type: number) {
    return this.list.value?.find(link => link.type === type);
  }

  unbind(type: number) {
    return this.#change('解绑', () => SecurityApi.thirdUnbind(type));
  }

  readonly #change = oneAtATime(async (verb: string, call: () => Promise<true | Failure>) => {
    // What is held is wrong from then on, or may be.
    if ((await waitFor(this.signal, explain(verb), call)) === true) await this.list.restart();
    else await this.list.reload({ quiet: true });
  });
}
