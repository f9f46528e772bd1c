import { AssetImage } from '../../kit/AssetImage';
import type { AiPiece } from '../AiComboEntity';
import { useAiPlace } from '../AiPlace';
import { unlock } from '../unlock';

interface Props {
  piece: AiPiece;
  code: string;
  /** Says how to open what is only sold with its model. */
  text?: string;
  onTap?: (() => void) | undefined;
}

/** Hides what a model says, and sells it. */
export function AiLock({ piece, code, text = '立即开通', onTap }: Props) {
  const place = useAiPlace();
  return (
    <button
      type="button"
      className="flex h-40 w-full items-center justify-center gap-4 font-medium text-14 text-brand"
      onClick={() => {
        onTap?.();
        void unlock(piece, code, place);
      }}
    >
      <AssetImage name="ai_lock.png" width={16} />
      {piece.priceId ? `${piece.price?.trim() ?? ''}解锁` : text}
    </button>
  );
}
