import { AssetImage } from '../../kit/AssetImage';

/** Opens and closes the rest of a comparison. */
export const MoreToggle = ({ isOpen, onTap }: { isOpen: boolean; onTap: () => void }) => (
  <button
    type="button"
    aria-expanded={isOpen}
    className="flex h-44 w-full shrink-0 items-center justify-center gap-4 text-12 text-brand"
    onClick={onTap}
  >
    {isOpen ? '收起数据' : '更多数据'}
    <AssetImage name={isOpen ? 'arrow_up.png' : 'arrow_down.png'} width={16} tint="var(--color-brand)" />
  </button>
);
