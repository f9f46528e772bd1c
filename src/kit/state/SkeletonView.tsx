import { plans } from './LoadingExpertList';
import { ShimmerBox } from './ShimmerBox';
import { repeat, Skeleton } from './Skeleton';

const entry = (
  <div className="flex flex-col items-center gap-4">
    <ShimmerBox className="size-46 rounded-full" />
    <ShimmerBox className="h-16 w-48" />
    <ShimmerBox className="h-16 w-48" />
  </div>
);

const tab = <ShimmerBox className="h-20 w-70" />;

/** The placeholder of a page of experts: a banner, entries, tabs and plans. */
export const SkeletonView = () => (
  <Skeleton>
    <div className="p-16">
      <ShimmerBox className="aspect-20/9 rounded-10" />
      <div className="mt-30 flex justify-between">{repeat(4, entry)}</div>
      <div className="mt-20 flex justify-between">{repeat(4, entry)}</div>
    </div>
    <div className="flex gap-25 px-16 pt-4 pb-10">
      {tab}
      {tab}
    </div>
    {plans}
  </Skeleton>
);
