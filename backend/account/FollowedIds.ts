/** What a user follows of one kind, by the number of the sport, in the user's order. */
export class FollowedIds {
  readonly #ids = new Map<number, readonly number[]>();

  of(sport: number) {
    return this.#ids.get(sport) ?? [];
  }

  /** The newest comes first. */
  add(sport: number, id: number) {
    this.#ids.set(sport, [id, ...this.of(sport).filter(other => other !== id)]);
  }

  remove(sport: number, id: number) {
    this.#ids.set(
      sport,
      this.of(sport).filter(other => other !== id),
    );
  }

  /** Moves what is followed, and neither adds nor ends a follow. */
  sort(sport: number, ids: readonly number[]) {
    const place = (id: number) => (ids.includes(id) ? ids.indexOf(id) : ids.length);
    this.#ids.set(
      sport,
      this.of(sport).toSorted((a, b) => place(a) - place(b)),
    );
  }
}
