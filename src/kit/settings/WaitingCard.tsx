import { ShimmerBox } from '../state/ShimmerBox';
import { repeat } from '../state/Skeleton';
import { SettingsCard } from './SettingsCard';

const row = (
  <div className="flex h-50 items-center px-12">
    <ShimmerBox className="h-16 w-100" />
  </div>
);

/** Holds the place of a card whose rows are still to come. */
export const WaitingCard = ({ rows }: { rows: number }) => (
  <div role="status" aria-label="加载中" className="shimmer">
    <SettingsCard>{repeat(rows, row)}</SettingsCard>
  </div>
);
