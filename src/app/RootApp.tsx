import { afterFirstContent } from '../core/firstContent';
import { PageStackView } from '../core/PageStackView';
import { pages } from '../core/pages';
import { LoadedView } from '../kit/LoadedView';
import { LoadingOverlay } from '../kit/LoadingOverlay';
import { OfflineNotice } from './OfflineNotice';

const loadOverlays = () => afterFirstContent(() => import('./OverlayHost'));

/** The app: its pages, and above them what floats over every page. */
export const RootApp = () => (
  <>
    <OfflineNotice>
      <PageStackView stack={pages} />
    </OfflineNotice>
    <LoadingOverlay />
    <LoadedView load={loadOverlays} />
  </>
);
