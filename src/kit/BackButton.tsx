import { usePage } from '../core/PageStackView';
import { AssetImage } from './AssetImage';

/** Leaves the page. */
export function BackButton({ color, className = '' }: { color: string; className?: string }) {
  const page = usePage();
  return (
    <button type="button" aria-label="返回" className={`touch-40 ${className}`} onClick={() => page.close()}>
      <AssetImage name="arrow_back.png" width={24} tint={color} />
    </button>
  );
}
