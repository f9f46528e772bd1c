import { createAppRoot } from './core/createAppRoot';
import { afterFirstContent } from './core/firstContent';
import { followBackKey } from './core/followBackKey';
import { loads } from './core/Load';
import { pages } from './core/pages';
import { wait } from './core/wait';
import { analytics, guardErrors } from './platform/analytics';
import { followHeader } from './platform/followHeader';
import { lifecycle } from './platform/lifecycle';
import { fetchAhead } from './platform/loadScript';
import { phone } from './platform/phone';
import { startAnewFor } from './platform/startAnewFor';
import { LocalStore } from './server/LocalStore';
import './kit/fonts.css';
import './kit/theme.css';
import * as launch from './app/launch/LaunchPage';
import { handleUncaughtError, startApp } from './app/launch/startApp';
import { hideLostPictures } from './app/lostPictures';
import { RootApp } from './app/RootApp';
import { ToastUtils } from './core/ToastUtils';
import { session } from './kit/jump';
import { demands } from './server/ResponseInterceptor';

async function fetchRoutes() {
  pages.routes = (await import('./app/routes')).routes;
}

guardErrors(handleUncaughtError);
hideLostPictures();
demands.verifyName = () =>
  void import('./account/login/askRealName').then(({ askRealName }) => askRealName(), pages.onFailure);
session.token = () => LocalStore.loginAuth?.token ?? '';
pages.fetchRoutes = fetchRoutes;
void afterFirstContent(() => fetchAhead(fetchRoutes));
pages.tracker = { start: analytics.pageStart, end: analytics.pageEnd };
loads.user = () => LocalStore.loginAuth?.userId;
pages.onFailure = error => {
  ToastUtils.show('页面打开失败，请稍后再试');
  void startAnewFor(error);
};
pages.onMissing = () => ToastUtils.show('当前版本暂不支持该功能');

// A page of others could lay itself over the app in a frame, and so lead the taps of its user.
if (parent !== window) {
  document.body.replaceChildren();
  await new Promise(() => {});
}

// Safari starts scripts before the styles have come. When these have got lost, the page starts anew: see index.html. Until then
// the app would stand there bare.
while (!getComputedStyle(document.documentElement).getPropertyValue('--color-brand')) await wait(50);

await startApp();
// The first drawing has the launch page in it, and takes the place of the same picture.
void pages.show('/', { load: async () => launch, motion: 'duration-0', tracked: false, alerts: false });
createAppRoot(document.getElementById('app')!, { onCaughtError: reportError }).render(<RootApp />);
followBackKey(pages, phone ? lifecycle.exit : undefined);
followHeader();
