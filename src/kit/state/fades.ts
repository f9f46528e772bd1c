/** Fades what still belongs to an earlier choice, which `aria-busy` tells, unless the next comes soon. */
export const fades = 'transition-opacity aria-busy:opacity-30 aria-busy:delay-300';
