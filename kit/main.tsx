import { createRoot } from 'react-dom/client';
import { followBackKey } from '../src/core/followBackKey';
import { PageStackView } from '../src/core/PageStackView';
import { pages } from '../src/core/pages';
import { LocalStore } from '../src/entity/LocalStore';
import { routes } from '../src/view/routes';
import { LoadingOverlay } from '../src/widgets/LoadingOverlay';
import './kit.css';

await LocalStore.initSp();
pages.routes = { ...routes, '/kit': { load: () => import('./KitPage') } };
createRoot(document.getElementById('app')!).render(
  <>
    <PageStackView stack={pages} />
    <LoadingOverlay />
  </>,
);
void pages.push('/kit');
followBackKey(pages);
