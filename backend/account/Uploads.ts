import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';

/** The pictures that users have uploaded. */
export class Uploads {
  readonly #pictures: File[] = [];

  /** Keeps a picture and gives its number, from 1. */
  add(picture: File) {
    return this.#pictures.push(picture);
  }

  find(id: number) {
    return this.#pictures[id - 1];
  }
}

export const uploadsOf = kept((_: World) => new Uploads());
