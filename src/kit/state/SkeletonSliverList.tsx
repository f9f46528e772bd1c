import { Card } from '../Card';
import { ShimmerBox } from './ShimmerBox';
import { repeat, Skeleton } from './Skeleton';

const shirt = <ShimmerBox className="h-29 w-20 rounded-4" />;
const team = <ShimmerBox className="h-21 w-63" />;
const number = <ShimmerBox className="size-21 shrink-0" />;
const logo = <ShimmerBox className="size-21 shrink-0 rounded-full" />;

const match = (
  <Card className="mx-8 mb-8 px-16 py-12">
    <div className="flex justify-between">
      <ShimmerBox className="h-16 w-80" />
      <ShimmerBox className="size-16" />
      <ShimmerBox className="h-16 w-80" />
    </div>
    <div className="mt-14 flex items-center justify-between gap-4">
      {number}
      {team}
      {logo}
      {shirt}
      {shirt}
      {logo}
      {team}
      {number}
    </div>
    <ShimmerBox className="mx-auto mt-16 h-16 w-128" />
  </Card>
);

/** The placeholder of a match list. */
export const SkeletonSliverList = () => (
  <Skeleton>
    <div className="pt-8">{repeat(10, match)}</div>
  </Skeleton>
);
