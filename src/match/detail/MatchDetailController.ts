import { action, computed, computedStruct, observable, reaction, when } from 'mobx';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { useFound } from '../../core/PageStackView';
import { hasValue } from '../../core/text';
import { openedTabs, rememberTab } from '../openedTabs';
import type { DetailSport } from './DetailSport';

type Params = Readonly<Record<string, string>>;

/** A match on its page: how it stands, and which of its tabs is on show. */
export class MatchDetailController<Head = unknown> extends Controller {
  readonly head: Loaded<Head>;
  /** The title of the tab that the user, or whoever opened the page, has chosen. */
  @observable private accessor tabName: string;

  constructor(
    readonly sport: DetailSport<Head>,
    readonly id: number,
    readonly params: Params,
  ) {
    super();
    this.head = new Loaded(how => sport.getHead(id, how));
    this.tabName = params.tabName ?? '';
  }

  override onInit() {
    const { signal } = this;
    // The server answers while the page is drawn.
    void this.head.look();
    const keep = () => this.sport.keepsFirstTab && this.show(this.index);
    when(() => this.tabs.length > 0, keep, { signal });
    const remember = (title?: string) => title && hasDot(title) && rememberTab(title, String(this.id));
    reaction(() => this.tab, remember, { signal });
  }

  /** The titles of the tabs that the match has. */
  @computedStruct get tabs(): readonly string[] {
    const head = this.head.value;
    return head ? this.sport.tabs.filter(tab => tab.has(head)).map(({ title }) => title) : [];
  }

  @computed get index() {
    const head = this.head.value;
    return Math.max(0, this.tabs.indexOf(this.tabName || (head ? this.sport.firstTab(head) : '')));
  }

  /** The title of the tab on show. */
  get tab() {
    return this.tabs[this.index];
  }

  @computedStruct get teams() {
    return this.sport.teamsOf(this.head.value);
  }

  /** What its live video has to know. */
  get video() {
    const { sport, id, params } = this;
    const { expertId } = params;
    const startsItself = () => {
      const head = this.head.value;
      return head && (sport.hasVideo(head) || hasValue(expertId));
    };
    return { matchId: id, sportsId: sport.id, expertId, tellsOfOther: sport.tellsOfOtherVideo, startsItself };
  }

  /** Whether the tab has something that the user has not seen yet. */
  hasNews(title: string) {
    return hasDot(title) && !openedTabs[title]?.includes(String(this.id));
  }

  @action show(index: number) {
    this.tabName = this.tabs[index]!;
  }

  /** What a pull on 赛况 does: the score above comes anew as well, but nobody waits for it. */
  refresh(reload: () => Promise<boolean>) {
    void this.head.renew();
    return reload();
  }
}

const hasDot = (title: string): title is keyof typeof openedTabs => Object.hasOwn(openedTabs, title);

/** The match whose page the component is part of. */
export const useMatch = <Head = unknown>() => useFound(MatchDetailController<Head>);
