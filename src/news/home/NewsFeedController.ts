import { Above } from '../../core/Above';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { PagedList } from '../../core/PagedList';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { resourceList } from '../../resources/resourceList';
import { NewsApi } from '../NewsApi';
import { channelConfig, getNews, knowsChannel } from '../newsFeed';

/** What stands above and between the news where the channel wants it. */
type Block = 'hotMatch' | 'hotExpert';

/** Nobody knows yet whether the channel wants a block. Once the news come, it is asked for again beside them. */
const unknown = new Failure();

/** A channel or collection: its news, and what the server puts above and between them. */
export class NewsFeedController {
  readonly news = new PagedList((page, how) => this.#getPage(page, how), { personal: 'partly' });
  readonly list = new RefreshHandle(this.news.reload);
  readonly hotMatches = new Loaded(how => this.#getIf('hotMatch', () => NewsApi.getNewsMatchs(how)));
  readonly hotAuthors = new Loaded(how => this.#getIf('hotExpert', () => NewsApi.getNewsExpertHot(how)));
  readonly notices = new Above(resourceList('app_announce'), 500, this.hotMatches, this.hotAuthors);

  constructor(readonly channelKey: string) {}

  /** The place among the news before which the authors stand: after the last one that is pinned. */
  get hotAuthorIndex() {
    return this.news.rows.findLastIndex(news => news.top === 1) + 1;
  }

  /** Whether a block has something to show, or its room is held for what is still to come. */
  has(block: Block) {
    const { phase, value, failure } = block === 'hotMatch' ? this.hotMatches : this.hotAuthors;
    return phase === 'loading' || failure === unknown ? this.#isOn(block) : !!value?.length;
  }

  doRefresh = () => this.list.refresh();

  #isOn(block: Block) {
    return channelConfig(this.channelKey)?.[block] === true;
  }

  async #getIf<T>(block: Block, ask: () => Promise<readonly T[] | Failure>) {
    if (!(await knowsChannel(this.channelKey))) return unknown;
    return this.#isOn(block) ? ask() : [];
  }

  #getPage(page: number, how: How) {
    const ask = () => getNews(this.channelKey, page, how);
    return page === 1 ? this.notices.join(ask) : ask();
  }
}
