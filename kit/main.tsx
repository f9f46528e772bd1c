import { createRoot } from 'react-dom/client';
import { startServices } from '../src/controller/service/startServices';
import { followBackKey } from '../src/core/followBackKey';
import { PageStackView } from '../src/core/PageStackView';
import { pages } from '../src/core/pages';
import { startApp } from '../src/view/launch/startApp';
import { routes } from '../src/view/routes';
import { LoadingOverlay } from '../src/widgets/LoadingOverlay';
import './kit.css';

await startApp();
startServices();
pages.routes = { ...routes, '/kit': { load: () => import('./KitPage') } };
createRoot(document.getElementById('app')!).render(
  <>
    <PageStackView stack={pages} />
    <LoadingOverlay />
  </>,
);
void pages.push('/kit');
followBackKey(pages);
