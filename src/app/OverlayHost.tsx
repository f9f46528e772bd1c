import { FloatAdView } from './float/FloatAdView';
import { FloatDropZone } from './float/FloatDropZone';
import { NewsFloatView } from './float/NewsFloatView';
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
