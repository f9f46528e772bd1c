import { atMost } from '../../core/wait';

/** Waits for a step of the start, which a slow server may hold up for two seconds at most. */
export const awaitStep = (step: Promise<unknown>) => atMost(2000, step);
