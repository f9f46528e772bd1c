import { makeVenue } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import type { Team } from './leagues.ts';

/** Where a football team is at home. */
export const groundOf = ({ id, traits }: Team, seed: number) => makeVenue(new Random(seed, id, 'venue'), traits.origin);
