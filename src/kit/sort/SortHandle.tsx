import { AssetImage } from '../AssetImage';

/** Moves its row in `SortableItems` as soon as a finger touches it. */
export const SortHandle = () => (
  <span data-sort-handle className="touch-40 shrink-0 touch-none">
    <AssetImage name="drag_bar.png" width={20} />
  </span>
);
