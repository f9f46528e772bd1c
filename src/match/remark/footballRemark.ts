import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import type { RemarkSport } from './RemarkSport';

export const footballRemark: RemarkSport = {
  getIntelligence: (matchId, how) =>
    ask('/match/app-match-do/matchRemark', optional(MatchIntelligenceEntity), matchId, how),
  injuryTitle: '球员伤停',
  cleanInjuries: text => text.replace(/[,()]/g, ''),
  readInjury([name, matches, note, goals, state]) {
    if (name === undefined || matches === undefined || note === undefined || goals === undefined) return null;
    return state === undefined ? null : { name, state, tags: [matches, goals], note };
  },
};
