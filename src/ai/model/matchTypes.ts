import { hasValue } from '../../core/text';
import { AiComboEntity, type AiPiece } from '../AiComboEntity';
import type { AiMatchEntity } from '../AiMatchEntity';

/** A kind of matches that a day can be reduced to. */
interface MatchType {
  name: string;
  /** Whether a day has enough of them to be worth the choice. */
  isOffered(pieces: readonly AiPiece[]): boolean;
  has(match: AiMatchEntity): boolean;
  /** The number that its matches go by; null for none. */
  numberOf(match: AiMatchEntity): string | null;
}

export const allMatches: MatchType = {
  name: '全部比赛',
  isOffered: () => true,
  has: () => true,
  numberOf: ({ jcMatchNo, dcMatchNo, sfcMatchNo }) => jcMatchNo ?? dcMatchNo ?? sfcMatchNo,
};

const lottery = (name: string, number: 'jcMatchNo' | 'dcMatchNo' | 'sfcMatchNo'): MatchType => ({
  name,
  isOffered(pieces) {
    const count = pieces.filter(({ picks }) => picks.some(match => hasValue(match[number]))).length;
    // Where all combos are in the lottery there is nothing to choose.
    return count > 0 && !(pieces[0] instanceof AiComboEntity && count === pieces.length);
  },
  has: match => match[number] !== null,
  numberOf: match => match[number],
});

/** Those that a day can offer, in their order. */
export const matchTypes = (firstLevelLeagues: readonly number[]): readonly MatchType[] => {
  const isFirst = ({ leagueId }: AiMatchEntity) => leagueId !== null && firstLevelLeagues.includes(leagueId);
  return [
    allMatches,
    { ...allMatches, name: '一级', isOffered: pieces => pieces.some(({ picks }) => picks.some(isFirst)), has: isFirst },
    lottery('竞足', 'jcMatchNo'),
    lottery('单场', 'dcMatchNo'),
    lottery('十四场', 'sfcMatchNo'),
  ];
};
