import type { How } from '../../core/Load';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { userId } from '../../server/LocalStore';
import { ExpertApplyEntity } from './ExpertApplyEntity';

export const ApplyApi = {
  /** Files an application, and gives it as the server keeps it. */
  expertApply: (application: ExpertApplyEntity) =>
    ask('/plan/app-expert-do/apply', ExpertApplyEntity, application.toJson(), { quiet: false }),

  /** What the user has filed. When that is nothing, the server writes null or refuses to tell. */
  expertApplyInfo: (how: How) =>
    ask('/plan/app-expert-do/applyInfo', optional(ExpertApplyEntity), { id: userId() }, how),
};
