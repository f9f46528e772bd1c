import { log } from '../../core/log';
import { convertJson } from '../../entity/config/config';
import { LocalStore } from '../../entity/LocalStore';
import { UserConfigEntity } from '../../entity/other/UserConfigEntity';
import { AppApi } from '../../server/api/AppApi';

type Setting = readonly [type: number, text: string];

/** Sends settings to the server under their owner, and remembers the changes that did not arrive. */
export class SettingsUpload {
  #unsent = new Map<number, string>();
  /** Whose changes they are. */
  #unsentOwner = '';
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
    return this.#unsentOwner === this.ownerId ? [...this.#unsent] : [];
  }

  /** Sends a change, and with it those that did not arrive before. */
  add(type: number, text: string) {
    if (this.#unsentOwner !== this.ownerId) {
      this.#unsentOwner = this.ownerId;
      this.#unsent = new Map();
    }
    this.#unsent.set(type, text);
    return this.sendUnsent();
  }

  sendUnsent() {
    return this.send(() => this.unsent);
  }

  /** One call follows the other, so that an older value never arrives last. */
  send(settings: () => readonly Setting[]) {
    this.#last = this.#last.then(() => this.#send(settings())).catch(error => log('send settings', error));
    return this.#last;
  }

  async #send(settings: readonly Setting[]) {
    if (!settings.length) return;
    const unsent = this.#unsent;
    const rows = settings.map(([type, config]) => new UserConfigEntity({ config, type, typeName: '' }));
    const code = await AppApi.setConfigList(rows, this.ownerId, this.userType);
    if (code !== 200) throw new Error(`refused with ${code}`);
    for (const [type, text] of settings) if (unsent.get(type) === text) unsent.delete(type);
  }

  /** The unsent changes as the store keeps them. */
  toJson() {
    return { owner: this.#unsentOwner, unsent: Object.fromEntries(this.#unsent) };
  }

  /** Takes over what an earlier run could not send. */
  takeStored({ owner, unsent }: Readonly<Record<string, unknown>>) {
    try {
      const texts = new Map(Object.entries(unsent ?? {}).map(([type, text]) => [Number(type), String(text)]));
      convertJson(texts);
      this.#unsentOwner = String(owner);
      this.#unsent = texts;
    } catch (error) {
      log('unsent settings', error);
    }
  }
}
