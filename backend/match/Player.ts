export interface Profile {
  name: string;
  country: string;
  /** On the shirt. */
  number: number;
  /** In this season, if it is known. */
  age: number | null;
  /** In centimetres and kilograms. */
  height: number;
  weight: number;
  /** In ten thousand pounds. */
  worth: number;
  photo: string | null;
  /** From 0 to 1, among those of his team. */
  skill: number;
}

/** A player of a team, the same whoever asks. Lists of matches only line him up, so his profile waits until it is needed. */
export class Player {
  readonly id: number;
  readonly position: string;
  readonly #place: number;
  readonly #describe: (place: number) => Profile;
  #profile: Profile | undefined;

  /** `describe` knows the players of a squad by their places. */
  constructor(id: number, position: string, place: number, describe: (place: number) => Profile) {
    this.id = id;
    this.position = position;
    this.#place = place;
    this.#describe = describe;
  }

  get profile() {
    this.#profile ??= this.#describe(this.#place);
    return this.#profile;
  }

  get name() {
    return this.profile.name;
  }
}
