import type { World } from '../world/World.ts';
import { combo, findModel } from './models.ts';
import { type Pick, picksOf } from './picks.ts';

const legs = 2;

/** More than there ever are on a day. */
const most = 10;

/** Picks that are only right together. */
export class Combo {
  readonly model = findModel(combo)!;
  readonly id: number;
  readonly picks: readonly Pick[];

  constructor(id: number, picks: readonly Pick[]) {
    this.id = id;
    this.picks = picks;
  }

  get begin() {
    return Math.min(...this.picks.map(({ begin }) => begin));
  }

  get end() {
    return Math.max(...this.picks.map(({ end }) => end));
  }

  get hits() {
    return this.picks.filter(({ isHit }) => isHit).length;
  }

  get isHit() {
    return this.hits === legs;
  }

  /** What comes back for a coin when all is right. */
  get profit() {
    return this.picks.reduce((product, { options }) => product * Number.parseFloat(options[0]!.odds), 1);
  }
}

/** The safest picks of a day, two by two. The day and the place in it can be read from the id. */
export function combosOf(world: World, day: number) {
  const picks = picksOf(world, findModel(2)!, day).slice(0, legs * most);
  return Array.from(
    { length: Math.floor(picks.length / legs) },
    (_, nth) => new Combo((day * most + nth) * 10 + combo, picks.slice(nth * legs, (nth + 1) * legs)),
  );
}

export const findCombo = (world: World, id: number) =>
  combosOf(world, Math.floor(id / 10 / most)).find(combo => combo.id === id);
