import { action, computed, observableRef } from 'mobx';
import { Controller } from '../../../core/Container';
import { log } from '../../../core/log';
import { LocalStore } from '../../../entity/LocalStore';
import { RefreshHandle } from '../../../widgets/list/RefreshHandle';
import { groupByDay } from './groupByDay';
import type { MatchListController } from './MatchListController';

export interface MatchRow {
  id: number | null;
  matchTime: string | null;
  hasEnd: boolean;
}

/** A list of matches of either sport. */
export abstract class MatchListBase<Row extends MatchRow> extends Controller implements MatchListController {
  /** The rows of the last load in the server's order; null until one has succeeded. */
  @observableRef accessor allList: readonly Row[] | null = null;

  readonly refresh = new RefreshHandle(() => this.getMatch());

  /** Whether the ended matches that lead the list come last. */
  protected readonly endedLast: boolean = false;

  #asked = 0;
  #answered = 0;

  /** Calls the server; null when it refuses. Rows that have not changed stay the known ones. */
  protected abstract fetch(known: readonly Row[]): Promise<Row[] | null>;

  get isFirstLoad() {
    return this.allList === null;
  }

  @computed get sections() {
    return groupByDay(this.allList ?? [], this.endedLast);
  }

  override onReady() {
    void this.getMatch();
  }

  /** A reply that fails, comes late or was asked for another user changes nothing. */
  async getMatch() {
    const number = ++this.#asked;
    const user = LocalStore.loginAuth?.userId;
    try {
      const rows = await this.fetch(this.allList ?? []);
      if (!rows || number < this.#answered || user !== LocalStore.loginAuth?.userId) return;
      this.#answered = number;
      this.take(rows);
    } catch (error) {
      log('match list', error);
    }
  }

  doRefresh() {
    return this.refresh.refresh();
  }

  @action protected take(rows: readonly Row[]) {
    const { allList } = this;
    if (rows.length !== allList?.length || rows.some((row, i) => row !== allList[i])) this.allList = rows;
  }
}
