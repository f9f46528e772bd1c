import { LoadingSpinner } from '../LoadingSpinner';

interface Props {
  /** Whether it stands large in the middle of a page, where the page itself was waited for before. */
  fill?: boolean;
}

/** Stands in the place of content, and shows only when the wait is long enough to be noticed. */
export const LateSpinner = ({ fill = false }: Props) => (
  <LoadingSpinner size={fill ? 32 : 20} className={`animate-late text-faint ${fill ? 'm-auto' : 'mx-auto mt-120'}`} />
);
