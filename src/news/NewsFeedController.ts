import { action, observableRef } from 'mobx';
import { Controller } from '../core/Container';
import { log } from '../core/log';
import type { NewsEntity } from './NewsEntity';
import { ResourceApi } from './ResourceApi';

declare module '../core/Container' {
  interface Registry {
    NewsFeedController: NewsFeedController;
  }
}

/** The news of one channel. */
export class NewsFeedController extends Controller {
  /** Null until the first page has arrived. */
  @observableRef accessor newsList: readonly NewsEntity[] | null = null;

  constructor(private readonly key: string) {
    super();
  }

  override onReady() {
    void this.getResources();
  }

  /** Loads the channel's resources, then its first page. */
  async getResources() {
    try {
      const resources = await ResourceApi.getResources(this.key);
      const classId = resources.find(entry => entry.button === 'config')?.configFromContent?.infoClassId;
      this.#take(classId == null ? [] : await ResourceApi.getNewsList(classId, 1));
    } catch (error) {
      log('news', error);
    }
  }

  @action #take(news: readonly NewsEntity[]) {
    this.newsList = news;
  }
}
