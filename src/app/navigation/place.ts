import { action, observableRef } from 'mobx';
import { pages } from '../../core/pages';
import type { NavigationController } from './NavigationController';

/** Where the user is. The shell counts as the tab that it shows. */
class Place {
  @observableRef private accessor shell: NavigationController | null = null;

  @action enter(shell: NavigationController) {
    this.shell = shell;
  }

  /** The route of what is on show; some tabs have several. */
  get route() {
    return (pages.current === '/navigation' && this.shell?.currentRoute) || pages.current;
  }

  /** The same with the home route of the tab. */
  get homeRoute() {
    return (pages.current === '/navigation' && this.shell?.currentTabRoute) || pages.current;
  }
}

export const place = new Place();
