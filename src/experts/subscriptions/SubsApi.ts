import { optional } from '../../core/args';
import type { How } from '../../core/Load';
import { pageOf } from '../../core/readRows';
import { ask } from '../../server/ask';
import { publicationsOf } from '../home/Publication';
import { SubsArticleEntity } from './SubsArticleEntity';
import { SubsExpertEntity } from './SubsExpertEntity';

/** The subscriptions to what experts write. */
export const SubsApi = {
  /** A page of the experts who can be subscribed to. */
  getSubsList: (page: number, how?: How) =>
    ask('/plan/app-idea/expertList', pageOf(SubsExpertEntity), { page, pageSize: 15 }, how),

  /** What an expert offers; null when that is nothing. */
  getSubsDetail: (expertId: string, how?: How) =>
    ask('/plan/app-idea/ideaInfo', optional(SubsExpertEntity), { id: expertId }, how),

  /** A page of what an expert has written for subscribers. */
  getSubsArticleList: (expertId: string, page: number, how?: How) =>
    ask('/plan/app-idea/expertIdeaList', publicationsOf(3), { data: { expertId }, page, pageSize: 30 }, how),

  getArticle: (ideaId: number, how?: How) => ask('/plan/app-idea/ideaDetail', SubsArticleEntity, { ideaId }, how),
};
