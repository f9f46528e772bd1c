import { optional } from '../../core/args';
import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { SubsExpertEntity } from './SubsExpertEntity';

/** The subscriptions to what experts write. */
export const SubsApi = {
  /** What an expert offers; null when that is nothing. */
  getSubsDetail: (expertId: string, how?: How) =>
    ask('/plan/app-idea/ideaInfo', optional(SubsExpertEntity), { id: expertId }, how),
};
