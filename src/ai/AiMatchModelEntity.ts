import { integer, object, type Reader, record } from '../core/record';
import { AiComboEntity, type AiPiece } from './AiComboEntity';
import { AiMatchEntity } from './AiMatchEntity';
import { AiTypeUtils } from './AiTypeUtils';

const asIs: Reader<AiPiece> = value => value as AiPiece;

/** What one of the models says about a match. */
export class AiMatchModelEntity extends record({ type: integer, view: asIs }) {
  constructor(json: unknown) {
    const { type, view } = object(json, 'model');
    const Piece = AiTypeUtils.getCodeByPayType(Number(type)) === 'combo' ? AiComboEntity : AiMatchEntity;
    super({ type, view: new Piece(view ?? {}) });
  }
}
