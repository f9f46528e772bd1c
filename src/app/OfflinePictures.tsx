import { AssetImage } from '../kit/AssetImage';
import { iconsOf, shownTabs } from './navigation/NavTab';

/**
 * Keeps at hand what shows when the user goes on without a connection: the way out of a page or sheet, the picture beside its
 * failure, and the icons of the tabs and lists that have not been on screen yet.
 */
export const OfflinePictures = () => (
  <div aria-hidden className="invisible absolute size-0 overflow-hidden">
    <AssetImage name="arrow_back.png" width={24} tint="black" />
    <AssetImage name="match_focus.png" width={16} tint="black" />
    <AssetImage name="match_unfocus.png" width={16} tint="black" />
    <AssetImage name="bottomsheet_close.png" width={24} />
    <AssetImage name="match_no_data.png" width={160} />
    <AssetImage name="calendar.png" width={22} />
    {iconsOf(shownTabs()).map(name => (
      <AssetImage key={name} name={name} width={26} />
    ))}
  </div>
);
