import type { World } from '../world/World.ts';
import { type Expert, makeExperts } from './Expert.ts';
import { ExpertRecord } from './ExpertRecord.ts';

/** All who publish plans. */
export class Experts {
  readonly all: readonly Expert[];
  readonly #byId: ReadonlyMap<string, Expert>;
  readonly #world: World;
  /** The latest of each expert and sport: a list asks for the same ones again and again. */
  readonly #records = new Map<string, { now: number; record: ExpertRecord }>();

  constructor(world: World) {
    this.#world = world;
    this.all = makeExperts(world.seed);
    this.#byId = new Map(this.all.flatMap(expert => [expert.userId, expert.expertId].map(id => [id, expert] as const)));
  }

  /** Finds an expert by either id. */
  find(id: string | null | undefined) {
    return id ? this.#byId.get(id) : undefined;
  }

  of(sportsId: number) {
    return this.all.filter(({ sports }) => sports.includes(sportsId));
  }

  record(expert: Expert, sportsId: number, now: number) {
    const key = `${expert.number} ${sportsId}`;
    const known = this.#records.get(key);
    if (known?.now === now) return known.record;
    const record = new ExpertRecord(this.#world.plans.ofExpert(expert, sportsId, now), now);
    this.#records.set(key, { now, record });
    return record;
  }
}
