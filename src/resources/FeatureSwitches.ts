import { computed } from 'mobx';
import type { ResourceEntity } from './ResourceEntity';
import { resourceList, resourcesIn } from './resourceList';

const oddsDisplays = ['match_detail_odds', 'match_list_odds', 'secret_odds'];

/** The names that are on. Later entries win; an entry "odds" that is off takes the odds displays with it. */
export function readSwitches(entries: readonly ResourceEntity[]): ReadonlySet<string> {
  const on = new Set<string>();
  const hide = (names: readonly string[]) => {
    for (const name of names) on.delete(name);
  };
  for (const { button, content } of entries) {
    if (button === 'odds') hide(content === '0' ? oddsDisplays : []);
    else if (button && content === '1') on.add(button);
    else if (button) on.delete(button);
  }
  if (entries.find(entry => entry.button === 'odds')?.content === '0') hide([...oddsDisplays, 'viewpoint_odds']);
  return on;
}

const list = resourceList('mode_config');
const switches = computed(() => readSwitches(resourcesIn('mode_config')));

/** What the server switches on across the app. Everything is off until it has answered. */
export class FeatureSwitches {
  static readonly init = list.look;

  static get expert() {
    return switches.get().has('expert');
  }

  static get expertRecord() {
    return switches.get().has('expert_record');
  }

  static get ai() {
    return switches.get().has('ai');
  }

  static get aiRecord() {
    return switches.get().has('ai_record');
  }

  static get planForm() {
    return switches.get().has('plan_form');
  }

  static get viewpointOdds() {
    return switches.get().has('viewpoint_odds');
  }

  static get matchListOdds() {
    return switches.get().has('match_list_odds');
  }

  static get matchDetailOdds() {
    return switches.get().has('match_detail_odds');
  }

  static get secretOdds() {
    return switches.get().has('secret_odds');
  }
}
