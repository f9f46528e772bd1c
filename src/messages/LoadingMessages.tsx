import { ShimmerBox } from '../kit/state/ShimmerBox';
import { repeat, Skeleton } from '../kit/state/Skeleton';

const message = (
  <div className="mx-8 mt-8 rounded-8 bg-white p-12">
    <ShimmerBox className="h-16 w-120" />
    <ShimmerBox className="mt-10 h-14" />
    <ShimmerBox className="mt-10 h-12 w-96" />
  </div>
);

/** The placeholder of a list of messages. */
export const LoadingMessages = () => <Skeleton>{repeat(8, message)}</Skeleton>;
