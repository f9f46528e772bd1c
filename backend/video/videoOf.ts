import { soccer, sportOf } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';

/** Where a stream or a clip that shows the sport of a match is found. */
export const videoOf = (match: Match, name: 'live' | 'short' | 'clip') =>
  `/video/${name}${sportOf(match) === soccer ? '' : 'Court'}.webm`;
