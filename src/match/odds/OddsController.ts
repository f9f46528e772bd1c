/*
 * Holds one load for each play type of a sport, and the place of the one on show. All loads share
 * one queue, so a question goes out only when the one before it has been answered.
 */
import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { nothingIfRefused } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import type { MatchOddsEntity } from './MatchOddsEntity';
import { OddsApi } from './OddsApi';
import type { OddsSport } from './OddsSport';

/** What all companies ask for a match. */
export class OddsController extends Controller {
  @observable accessor typeIndex = 0;
  /** By the place of the play type. */
  readonly oddsLists: readonly Loaded<readonly MatchOddsEntity[] | null>[];
  #last: Promise<unknown> = Promise.resolve();

  constructor(sport: OddsSport, matchId: number) {
    super();
    this.oddsLists = sport.plays.map(({ code }) => {
      const ask = (how: How) => nothingIfRefused(OddsApi.getMatchOdds(sport, code, matchId, how));
      return new Loaded(how => this.#inTurn(() => ask(how)));
    });
  }

  /** One question after the other. They never throw. */
  #inTurn<T>(ask: () => Promise<T>) {
    // `then(ask)` starts `ask` only after the last answer. If one were rejected, the later ones
    // would never be asked.
    const answer = this.#last.then(ask);
    this.#last = answer;
    return answer;
  }

  @action show(typeIndex: number) {
    this.typeIndex = typeIndex;
  }

  /**
   * All reloads are set off together, yet the queue still sends them singly; true only if each
   * succeeds.
   */
  reload = async () => (await Promise.all(this.oddsLists.map(odds => odds.reload()))).every(Boolean);
}
