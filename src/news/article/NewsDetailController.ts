import { Controller } from '../../core/Container';
import { Failure, nothingIfRefused } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { FloatDropTarget } from '../float/FloatDropTarget';
import { NewsFloatWindow } from '../float/NewsFloatWindow';
import { NewsReadStore } from '../NewsReadStore';
import { ArticleApi } from './ArticleApi';

/** An article, post or video on its own page. */
export class NewsDetailController extends Controller {
  /** Null when there is no such thing any more. */
  readonly news = new Loaded(async how => {
    const news = await nothingIfRefused(ArticleApi.getNews2(this.id, this.classId, how));
    if (news && !(news instanceof Failure)) news.classId = this.classId;
    return news;
  });

  /** The best plans for the match that it is about. */
  readonly plans = new Loaded(async how => (this.#topMatchId ? ArticleApi.getNewsPlan(this.#topMatchId, how) : []), {
    personal: true,
    follows: () => this.#topMatchId,
  });

  constructor(
    readonly id: number,
    /** The news class through which it was opened. */
    readonly classId: number | null,
  ) {
    super();
  }

  get #topMatchId() {
    return this.news.value?.topMatchId;
  }

  override onInit() {
    // The page is drawn while the server is asked.
    void this.news.look();
  }

  override onReady() {
    NewsReadStore.readNews(String(this.id));
  }

  /** Keeps what a finger has dropped in the corner. */
  override onClose() {
    if (FloatDropTarget.needCollect) void NewsFloatWindow.addNews(this.news.value);
  }
}
