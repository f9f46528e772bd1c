import { usePage } from '../../core/PageStackView';

/** The last row of a sheet of choices, below a grey band. */
export function CancelRow({ className = '' }: { className?: string }) {
  const page = usePage();
  return (
    <button
      type="button"
      className={`h-62 w-full shrink-0 border-[#f7f7f7] border-t-10 text-17 ${className}`}
      onClick={() => page.close()}
    >
      取消
    </button>
  );
}
