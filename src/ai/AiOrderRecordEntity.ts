import { integer, type Reader, readerOf, record, text } from '../core/record';
import { AiComboEntity, type AiPiece } from './AiComboEntity';
import { AiMatchEntity } from './AiMatchEntity';

const combo = 8;

const asIs: Reader<AiPiece> = value => value as AiPiece;

/** What an order of the AI models has bought: a combo or a pick. */
export class AiOrderRecordEntity extends record({ type: text, aiType: integer, rltDot: asIs }) {
  constructor(json: unknown) {
    const { aiType, rltDot } = json as { aiType?: unknown; rltDot?: unknown };
    const read = readerOf<AiPiece>(aiType === combo ? AiComboEntity : AiMatchEntity);
    super({ ...(json as object), rltDot: rltDot == null ? null : read(rltDot, 'rltDot') });
  }

  get picks() {
    return this.rltDot?.picks ?? [];
  }
}
