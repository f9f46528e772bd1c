import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { repeat, Skeleton } from '../../kit/state/Skeleton';

const item = (
  <div className="mx-8 mt-8 flex h-95 items-center justify-between gap-12 rounded-8 bg-white px-12">
    <div className="grow">
      <ShimmerBox className="h-16" />
      <ShimmerBox className="mt-38 h-12 w-120" />
    </div>
    <ShimmerBox className="h-70 w-94 rounded-4" />
  </div>
);

/** The placeholder of what has been collected. */
export const LoadingCollection = () => <Skeleton>{repeat(8, item)}</Skeleton>;
