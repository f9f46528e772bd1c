import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import { useResources } from '../useResources';
import { isAdExpected } from './adPlaces';
import { closeAd } from './adSlots';
import { BannerCarousel } from './BannerCarousel';

interface Props {
  /** Names the place among the server's ads. */
  pageKey: string;
  width?: number;
  height?: number;
  className?: string;
  /** The place in the store for the time of its closing. Without it the ad can't be closed. */
  slotIndex?: number;
  eventId?: string;
  onClose?: () => void;
}

/** The server's ads for a place in the app; nothing when there are none. */
export const AdBanner = observer(function AdBanner(props: Props) {
  const { pageKey, width = 359, height = 72, className = '', slotIndex, eventId, onClose } = props;
  const ads = useResources('app_ads', pageKey);
  if (!ads.length)
    return isAdExpected(pageKey) ? <div className={className} style={{ aspectRatio: width / height }} /> : null;
  return (
    <div className={`relative ${className}`}>
      <BannerCarousel carousels={ads} aspectRatio={width / height} {...(eventId && { eventId })} />
      {slotIndex !== undefined && (
        <div className="absolute top-4 right-4">
          <button
            type="button"
            data-closer
            aria-label="关闭广告"
            className="touch-40 block rounded-full bg-white/20"
            onClick={() => {
              closeAd(pageKey, slotIndex);
              onClose?.();
            }}
          >
            <AssetImage name="close_icon_circle.png" width={16} tint="white" />
          </button>
        </div>
      )}
    </div>
  );
});
