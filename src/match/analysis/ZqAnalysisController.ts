import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { pastLists } from './PastMatches';
import { Standings } from './Standings';
import type { ZqAnalyseDataEntity } from './ZqAnalyseDataEntity';
import { ZqAnalysisApi } from './ZqAnalysisApi';
import type { ZqMatchStandingEntity } from './ZqMatchStandingEntity';

/** What the teams of a football match have played, and where they stand. */
export class ZqAnalysisController extends Controller {
  /** It has failed only if both answers are missing. Of a reload, each that comes counts. */
  readonly answers = new Loaded(async how => {
    const [data, standing] = await Promise.all([
      ZqAnalysisApi.getZqMatchAnalyseData(this.matchId, how),
      ZqAnalysisApi.getZqMatchStanding(this.matchId, how),
    ]);
    if (data instanceof Failure && standing instanceof Failure) return data;
    return {
      data: data instanceof Failure ? this.data : data,
      standing: standing instanceof Failure ? this.standing : standing,
    };
  });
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
    return this.answers.value?.data ?? null;
  }

  get standing(): ZqMatchStandingEntity | null {
    return this.answers.value?.standing ?? null;
  }

  get isEmpty() {
    return (this.data?.isEmpty ?? true) && this.standings.isEmpty;
  }
}
