import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { atMost } from '../../core/wait';
import { fetchPurifier } from '../../kit/HtmlView';
import { FloatDropTarget } from '../float/FloatDropTarget';
import { NewsFloatWindow } from '../float/NewsFloatWindow';
import { NewsReadStore } from '../NewsReadStore';
import { ArticleApi } from './ArticleApi';

/** What shows a text comes along with the page. */
const purifier = fetchPurifier();

/** How long the news, once they are there, wait for it. */
const patience = 500;

/** An article, post or video on its own page. */
export class NewsDetailController extends Controller {
  readonly news = new Loaded(async how => {
    const news = await ArticleApi.getNews2(this.id, this.classId, how);
    // A text that came after the rest of the page would push it down.
    await atMost(patience, purifier);
    if (!(news instanceof Failure)) news.classId = this.classId;
    return news;
  });

  /** The best plans for the match that it is about. */
  readonly plans = new Loaded(async how => (this.#topMatchId ? ArticleApi.getNewsPlan(this.#topMatchId, how) : []), {
    personal: true,
    belongsTo: () => this.#topMatchId,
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
