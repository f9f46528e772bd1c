import { LoadingSpinner } from './LoadingSpinner';

interface Props {
  text?: string | null;
  loading?: boolean;
}

/** The dark box that tells the user something, or that something is under way. */
export const LoadingBox = ({ text, loading = true }: Props) => (
  <div
    className={`flex max-w-full flex-col items-center gap-12 rounded-10 bg-[#4c4c4c] px-20 py-15 text-15 text-white ${loading ? 'animate-late' : ''}`}
  >
    {loading && <LoadingSpinner size={45} />}
    {text ? (
      <span className="wrap-anywhere whitespace-pre-line text-balance text-center">{text}</span>
    ) : (
      <span className="sr-only">加载中</span>
    )}
  </div>
);
