import { when } from 'mobx';
import { User } from '../account/User';
import { container } from '../core/Container';
import { newVersion } from '../core/newVersion';
import { pages } from '../core/pages';
import { shell } from '../kit/shell';
import { syncNewsRead } from '../news/syncNewsRead';
import { keepSwipes } from '../platform/keepSwipes';
import { demands } from '../server/ResponseInterceptor';
import { followDay } from './followDay';
import { followDevice } from './followDevice';
import { initService } from './initService';

/** Starts what everything needs but the first screen, which comes sooner without it. */
export function startServices() {
  initService();
  followDay();
  followDevice();
  keepSwipes();
  const tabs = () => container.tryFind('NavigationController');
  shell.showTab = (route, args) => tabs()?.doJump(route, args) ?? false;
  shell.onMatchScroll = () => tabs()?.onMatchPageScroll();
  newVersion.look = async () => (await import('./update/AppUpdateUtils')).AppUpdateUtils.checkUpdate({ isAsked: true });
  User.syncNewsRead = syncNewsRead;
  demands.logOut = () => User.doLogRefresh(false);
  demands.logIn = async () => {
    // The launch page makes way for the shell by itself, and would take a login page along.
    await when(() => pages.current !== '/');
    await User.doLogin();
  };
}
