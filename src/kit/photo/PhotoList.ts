import { action, observableRef } from 'mobx';
import { oneAtATime } from '../../core/oneAtATime';
import { OptionSheet } from '../sheet/OptionSheet';
import { addPhotos, type PhotoWishes, photoSources } from './addPhotos';

/** The photos that go with a text. They are uploaded as the user adds them. */
export class PhotoList {
  @observableRef accessor addresses: readonly string[] = [];
  readonly #wishes: PhotoWishes & { most: number };

  constructor(wishes: PhotoWishes & { most: number }) {
    this.#wishes = wishes;
  }

  get isFull() {
    return this.addresses.length >= this.#wishes.most;
  }

  /** Asks for more photos, for as long as the signal doesn't abort. */
  readonly add = oneAtATime(async (signal: AbortSignal) => {
    const most = this.#wishes.most - this.addresses.length;
    const added = await addPhotos(await OptionSheet.show(photoSources), { ...this.#wishes, most }, signal);
    this.set([...this.addresses, ...added]);
  });

  remove(address: string) {
    this.set(this.addresses.filter(other => other !== address));
  }

  /** Each photo counts once, and those beyond the most are left out. */
  @action set(addresses: readonly string[]) {
    this.addresses = [...new Set(addresses)].slice(0, this.#wishes.most);
  }
}
