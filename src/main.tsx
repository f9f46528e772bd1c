import { createRoot } from 'react-dom/client';
import { followBackKey } from './core/followBackKey';
import { pages } from './core/pages';
import { LocalStore } from './entity/LocalStore';
import { guardErrors } from './platform/analytics';
import './resources/fonts.css';
import './resources/theme.css';
import { demands } from './server/http/ResponseInterceptor';
import { session } from './utils/jump';
import { ToastUtils } from './utils/ToastUtils';
import { handleUncaughtError, startApp } from './view/launch/startApp';
import { RootApp } from './view/RootApp';
import { routes } from './view/routes';

guardErrors(handleUncaughtError);
demands.verifyName = async () => (await import('./controller/my/askRealName')).askRealName();
session.token = () => LocalStore.loginAuth?.token ?? '';
pages.routes = routes;
pages.onFailure = () => ToastUtils.show('页面打开失败，请稍后再试');
pages.onMissing = () => ToastUtils.show('当前版本暂不支持该功能');

await startApp();
// The first drawing has the launch page in it, and takes the place of the same picture.
void pages.push('/');
createRoot(document.getElementById('app')!, { onCaughtError: reportError }).render(<RootApp />);
followBackKey(pages);
