/** Fades what waits for an answer, as `aria-busy` tells, unless that comes soon. */
export const fades = 'transition-opacity aria-busy:opacity-30 aria-busy:delay-300';
