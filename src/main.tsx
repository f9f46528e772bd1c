import { createRoot } from 'react-dom/client';
import { followBackKey } from './core/followBackKey';
import { pages } from './core/pages';
import { LocalStore } from './entity/LocalStore';
import { guardErrors } from './platform/analytics';
import './resources/fonts.css';
import './resources/theme.css';
import { session } from './utils/jump';
import { handleUncaughtError, startApp } from './view/launch/startApp';
import { RootApp } from './view/RootApp';
import { routes } from './view/routes';

guardErrors(handleUncaughtError);
session.token = () => LocalStore.loginAuth?.token ?? '';
pages.routes = routes;

await startApp();
createRoot(document.getElementById('app')!).render(<RootApp />);
void pages.push('/');
followBackKey(pages);
