import { ShimmerBox } from './ShimmerBox';
import { repeat, Skeleton } from './Skeleton';

const tile = <ShimmerBox className="h-80 w-[calc(50%-50px)] shrink-0 rounded-5" />;

const article = (
  <div className="mx-16 flex justify-between gap-16 border-line border-b py-10">
    <div className="flex grow flex-col">
      <ShimmerBox className="h-16" />
      <ShimmerBox className="mt-5 h-16 w-96" />
      <ShimmerBox className="mt-10 h-16 w-144" />
    </div>
    <ShimmerBox className="h-70 w-110" />
  </div>
);

/** The placeholder of a news list: a banner, matches and articles. */
export const SkeletonList = () => (
  <Skeleton>
    <div className="flex flex-col px-16 py-10">
      <ShimmerBox className="aspect-20/9 rounded-10" />
      <ShimmerBox className="mt-15 h-32 rounded-5" />
      <div className="mt-20 flex gap-20 overflow-hidden">
        <ShimmerBox className="h-80 w-40 shrink-0 rounded-5" />
        {repeat(3, tile)}
      </div>
      <ShimmerBox className="mt-20 h-32" />
    </div>
    {repeat(10, article)}
  </Skeleton>
);
