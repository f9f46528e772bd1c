import { FloatDropZone } from '../news/float/FloatDropZone';
import { NewsFloatView } from '../news/float/NewsFloatView';
import { FloatAdView } from './float/FloatAdView';
import MatchTipOverlay from './tips/MatchTipOverlay';

/** What floats over every page and lets touches through beside it. */
export default function OverlayHost() {
  return (
    <>
      <FloatAdView />
      <MatchTipOverlay />
      <FloatDropZone />
      <NewsFloatView />
    </>
  );
}
