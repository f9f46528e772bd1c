import { Controller } from '../../core/Container';
import { nothingIfRefused } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { IntelligenceApi } from '../../intelligence/IntelligenceApi';
import type { MatchDetailController } from '../detail/MatchDetailController';
import type { MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import type { RemarkSport } from './RemarkSport';

/** What is known of a match beforehand: a report, and those from overseas that are sold. */
export class MatchIntelligenceController extends Controller {
  readonly secretList = new Loaded(how => IntelligenceApi.getSecretInfo(this.match.id, this.match.sport.id, how), {
    personal: true,
  });
  /** Waits for those from overseas, which stand above it. */
  readonly intelligence = new Loaded(async how => {
    const [report] = await Promise.all([
      nothingIfRefused(this.remarks.getIntelligence(this.match.id, how)),
      this.secretList.renew(),
    ]);
    // A report that has been read stays, also when the server refuses it now.
    return report ?? this.#held;
  });

  get #held(): MatchIntelligenceEntity | null {
    return this.intelligence.value;
  }

  constructor(
    private readonly match: MatchDetailController,
    private readonly remarks: RemarkSport,
  ) {
    super();
  }
}
