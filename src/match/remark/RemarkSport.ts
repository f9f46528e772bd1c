import type { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import type { MatchIntelligenceEntity } from './MatchIntelligenceEntity';

/** Somebody who can't play. */
export interface Injury {
  name: string;
  state: string;
  tags: readonly string[];
  note: string;
}

/** All that tells the reports on football matches from those on basketball matches. */
export interface RemarkSport {
  getIntelligence(matchId: number, how: How): Promise<MatchIntelligenceEntity | Failure | null>;
  injuryTitle: string;
  /** The colour of the tags of a player, if not that of their side. */
  tagColor?: string;
  /** Takes the brackets and the like out of a text with injuries, of which each line holds one. */
  cleanInjuries(text: string): string;
  /** Null for a line with too few words. */
  readInjury(words: readonly string[]): Injury | null;
}
