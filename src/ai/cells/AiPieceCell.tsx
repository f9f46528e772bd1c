import { AiComboEntity, type AiPiece } from '../AiComboEntity';
import { AiComboCell } from './AiComboCell';
import { AiPickCell } from './AiPickCell';
import { AiPlanCountCell } from './AiPlanCountCell';
import type { CellLook } from './CellLook';

/** What a model says about a match or several, drawn as that model does. */
export function AiPieceCell({ piece, ...look }: CellLook & { piece: AiPiece }) {
  if (piece instanceof AiComboEntity) return <AiComboCell combo={piece} {...look} />;
  if (look.code === 'planCnt') return <AiPlanCountCell match={piece} {...look} />;
  return <AiPickCell match={piece} {...look} />;
}
