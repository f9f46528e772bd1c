import { action, observable, observableRef, reaction, runInAction, when } from 'mobx';
import { Above } from '../../core/Above';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { PagedList } from '../../core/PagedList';
import { emptyPage } from '../../core/readRows';
import { ExpertApi } from '../../experts/ExpertApi';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { PlanApi } from '../../plans/PlanApi';
import type { Rows } from '../../plans/Rows';
import type { MatchDetailController } from '../detail/MatchDetailController';
import type { MatchLiveStreamController } from '../video/MatchLiveStreamController';

/** A list of plans on a match. */
interface PlanTab {
  label: string;
  list: PagedList<Rows>;
  handle: RefreshHandle;
  /** The number of its ads; null for none. */
  ads: number | null;
}

const lists = [
  ['关注', 'matchPlanFocus'],
  ['热门', 'matchPlan'],
  ['免费', 'matchPlanFree'],
  ['回报', 'matchPlanBack'],
  ['连红', 'matchPlanRed'],
] as const;

/** The plans on a match, in several lists. While an expert talks about it, one of them is about their plans. */
export class MatchPlansController extends Controller {
  /** None until it is known whether an expert talks. */
  @observableRef accessor tabs: readonly PlanTab[] = [];
  @observable accessor index = 1;
  /** The plans of the expert who talks. */
  @observableRef accessor livePlans: readonly Rows[] = [];
  readonly hotExperts = new Loaded(how => ExpertApi.getMatchExpertHot(this.league.id, this.match.sport.id, how));
  readonly expertsAbove = new Above(this.hotExperts, 2000);

  constructor(
    private readonly match: MatchDetailController,
    private readonly live: MatchLiveStreamController,
  ) {
    super();
  }

  override onInit() {
    const { signal, live } = this;
    const start = () => {
      this.#start();
      // Whoever talks now may have other plans.
      reaction(
        () => live.room,
        () => void this.current?.list.reload(),
        { signal },
      );
    };
    const isKnown = () => live.room !== null || !live.isStarting;
    if (isKnown()) start();
    else void when(isKnown, { timeout: 3000, signal }).then(start, () => signal.aborted || start());
  }

  get current() {
    return this.tabs[this.index];
  }

  get league() {
    const { sport, head } = this.match;
    return sport.leagueOf(head.value);
  }

  @action show(index: number) {
    this.index = index;
    // What has been seen before may have changed. Whoever has read on finds the list as it was.
    if (this.current?.list.pages.length === 1) void this.current.list.renew();
    if (this.hotExperts.phase === 'ready') void this.hotExperts.renew();
  }

  @action #start() {
    const { id, sport } = this.match;
    const tabs: PlanTab[] = lists.map(([label, name], ads) => {
      const ask = (page: number, how: How) => PlanApi.getMatchViews(id, name, sport.id, page, how);
      const askWithExperts = (page: number, how: How) => this.expertsAbove.join(() => ask(page, how));
      const list = new PagedList(name === 'matchPlan' ? askWithExperts : ask, {
        personal: name === 'matchPlanFocus' || 'partly',
      });
      return { label, list, ads, handle: new RefreshHandle(list.reload) };
    });
    if (this.live.room?.expertId) tabs.splice(1, 0, this.#liveTab());
    this.tabs = tabs;
  }

  #liveTab() {
    const { id, sport } = this.match;
    const list = new PagedList<Rows>(
      async (page, how) => {
        const { room } = this.live;
        const plans = await PlanApi.getLivePlan(id, room?.expertId ?? null, sport.id, page, how);
        if (plans instanceof Failure) return plans;
        if (page === 1 && room === this.live.room) runInAction(() => (this.livePlans = plans?.recommend ?? []));
        return plans?.other ?? emptyPage;
      },
      { personal: 'partly' },
    );
    return { label: '相关', list, ads: null, handle: new RefreshHandle(list.reload) };
  }
}
