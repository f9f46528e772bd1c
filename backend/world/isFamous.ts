import { Random } from './Random.ts';

/** A few things are known to everybody, so that their readers are counted in millions. */
export const isFamous = (seed: number, id: number) => new Random(seed, id, 'fame').chance(0.04);
