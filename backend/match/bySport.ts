/*
 * Tells the sport by the last digit of a match's id: 1 means football, anything else basketball.
 */
import type { World } from '../world/World.ts';
import type { Match } from './Match.ts';

export const soccer = 1;

export const fixturesOf = ({ football, basketball }: World, sportsId: number) =>
  sportsId === soccer ? football : basketball;

export const sportOf = ({ fixture }: Match) => fixture.id % 10;

export const findMatch = (world: World, id: number) => fixturesOf(world, id % 10).find(id);
