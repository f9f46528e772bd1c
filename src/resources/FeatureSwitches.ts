import { action, observable } from 'mobx';
import { loadResources } from './loadResources';
import type { ResourceEntity } from './ResourceEntity';

const names = {
  expert: 'expert',
  expert_record: 'expertRecord',
  ai: 'ai',
  ai_record: 'aiRecord',
  plan_form: 'planForm',
  viewpoint_odds: 'viewpointOdds',
  match_list_odds: 'matchListOdds',
  match_detail_odds: 'matchDetailOdds',
  secret_odds: 'secretOdds',
} as const;

/** What the server switches on across the app. Everything is off until it has answered. */
export class FeatureSwitches {
  @observable static accessor expert = false;
  @observable static accessor expertRecord = false;
  @observable static accessor ai = false;
  @observable static accessor aiRecord = false;
  @observable static accessor planForm = false;
  @observable static accessor viewpointOdds = false;
  @observable static accessor matchListOdds = false;
  @observable static accessor matchDetailOdds = false;
  @observable static accessor secretOdds = false;

  static readonly init = loadResources('mode_config', entries => FeatureSwitches.take(entries));

  /** Later entries win; an entry "odds" that is off takes the odds displays with it. */
  @action static take(entries: readonly ResourceEntity[]) {
    for (const { button, content } of entries) {
      if (button && Object.hasOwn(names, button)) {
        FeatureSwitches[names[button as keyof typeof names]] = content === '1';
      } else if (button === 'odds' && content === '0') {
        FeatureSwitches.#hideOdds();
      }
    }
    if (entries.find(entry => entry.button === 'odds')?.content === '0') {
      FeatureSwitches.#hideOdds();
      FeatureSwitches.viewpointOdds = false;
    }
  }

  static #hideOdds() {
    FeatureSwitches.matchDetailOdds = false;
    FeatureSwitches.matchListOdds = false;
    FeatureSwitches.secretOdds = false;
  }
}
