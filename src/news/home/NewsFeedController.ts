import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { PagedList } from '../../core/PagedList';
import { atMost } from '../../core/wait';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { resourceList } from '../../resources/resourceList';
import { NewsApi } from '../NewsApi';
import { channelConfig, getNews } from '../newsFeed';

/** How long the first news wait for what stands above them, once they are there. */
const patience = 500;

/** A channel or collection: its news, and what the server puts above and between them. */
export class NewsFeedController {
  readonly news = new PagedList((page, how) => this.#getPage(page, how));
  readonly list = new RefreshHandle(this.news.reload);
  readonly hotMatches = new Loaded(async how => ((await this.#isOn('hotMatch')) ? NewsApi.getNewsMatchs(how) : []));
  readonly hotAuthors = new Loaded(async how => ((await this.#isOn('hotExpert')) ? NewsApi.getNewsExpertHot(how) : []));

  constructor(readonly channelKey: string) {}

  /** The place among the news before which the authors stand: after the last one that is pinned. */
  get hotAuthorIndex() {
    return this.news.rows.findLastIndex(news => news.top === 1) + 1;
  }

  doRefresh = () => this.list.refresh();

  async #isOn(block: 'hotMatch' | 'hotExpert') {
    await resourceList(this.channelKey).look();
    return channelConfig(this.channelKey)?.[block] === true;
  }

  /** What comes later than the first news would move them under the finger. */
  async #getPage(page: number, how: How) {
    const others = page === 1 ? [this.hotMatches, this.hotAuthors, resourceList('app_announce')] : [];
    const above = Promise.all(others.map(load => load.look()));
    const news = await getNews(this.channelKey, page, how);
    await atMost(patience, above);
    return news;
  }
}
