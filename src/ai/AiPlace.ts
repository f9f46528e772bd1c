import { createContext, useContext } from 'react';
import type { Failure } from '../core/Failure';
import type { AiPiece } from './AiComboEntity';
import type { AiMatchEntity } from './AiMatchEntity';

/** Where pieces of the models are shown, and brought up to date. */
export interface AiPlace {
  /** Loads all that it shows anew, and gives the piece with this id, if it is still there. */
  reloadPiece(id: AiPiece['id']): Promise<AiPiece | undefined | Failure>;
  /** The number that a match goes by there. */
  ticketName(match: AiMatchEntity): string;
}

export const AiPlaceContext = createContext<AiPlace | null>(null);

export const useAiPlace = () => useContext(AiPlaceContext)!;
