import { painted } from '../../core/afterPaint';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { PagedList } from '../../core/PagedList';
import { PlanApi } from '../../plans/PlanApi';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { ExpertApi } from '../ExpertApi';

/** What an expert writes about one sport, and how it has gone. */
export class ExpertPlansController extends Controller {
  readonly rates = new Loaded(how => ExpertApi.getExpertRate(this.expertId, this.sportsId, how));
  readonly record = new Loaded(how => ExpertApi.getExpertRecord(this.expertId, this.sportsId, how));
  readonly latest = new Loaded(
    async how => {
      const answer = await PlanApi.getExpertNewViews(this.expertId, this.sportsId, how);
      // They stand below the first screen: the chart there keeps nobody waiting for them.
      await painted();
      return answer;
    },
    { personal: 'partly' },
  );
  readonly history = new PagedList(async (page, how) => {
    const answer = await PlanApi.getPlanHistory(this.expertId, this.sportsId, page, how);
    // The latest stand above: if they came later, they would push these down.
    if (this.latest.phase === 'loading') await this.latest.look();
    return answer;
  });

  constructor(
    private readonly expertId: string,
    readonly sportsId: number,
  ) {
    super();
  }

  override onInit() {
    // The server answers while the tab is drawn.
    if (FeatureSwitches.expertRecord) {
      void this.rates.look();
      void this.record.look();
    }
    void this.latest.look();
    void this.history.look();
  }

  refresh = async () => {
    // How it has gone stands above the plans: they have come also without.
    for (const load of [this.rates, this.record]) if (load.phase === 'ready') void load.reload({ quiet: true });
    return (await Promise.all([this.latest.reload(), this.history.reload()])).every(Boolean);
  };
}
