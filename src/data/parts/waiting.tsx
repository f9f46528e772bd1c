import { LoadingSpinner } from '../../kit/LoadingSpinner';

/** Shows in a tab whose data are long in coming. */
export const waiting = <LoadingSpinner size={20} className="mx-auto mt-120 animate-late text-faint" />;

/** Fades what still belongs to an earlier choice, which `aria-busy` tells, unless the next comes soon. */
export const fades = 'transition-opacity aria-busy:opacity-30 aria-busy:delay-300';
