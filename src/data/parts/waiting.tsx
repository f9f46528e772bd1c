import { LoadingSpinner } from '../../kit/LoadingSpinner';

/** Shows in a tab whose data are long in coming. */
export const waiting = <LoadingSpinner size={20} className="mx-auto mt-120 animate-late text-faint" />;
