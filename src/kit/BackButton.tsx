import { usePage } from '../core/PageStackView';
import { AssetImage } from './AssetImage';

interface Props {
  color: string;
  /** In place of leaving the page. */
  onTap?: (() => void) | undefined;
  className?: string;
}

/** Leaves the page. On a tab there is none. */
export function BackButton({ color, onTap, className = '' }: Props) {
  const page = usePage();
  if (page.name === '/navigation') return null;
  return (
    <button type="button" aria-label="返回" className={`touch-40 ${className}`} onClick={onTap ?? (() => page.close())}>
      <AssetImage name="arrow_back.png" width={24} tint={color} />
    </button>
  );
}
