import type { How } from '../core/Load';
import { pageOf } from '../core/readRows';
import { optional } from '../core/record';
import { ask } from '../server/ask';
import { SubsArticleEntity } from './SubsArticleEntity';
import { SubsExpertEntity } from './SubsExpertEntity';

const pageSize = 15;

/** The subscriptions to what experts write. */
export const SubsApi = {
  /** A page of the experts who can be subscribed to. */
  getSubsList: (page: number, how: How) =>
    ask('/plan/app-idea/expertList', pageOf(SubsExpertEntity, pageSize), { page, pageSize }, how),

  /** What an expert offers; null when that is nothing. */
  getSubsDetail: (expertId: string, how: How) =>
    ask('/plan/app-idea/ideaInfo', optional(SubsExpertEntity), { id: expertId }, how),

  getArticle: (ideaId: number, how: How) => ask('/plan/app-idea/ideaDetail', SubsArticleEntity, { ideaId }, how),
};
