import type { How } from '../../core/Load';
import { rowsOf } from '../../core/readRows';
import { ask } from '../../server/ask';
import { MatchOddsCompanyEntity, MatchOddsDetailEntity, MatchOddsEntity } from './MatchOddsEntity';
import type { OddsSport } from './OddsSport';

/** What companies ask for a match of either sport, by play type. */
export const OddsApi = {
  getMatchOdds: ({ path }: OddsSport, playType: number, vtlMatchId: number, how: How) =>
    ask(`${path}/exponent`, rowsOf(MatchOddsEntity), { playType, vtlMatchId }, how),

  getMatchOddsCompany: ({ path }: OddsSport, playType: number, vtlMatchId: number, how: How) =>
    ask(`${path}/companyArray`, rowsOf(MatchOddsCompanyEntity), { playType, vtlMatchId }, how),

  /** All changes of a company's odds; -1 stands for a company without an id, too. */
  getMatchOddsDetail(
    { path }: OddsSport,
    playType: number,
    vtlMatchId: number,
    { id, line }: MatchOddsCompanyEntity,
    how: How,
  ) {
    const params = { companyId: id === null || id === -1 ? 0 : id, playType, vtlMatchId, line: line ?? '' };
    return ask(`${path}/exponentInfo`, rowsOf(MatchOddsDetailEntity), params, how);
  },
};
