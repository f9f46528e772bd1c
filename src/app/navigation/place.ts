import { action, observableRef } from 'mobx';
import { pages } from '../../core/pages';

/** The routes of what its tab shows, and of the tab itself. */
interface Shell {
  readonly currentRoute: string;
  readonly currentTabRoute: string;
}

/** Where the user is. The shell counts as the tab that it shows. */
class Place {
  @observableRef private accessor shell: Shell | null = null;

  @action enter(shell: Shell) {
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
