import { Controller } from '../../core/Container';
import { loadedPair } from './loadedPair';
import { pastLists } from './PastMatches';
import { Standings } from './Standings';
import type { ZqAnalyseDataEntity } from './ZqAnalyseDataEntity';
import { ZqAnalysisApi } from './ZqAnalysisApi';
import type { ZqMatchStandingEntity } from './ZqMatchStandingEntity';

/** What the teams of a football match have played, and where they stand. */
export class ZqAnalysisController extends Controller {
  readonly answers = loadedPair(
    how => ZqAnalysisApi.getZqMatchAnalyseData(this.matchId, how),
    how => ZqAnalysisApi.getZqMatchStanding(this.matchId, how),
  );
  readonly lists = pastLists(
    () => this.data,
    kind => this.data?.[kind === 'vs' ? 'vsList' : (`${kind}VsList` as const)],
  );
  readonly standings = new Standings(
    () => this.standing,
    () => this.data?.leagueId ?? null,
  );

  constructor(private readonly matchId: number) {
    super();
  }

  get data(): ZqAnalyseDataEntity | null {
    return this.answers.value?.[0] ?? null;
  }

  get standing(): ZqMatchStandingEntity | null {
    return this.answers.value?.[1] ?? null;
  }

  get isEmpty() {
    return (this.data?.isEmpty ?? true) && this.standings.isEmpty;
  }
}
