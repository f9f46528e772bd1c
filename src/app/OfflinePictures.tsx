import { AssetImage } from '../kit/AssetImage';

/** Keeps at hand what a page or sheet shows that opens without a connection: the way out, and the picture beside its failure. */
export const OfflinePictures = () => (
  <div aria-hidden className="invisible absolute size-0 overflow-hidden">
    <AssetImage name="arrow_back.png" width={24} tint="black" />
    <AssetImage name="bottomsheet_close.png" width={24} />
    <AssetImage name="match_no_data.png" width={160} />
  </div>
);
