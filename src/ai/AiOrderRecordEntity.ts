import { integer, object, record, text } from '../core/record';
import { piece, readPiece } from './pieces';

/** What an order of the AI models has bought: a combo or a pick. */
export class AiOrderRecordEntity extends record({ type: text, aiType: integer, rltDot: piece }) {
  constructor(json: unknown) {
    const order = object(json, 'order');
    const { aiType, rltDot } = order;
    super({ ...order, rltDot: rltDot == null ? null : readPiece(Number(aiType), rltDot) });
  }

  get picks() {
    return this.rltDot?.picks ?? [];
  }
}
