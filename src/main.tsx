import { createRoot } from 'react-dom/client';
import { User } from './controller/service/User';
import { followBackKey } from './core/followBackKey';
import { pages } from './core/pages';
import { LocalStore } from './entity/LocalStore';
import { guardErrors } from './platform/analytics';
import './resources/fonts.css';
import './resources/theme.css';
import { demands } from './server/http/ResponseInterceptor';
import { session } from './utils/jump';
import { handleUncaughtError, startApp } from './view/launch/startApp';
import { RootApp } from './view/RootApp';
import { routes } from './view/routes';

guardErrors(handleUncaughtError);
demands.logOut = () => User.doLogRefresh(false);
demands.logIn = () => void User.doLogin();
demands.verifyName = async () => (await import('./controller/my/askRealName')).askRealName();
session.token = () => LocalStore.loginAuth?.token ?? '';
pages.routes = routes;

await startApp();
createRoot(document.getElementById('app')!).render(<RootApp />);
void pages.push('/');
followBackKey(pages);
