import { type Answers, refuse } from '../world/Call.ts';
import { pageOf } from '../world/paging.ts';
import { newsOf } from './News.ts';
import { newsRow } from './newsRow.ts';

/** What a user can do to an article or post. */
const supports = { like: 2, unlike: 4, report: 5 };

export const newsAnswers: Answers = {
  '/info/app-do/list': () => ({ rows: [], total: 0 }),

  '/info/app-publish-do/listWithUserHome'(params, call) {
    const data = params.object('data');
    const expert = call.world.experts.find(data.text('userId'));
    const all = expert ? newsOf(expert, data.integer('type'), call) : [];
    return pageOf(params, all).map(item => newsRow(item, call));
  },

  '/info/info-news-comment-do/news/support'(params, { me }) {
    const id = params.integer('newsId');
    const type = params.integer('type');
    if (!Object.values(supports).includes(type)) refuse('操作失败');
    if (type === supports.like) me.likes.add(id);
    if (type === supports.unlike) me.likes.delete(id);
    return true;
  },
};
