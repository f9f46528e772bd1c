import type { Reader } from '../core/record';
import { AiComboEntity, type AiPiece } from './AiComboEntity';
import { AiMatchEntity } from './AiMatchEntity';
import { AiTypeUtils } from './AiTypeUtils';

/** Reads what the model of this number sells. */
export const readPiece = (payType: number, json: unknown): AiPiece =>
  AiTypeUtils.getCodeByPayType(payType) === 'combo' ? new AiComboEntity(json) : new AiMatchEntity(json);

/** For a field whose piece has been read, as that takes the number of its model. */
export const piece: Reader<AiPiece> = value => value as AiPiece;
