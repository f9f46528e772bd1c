import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import { type Expert, makeExperts } from './Expert.ts';

/** All who publish plans. */
export class Experts {
  readonly all: readonly Expert[];
  readonly #byId: ReadonlyMap<string, Expert>;

  constructor(seed: number) {
    this.all = makeExperts(seed);
    this.#byId = new Map(this.all.flatMap(expert => [expert.userId, expert.expertId].map(id => [id, expert] as const)));
  }

  /** Finds an expert by either id. */
  find(id: string | null | undefined) {
    return id ? this.#byId.get(id) : undefined;
  }

  of(sportsId: number) {
    return this.all.filter(({ sports }) => sports.includes(sportsId));
  }
}

export const expertsOf = kept(({ seed }: World) => new Experts(seed));
