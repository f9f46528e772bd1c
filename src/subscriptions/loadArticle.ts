import { Failure } from '../core/Failure';
import { Loaded } from '../core/Loaded';
import { SubsApi } from './SubsApi';
import type { SubsArticleEntity } from './SubsArticleEntity';

/** An article that the server refuses before anybody has seen it counts as none. An open one stays. */
export function loadArticle(id: number) {
  const article: Loaded<SubsArticleEntity | null> = new Loaded(
    async how => {
      const answer = await SubsApi.getArticle(id, how);
      return answer instanceof Failure && answer.code !== null && !article.value ? null : answer;
    },
    { personal: true },
  );
  return article;
}
