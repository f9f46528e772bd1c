import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { log } from '../../core/log';
import { LocalStore } from '../../server/LocalStore';
import { convertJson } from './config';
import { SettingsApi } from './SettingsApi';
import { UserConfigEntity } from './UserConfigEntity';

type Setting = readonly [type: number, text: string];

/** Sends settings to the server under their owner, and remembers the changes that did not arrive. */
export class SettingsUpload {
  /** By owner, so that those of one user wait while another one is logged in. */
  readonly #unsent = new Map<string, ReadonlyMap<number, string>>();
  #last: Promise<unknown> = Promise.resolve();

  /** The user who is logged in, or else the device. */
  get ownerId() {
    return LocalStore.loginAuth ? (LocalStore.loginAuth.userId ?? '') : (LocalStore.appUuid ?? '');
  }

  /** 0 for a user, 1 for a device. */
  get userType() {
    return LocalStore.loginAuth ? 0 : 1;
  }

  /** The owner's changes that the server lacks. */
  get unsent(): readonly Setting[] {
    return [...(this.#unsent.get(this.ownerId) ?? [])];
  }

  /** Sends a change, and with it those that did not arrive before. */
  add(type: number, text: string) {
    this.keep(type, text);
    return this.sendUnsent({ quiet: false });
  }

  /** Remembers a change that is to be sent. */
  keep(type: number, text: string) {
    this.#unsent.set(this.ownerId, new Map([...this.unsent, [type, text]]));
  }

  /** Sends what has not arrived before. Only a user who has just changed something is told of a refusal. */
  sendUnsent(how: How = { quiet: true }) {
    return this.send(() => this.unsent, how);
  }

  /** One call follows the other, so that an older value never arrives last. Whose turn comes after a logout loses it. */
  send(settings: () => readonly Setting[], how: How = { quiet: true }) {
    const owner = this.ownerId;
    const run = async () => owner === this.ownerId && this.#send(owner, settings(), how);
    this.#last = this.#last.then(run).catch(error => log('send settings', error));
    return this.#last;
  }

  async #send(owner: string, settings: readonly Setting[], how: How) {
    if (!settings.length) return;
    const rows = settings.map(([type, config]) => new UserConfigEntity({ config, type, typeName: '' }));
    if ((await SettingsApi.setConfigList(rows, owner, this.userType, how)) instanceof Failure) return;
    const sent = new Map(settings);
    const left = [...(this.#unsent.get(owner) ?? [])].filter(([type, text]) => sent.get(type) !== text);
    if (left.length) this.#unsent.set(owner, new Map(left));
    else this.#unsent.delete(owner);
  }

  /** The unsent changes as the store keeps them. */
  toJson() {
    return Object.fromEntries(Array.from(this.#unsent, ([owner, texts]) => [owner, Object.fromEntries(texts)]));
  }

  /** Takes over what an earlier run could not send. */
  takeStored(unsent: unknown) {
    try {
      for (const [owner, stored] of Object.entries(unsent ?? {})) {
        const texts = new Map(Object.entries(stored ?? {}).map(([type, text]) => [Number(type), String(text)]));
        convertJson(texts);
        this.#unsent.set(owner, texts);
      }
    } catch (error) {
      log('unsent settings', error);
    }
  }
}
