import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { LqAnalysisApi } from './LqAnalysisApi';
import type { LqTeamCompareEntity } from './LqTeamCompareEntity';
import type { LqTeamMatchDataEntity } from './LqTeamMatchDataEntity';
import { pastLists } from './PastMatches';

/** How the teams of a basketball match compare, and what they have played. */
export class LqAnalysisController extends Controller {
  /** It has failed only if both answers are missing. Of a reload, each that comes counts. */
  readonly answers = new Loaded(async how => {
    const [data, compare] = await Promise.all([
      LqAnalysisApi.getLqTeamMatchData(this.matchId, how),
      LqAnalysisApi.getLqTeamCompare(this.matchId, how),
    ]);
    if (data instanceof Failure && compare instanceof Failure) return data;
    return {
      data: data instanceof Failure ? this.data : data,
      compare: compare instanceof Failure ? this.compare : compare,
    };
  });
  readonly lists = pastLists(
    () => this.#current,
    kind => this.data?.[`${kind === 'guest' ? 'away' : kind}History`],
  );

  constructor(private readonly matchId: number) {
    super();
  }

  get data(): LqTeamMatchDataEntity | null {
    return this.answers.value?.data ?? null;
  }

  get compare(): LqTeamCompareEntity | null {
    return this.answers.value?.compare ?? null;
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
