import { ShimmerBox } from '../kit/state/ShimmerBox';
import { repeat, Skeleton } from '../kit/state/Skeleton';

const chip = <ShimmerBox className="h-34 w-103 shrink-0 rounded-full" />;

/** Holds the place of the entries and categories. */
export const LoadingHelpHead = () => (
  <>
    <div className="card mx-8 h-95" />
    <div className="shimmer flex h-54 items-center gap-12 rounded-t-10 bg-ground px-8">{repeat(4, chip)}</div>
  </>
);

const question = (
  <div className="mx-8 flex h-52 items-center border-line border-b-[0.5px] bg-white px-12">
    <ShimmerBox className="h-16 w-180" />
  </div>
);

/** The placeholder of the questions. */
export const LoadingHelp = () => <Skeleton>{repeat(10, question)}</Skeleton>;
