import { AiComboEntity, type AiPiece } from '../AiComboEntity';
import { AiComboCell } from './AiComboCell';
import { AiPickCell } from './AiPickCell';
import { AiPlanCountCell } from './AiPlanCountCell';

export interface CellLook {
  /** The model that says it. */
  code: string;
  className?: string;
  /** Told of each tap that leads on. */
  onTap?: () => void;
}

/** What a model says about a match or several, drawn as that model does. */
export function AiPieceCell({ piece, ...look }: CellLook & { piece: AiPiece }) {
  if (piece instanceof AiComboEntity) return <AiComboCell combo={piece} {...look} />;
  if (look.code === 'planCnt') return <AiPlanCountCell match={piece} {...look} />;
  return <AiPickCell match={piece} {...look} />;
}
