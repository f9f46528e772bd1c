import type { PlanInfoEntity } from '../PlanInfoEntity';
import type { PlanMatchPlaysEntity } from '../PlanMatchPlaysEntity';

/** An expert's plan, or a stage of a plan form. */
export type MatchPlayType = 'viewpoint' | 'planForm';

/** The picks of a plan or stage, as its matches show them. */
export interface PlanItemModel {
  itemShow: readonly PlanMatchPlaysEntity[] | null;
  /** Whether the user may see what was picked. */
  readable: boolean;
  /** The result of the whole, by the number of its kind. */
  status: number | null;
  type: MatchPlayType;
}

export const fromViewpoint = ({ itemShow, readable, planStatus }: PlanInfoEntity): PlanItemModel => ({
  itemShow,
  readable,
  status: planStatus,
  type: 'viewpoint',
});
