import { Card } from '../../kit/Card';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { repeat, Skeleton } from '../../kit/state/Skeleton';

const report = (
  <Card className="mx-8 mt-8 p-12">
    <ShimmerBox className="h-16 w-80" />
    <ShimmerBox className="mt-12 h-20 w-200" />
    <ShimmerBox className="mt-12 h-76 rounded-8" />
    <ShimmerBox className="mt-12 h-16 w-60" />
  </Card>
);

/** The placeholder of a list of reports. */
export const LoadingReports = () => <Skeleton>{repeat(6, report)}</Skeleton>;
