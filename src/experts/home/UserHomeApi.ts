import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { mixedPublications, pageSize, publicationsOf } from './Publication';
import { UserHomeEntity } from './UserHomeEntity';

/** What somebody tells of themselves, and what they have published. */
export const UserHomeApi = {
  /** The id is that of a user (1) or of an expert (2). */
  getUserDetail: (id: string, type: number, how: How) =>
    ask('/user/app-user-home/userInfo', UserHomeEntity, { id, type }, how),

  getUserAllPublish: (expertId: string | null, userId: string | null, page: number, how: How) =>
    ask('/user/app-user-home/array', mixedPublications, { data: { userId, expertId }, page, pageSize }, how),

  /** Articles (1), posts (2) or videos (3). */
  getUserPublish: (userId: string, type: number, page: number, how: How) =>
    ask('/info/app-publish-do/listWithUserHome', publicationsOf(1), { data: { userId, type }, page, pageSize }, how),

  /** What an expert has written for subscribers. */
  getSubsArticleList: (expertId: string, page: number, how: How) =>
    ask('/plan/app-idea/expertIdeaList', publicationsOf(3), { data: { expertId }, page, pageSize }, how),
};
