import { action, observable } from 'mobx';
import { container } from '../../core/Container';
import { pages } from '../../core/pages';
import { basketballSettings, footballSettings, type SportSettings } from '../../matches/settings/SportSettings';
import { openMatch } from '../../sport/openMatch';
import { hint } from './hint';
import { MatchTipRules } from './MatchTipRules';
import type { WsEventEntity } from './WsEventEntity';

/** How long a card takes to leave, in milliseconds. */
const exitTime = 300;

/** The alert of one live event. Its times are its own: they never touch the next card. */
export class MatchTipCard {
  static #count = 0;

  readonly id = ++MatchTipCard.#count;
  readonly sport: SportSettings;
  /** Whether it offers the choice of the alert scope, as it does until the user has chosen once. */
  readonly showsScope = !hint.notifySetted;

  @observable accessor phase: 'open' | 'leaving' | 'swiped' = 'open';

  readonly #hold: ReturnType<typeof setTimeout>;

  constructor(
    readonly event: WsEventEntity,
    private readonly onGone: () => void,
  ) {
    this.sport = MatchTipRules.isSoccer(event) ? footballSettings : basketballSettings;
    const { holdTime } = event;
    this.#hold = setTimeout(() => this.dismiss(), (holdTime && holdTime > 0 ? holdTime : 5) * 1000);
  }

  /** Whether only followed matches alert. */
  get followedOnly() {
    return container.find('MatchSettingsService').get(this.sport.tipScope.type) === 0;
  }

  @action dismiss({ swiped = false } = {}) {
    if (this.phase !== 'open') return;
    clearTimeout(this.#hold);
    this.phase = swiped ? 'swiped' : 'leaving';
    setTimeout(this.onGone, exitTime);
  }

  /** Opens the match, unless one is open already. */
  openMatch() {
    const id = this.event.data?.matchVtlId ?? null;
    if (id === null || pages.current === this.sport.matchRoute) return;
    openMatch(this.sport.id, id);
    this.dismiss();
  }

  chooseScope(scope: 0 | 1) {
    container.find('MatchSettingsService').change(this.sport.tipScope.type, scope);
    hint.notifySetted = true;
  }

  openSettings() {
    void pages.push(this.sport.route);
    hint.notifySetted = true;
  }
}
