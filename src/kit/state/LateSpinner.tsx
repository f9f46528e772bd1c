import { LoadingSpinner } from '../LoadingSpinner';

/** Stands in the place of content, and shows only when the wait is long enough to be noticed. */
export const LateSpinner = () => <LoadingSpinner size={20} className="mx-auto mt-120 animate-late text-faint" />;
