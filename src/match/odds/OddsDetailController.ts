import { action, observable, observableRef, runInAction, when } from 'mobx';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import type { MatchOddsDetailEntity } from './MatchOddsEntity';
import { OddsApi } from './OddsApi';
import type { OddsPlay, OddsSport } from './OddsSport';

type History = Loaded<readonly MatchOddsDetailEntity[]>;

/** How the odds of each company have changed in one play type. */
export class OddsDetailController extends Controller {
  readonly companies = new Loaded(how => OddsApi.getMatchOddsCompany(this.sport, this.play.code, this.matchId, how));
  /** The place of the company that is marked. */
  @observable accessor selectIndex = 0;
  /** That of the company marked; until it has come, that of the one before. */
  @observableRef accessor history: History | null = null;
  /** By the place of the company. */
  readonly #histories = new Map<number, History>();

  constructor(
    private readonly sport: OddsSport,
    private readonly play: OddsPlay,
    private readonly matchId: number,
    /** Whose history shows first, if it offers the play type. */
    private readonly companyId: number | null,
  ) {
    super();
  }

  override onInit() {
    const choose = () => {
      const index = this.companies.value!.findIndex(({ id }) => id === this.companyId);
      void this.setSelectIndex(Math.max(0, index));
    };
    when(() => !!this.companies.value?.length, choose, { signal: this.signal });
  }

  @action async setSelectIndex(index: number) {
    this.selectIndex = index;
    const history = this.#historyOf(index);
    if (!this.history || history.phase === 'ready') this.history = history;
    await history.renew();
    // The user may have gone on to another one.
    if (this.selectIndex === index) runInAction(() => (this.history = history));
  }

  #historyOf(index: number) {
    const company = this.companies.value![index]!;
    const ask = () =>
      new Loaded(how => OddsApi.getMatchOddsDetail(this.sport, this.play.code, this.matchId, company, how));
    const history = this.#histories.get(index) ?? ask();
    this.#histories.set(index, history);
    return history;
  }
}
