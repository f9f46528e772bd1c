import { type Answers, refuse, refuseMissing } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { pageOf } from '../world/paging.ts';
import { collect, collectedBy } from './collection.ts';
import { marksOf } from './marks.ts';
import { findNews } from './News.ts';
import { postsOf } from './Posts.ts';
import { newsTypes } from './Publication.ts';

/** What a reader can do to something published. */
const supports = { like: 2, unlike: 4, report: 5 };

export const readerAnswers: Answers = {
  '/info/app-publish-do/publishPost'(params, { me, now, world }) {
    const content = params.text('content').trim();
    const pictures = params.text('imgs').split(',').filter(Boolean);
    if (!content && !pictures.length) refuse('内容不能为空');
    if (content.length > 3000 || pictures.length > 9) refuse('内容过长');
    if (!pictures.every(address => /^\/uploads\/\d+$/.test(address))) refuse('图片不存在');
    postsOf(world).add(me, content, pictures, now);
    return true;
  },

  '/info/app-publish-do/deletePost'(params, { me, world }) {
    const post = postsOf(world).find(params.integer('id')) ?? refuseMissing('内容不存在或已删除');
    if (post.publisher !== me) refuse('只能删除自己的帖子');
    postsOf(world).remove(post);
    return true;
  },

  '/info/info-news-comment-do/news/support'(params, { me }) {
    const id = params.integer('newsId');
    const type = params.integer('type');
    if (!Object.values(supports).includes(type)) refuse('操作失败');
    if (type === supports.like) marksOf(me).likes.add(id);
    if (type === supports.unlike) marksOf(me).likes.delete(id);
    return true;
  },

  '/info/info-news-comment-do/news/read'(params, { me }) {
    for (const id of params.integers('idList')) marksOf(me).read.add(id);
    return true;
  },

  '/info/info-collect-do/add'(params, call) {
    const id = params.object('href').integer('id');
    collect(call.me, findNews(id, call) ?? refuse('内容不存在或已删除'), call);
    return true;
  },

  '/info/info-collect-do/deleteByNewsId'(params, { me }) {
    marksOf(me).collected.delete(params.integer('id'));
    return true;
  },

  '/info/info-collect-do/list': (params, call) =>
    pageOf(params, collectedBy(call.me, params.object('data').integer('type'), call)).map(kept => ({
      id: kept.id,
      type: kept.type,
      createTime: writeTime(kept.time),
      infoTitle: kept.title,
      infoImg: kept.picture,
      infoAuthor: kept.author,
      status: kept.isThere ? 1 : 0,
      href: {
        id: kept.id,
        params: { path: kept.type === newsTypes.video ? '/home/videoNews' : '/home/news', arguments: kept.id },
      },
    })),
};
