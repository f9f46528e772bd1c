import { ShimmerBox } from './ShimmerBox';
import { repeat, Skeleton } from './Skeleton';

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

export const plans = repeat(6, plan);

/** The placeholder of a list of experts' plans. */
export const LoadingExpertList = () => <Skeleton>{plans}</Skeleton>;
