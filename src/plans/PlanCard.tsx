import { Card } from '../kit/Card';
import { PlanCell, type PlanCellProps } from './PlanCell';

/** A plan on a card of its own, as most lists show it. */
export const PlanCard = (props: PlanCellProps) => (
  <Card className="mx-8 mb-8 px-12">
    <PlanCell {...props} />
  </Card>
);
