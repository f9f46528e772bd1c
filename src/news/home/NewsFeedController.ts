import { Above } from '../../core/Above';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { PagedList } from '../../core/PagedList';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { resourceList } from '../../resources/resourceList';
import { NewsApi } from '../NewsApi';
import { channelConfig, getNews } from '../newsFeed';

/** What stands above and between the news where the channel wants it. */
type Block = 'hotMatch' | 'hotExpert';

/** A channel or collection: its news, and what the server puts above and between them. */
export class NewsFeedController {
  readonly news = new PagedList((page, how) => this.#getPage(page, how), { personal: 'partly' });
  readonly list = new RefreshHandle(this.news.reload);
  readonly hotMatches = new Loaded(async how => ((await this.#wants('hotMatch')) ? NewsApi.getNewsMatchs(how) : []));
  readonly hotAuthors = new Loaded(async how =>
    (await this.#wants('hotExpert')) ? NewsApi.getNewsExpertHot(how) : [],
  );
  readonly notices = new Above(resourceList('app_announce'), 500, this.hotMatches, this.hotAuthors);

  constructor(readonly channelKey: string) {}

  /** The place among the news before which the authors stand: after the last one that is pinned. */
  get hotAuthorIndex() {
    return this.news.rows.findLastIndex(news => news.top === 1) + 1;
  }

  /** Whether a block has something to show, or its room is held for what is still to come. */
  has(block: Block) {
    const { phase, value } = block === 'hotMatch' ? this.hotMatches : this.hotAuthors;
    return phase === 'loading' ? this.#isOn(block) : !!value?.length;
  }

  doRefresh = () => this.list.refresh();

  #isOn(block: Block) {
    return channelConfig(this.channelKey)?.[block] === true;
  }

  async #wants(block: Block) {
    await resourceList(this.channelKey).look();
    return this.#isOn(block);
  }

  #getPage(page: number, how: How) {
    const ask = () => getNews(this.channelKey, page, how);
    return page === 1 ? this.notices.join(ask) : ask();
  }
}
