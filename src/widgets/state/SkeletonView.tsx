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

const pair = (
  <div className="flex gap-5">
    <ShimmerBox className="h-10 w-30" />
    <ShimmerBox className="h-10 w-30" />
  </div>
);

const plan = (
  <div className="flex flex-col border-[#f5f5f5] border-b-4 bg-white px-16 py-8">
    <div className="flex gap-7">
      <ShimmerBox className="size-40 rounded-full" />
      <div className="flex grow flex-col justify-between">
        <ShimmerBox className="h-16 w-56" />
        {pair}
      </div>
      <div className="flex flex-col items-end justify-between">
        <ShimmerBox className="h-16 w-56" />
        <ShimmerBox className="h-10 w-30" />
      </div>
    </div>
    <ShimmerBox className="mt-8 h-16" />
    <ShimmerBox className="mt-7 h-16 w-112" />
    <ShimmerBox className="mt-10 h-26 rounded-5" />
    <div className="mt-8 flex justify-between">
      {pair}
      {pair}
    </div>
  </div>
);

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
    {repeat(10, plan)}
  </Skeleton>
);
