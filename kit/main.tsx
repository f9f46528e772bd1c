import { startApp } from '../src/app/launch/startApp';
import { routes } from '../src/app/routes';
import { startServices } from '../src/app/startServices';
import { createAppRoot } from '../src/core/createAppRoot';
import { followBackKey } from '../src/core/followBackKey';
import { PageStackView } from '../src/core/PageStackView';
import { pages } from '../src/core/pages';
import { LoadingOverlay } from '../src/kit/LoadingOverlay';
import '../src/kit/fonts.css';
import './kit.css';

await startApp();
startServices();
pages.routes = { ...routes, '/kit': { load: () => import('./KitPage') } };
createAppRoot(document.getElementById('app')!).render(
  <>
    <PageStackView stack={pages} />
    <LoadingOverlay />
  </>,
);
void pages.open('/kit');
followBackKey(pages);
