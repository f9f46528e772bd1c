import { action, computed, computedStruct, observable } from 'mobx';
import type { Person } from '../../account/PersonFocus';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { useFound } from '../../core/PageStackView';
import { toInt } from '../../core/text';
import { ExpertLeagueItemEntity } from './ExpertLeagueEntity';
import { tabsOf } from './homeTabs';
import { UserHomeApi } from './UserHomeApi';

type Params = Readonly<Record<string, string>>;

/** The home page of a user or expert: who it is, and which of their tabs is on show. */
export class UserHomeController extends Controller {
  /** 1 when the id is that of a user, 2 for an expert. */
  readonly type: number;
  readonly home = new Loaded(how => UserHomeApi.getUserDetail(this.id, this.type, how), { personal: 'partly' });
  /** The key of the tab that the user, or whoever opened the page, has chosen. */
  @observable private accessor tabKey: string;

  constructor(
    readonly id: string,
    { type, index }: Params,
  ) {
    super();
    this.type = toInt(type) ?? 1;
    this.tabKey = index ?? '';
  }

  override onInit() {
    // The server answers while the page is drawn.
    void this.home.look();
  }

  get data() {
    return this.home.value;
  }

  /** Whom to follow: by both ids as soon as they are known. */
  get person(): Person {
    return this.data ?? (this.type === 2 ? { expertId: this.id } : { userId: this.id });
  }

  @computed get leagues() {
    return this.data?.leagueTop?.map(league => ExpertLeagueItemEntity.from(this.data, league)) ?? [];
  }

  @computedStruct get tabs() {
    return tabsOf(this.data);
  }

  /** A tab that the person doesn't have any more makes room for the first one. */
  @computed get tabIndex() {
    return Math.max(
      0,
      this.tabs.findIndex(({ key }) => key === this.tabKey),
    );
  }

  @action showTab(index: number) {
    this.tabKey = this.tabs[index]!.key;
  }
}

/** The home page that the component is part of. */
export const useHome = () => useFound(UserHomeController);
