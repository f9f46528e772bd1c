import { observer } from 'mobx-react-lite';
import { FloatDropZone } from '../news/float/FloatDropZone';
import { NewsFloatView } from '../news/float/NewsFloatView';
import { display } from '../platform/display';
import { FloatAdView } from './float/FloatAdView';
import { OfflinePictures } from './OfflinePictures';
import MatchTipOverlay from './tips/MatchTipOverlay';

/** What floats over every page and lets touches through beside it. */
export default observer(() => (
  <>
    <OfflinePictures />
    <MatchTipOverlay />
    {!display.isFilled && (
      <>
        <FloatAdView />
        <FloatDropZone />
        <NewsFloatView />
      </>
    )}
  </>
));
