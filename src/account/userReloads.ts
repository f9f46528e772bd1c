import { log } from '../core/log';

/** The controllers whose content depends on the user, in the order in which a login or logout reloads them. */
const order = [
  'HomeNewsController',
  'DataCentreController',
  'ExpertLobbyController',
  'AiModelListController',
  'SubsListController',
  'VipCenterController',
  'SecretListController',
  'MyTabController',
  'PlanFormController',
] as const;

type Name = (typeof order)[number];

const reloads = new Map<Name, Set<() => unknown>>(order.map(name => [name, new Set()]));

export const userReloads = {
  /** Runs the reload after every login and logout, until the signal aborts. */
  add(name: Name, reload: () => unknown, signal: AbortSignal) {
    reloads.get(name)!.add(reload);
    signal.addEventListener('abort', () => reloads.get(name)!.delete(reload));
  },

  /** Starts all reloads. One that fails at once stops none of the others. */
  run(login: boolean) {
    for (const reload of [...reloads.values()].flatMap(set => [...set])) {
      try {
        void reload();
      } catch (error) {
        log(`log${login ? 'in' : 'out'} error`, error);
      }
    }
  },
};
