import { Controller } from '../../core/Container';
import { LqAnalysisApi } from './LqAnalysisApi';
import type { LqTeamCompareEntity } from './LqTeamCompareEntity';
import type { LqTeamMatchDataEntity } from './LqTeamMatchDataEntity';
import { loadedPair } from './loadedPair';
import { pastLists } from './PastMatches';

/** How the teams of a basketball match compare, and what they have played. */
export class LqAnalysisController extends Controller {
  readonly answers = loadedPair(
    how => LqAnalysisApi.getLqTeamMatchData(this.matchId, how),
    how => LqAnalysisApi.getLqTeamCompare(this.matchId, how),
  );
  readonly lists = pastLists(
    () => this.#current,
    kind => this.data?.[`${kind === 'guest' ? 'away' : kind}History`],
  );

  constructor(private readonly matchId: number) {
    super();
  }

  get data(): LqTeamMatchDataEntity | null {
    return this.answers.value?.[0] ?? null;
  }

  get compare(): LqTeamCompareEntity | null {
    return this.answers.value?.[1] ?? null;
  }

  /** The comparison alone is not enough. */
  get isEmpty() {
    const { data, compare } = this;
    return !data || (data.isEmpty && !compare?.hasStandings && !compare?.hasAverages);
  }

  get #current() {
    const match = this.data?.currentMatchInfo;
    return match ? { homeId: match.homeVtlTeamId, guestId: match.awayVtlTeamId, leagueId: match.leagueVtlId } : null;
  }
}
