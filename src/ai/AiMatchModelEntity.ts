import { integer, object, record } from '../core/record';
import { piece, readPiece } from './pieces';

/** What one of the models says about a match. */
export class AiMatchModelEntity extends record({ type: integer, view: piece }) {
  constructor(json: unknown) {
    const { type, view } = object(json, 'model');
    super({ type, view: readPiece(Number(type), view ?? {}) });
  }
}
