import { computed } from 'mobx';
import { User } from '../../account/User';
import type { Choice } from '../../core/Choice';
import { PagedList } from '../../core/PagedList';
import { emptyPage } from '../../core/readRows';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { PlanApi } from '../../plans/PlanApi';
import { plansPerPage, type Rows } from '../../plans/Rows';
import { PlanGroups } from './PlanGroups';
import { filterOf, type PlanMenuChoice } from './PlanMenuChoice';

/** The number under which the plans of followed experts are listed. */
const followed = 0;

interface Options {
  /** Refreshes the list, and what stands above it. */
  refresh: () => Promise<boolean>;
  /** What its plans are limited to. */
  choice?: Choice<PlanMenuChoice>;
}

/** A list of plans in the lobby. */
export class LobbyTab {
  readonly plans: PagedList<Rows>;
  readonly handle: RefreshHandle;
  readonly choice: Choice<PlanMenuChoice> | undefined;
  readonly #groups = new PlanGroups();

  constructor(
    readonly label: string,
    /** The tab's number for the server. */
    readonly searchType: number,
    { refresh, choice }: Options,
  ) {
    this.handle = new RefreshHandle(refresh);
    this.choice = choice;
    this.plans =
      searchType === followed
        ? new PagedList(async (_, how) => (User.isLogin ? PlanApi.getFollowedPlans(how) : emptyPage), {
            personal: true,
          })
        : new PagedList(
            (page, how) => PlanApi.getHotPlan(page, plansPerPage, searchType, choice && filterOf(choice.value), how),
            { personal: 'partly' },
          );
  }

  /** Plans of one expert in a row stand together, unless they have come with different pages. */
  @computed get groups() {
    return this.plans.pages.flatMap(this.#groups.of);
  }

  /** The group after which the tab's ad stands; a short list has none. */
  @computed get groupBeforeAd() {
    return this.groups.length >= 6 ? this.groups[3] : undefined;
  }
}
