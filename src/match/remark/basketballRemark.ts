import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import type { RemarkSport } from './RemarkSport';

export const basketballRemark: RemarkSport = {
  getIntelligence: (matchId, how) =>
    ask('/basketball/app-basketball-match-do/teamRemark', optional(MatchIntelligenceEntity), { matchId }, how),
  injuryTitle: '球员变动',
  tagColor: '#2766d6',
  cleanInjuries: text => text.replaceAll('(- -', '').replaceAll(')', ' '),
  readInjury([name, position, state, note]) {
    if (name === undefined || position === undefined || state === undefined || note === undefined) return null;
    return { name, state, tags: [position], note };
  },
};
