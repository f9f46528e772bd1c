import { action, autorun, observableRef } from 'mobx';
import { log } from '../../core/log';
import { lifecycle } from '../../platform/lifecycle';
import { WsHub } from '../../server/WsHub';
import { MatchTipCard } from './MatchTipCard';
import { MatchTipRules } from './MatchTipRules';
import { WsEventEntity } from './WsEventEntity';

/** Shows live events one after the other. Each is judged when its turn comes. */
export class MatchTipOverlayState {
  @observableRef accessor card: MatchTipCard | null = null;

  readonly #queue: unknown[] = [];
  #awakeFrom = 0;

  /** Shows what the server tells, until the page or sheet on top wants no alert over it. */
  follow(signal: AbortSignal) {
    WsHub.all.listen(message => this.receive(message), signal);
    lifecycle.onChange(state => state === 'resumed' && this.#forget(), signal);
    autorun(() => this.card && MatchTipRules.isSilent() && this.card.dismiss(), { signal });
  }

  /** What was on show or has waited while the app was away is no news any more. Some arrives only as a sleeping app wakes up. */
  #forget() {
    this.#queue.splice(0);
    this.card?.dismiss();
    this.#awakeFrom = performance.now() + 1000;
  }

  receive(message: unknown) {
    if (performance.now() < this.#awakeFrom) return;
    this.#queue.push(message);
    this.next();
  }

  next() {
    while (!this.card && this.#queue.length) {
      const event = read(this.#queue.shift());
      const hasSport = event && (MatchTipRules.isSoccer(event) || MatchTipRules.isBasketball(event));
      if (hasSport && MatchTipRules.doNotify(event)) this.showEvent(event);
    }
  }

  @action showEvent(event: WsEventEntity) {
    this.card = new MatchTipCard(event, () => this.#clear());
  }

  @action #clear() {
    this.card = null;
    this.next();
  }
}

function read(message: unknown) {
  try {
    return WsEventEntity.fromJson(message);
  } catch (error) {
    log('unreadable event', error);
    return null;
  }
}
