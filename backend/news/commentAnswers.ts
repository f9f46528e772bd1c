import { type Answers, type Call, type Params, refuse, refuseMissing } from '../world/Call.ts';
import { shortTime } from '../world/calendar.ts';
import { towns } from '../world/names.ts';
import { paged } from '../world/paging.ts';
import { Random } from '../world/Random.ts';
import { type Comment, commentsOf } from './Comments.ts';
import { marksOf } from './marks.ts';
import { findNews, type Published } from './News.ts';
import { personOf } from './people.ts';

const orders = { byHeat: 1, byTime: 2 };
const supports = { like: 1, report: 2, unlike: 3 };

/** The longest comment that is taken. */
const longest = 500;

const newsOf = (id: number, call: Call) => findNews(id, call) ?? refuse('内容不存在或已删除');
const commentOf = (id: number, { world, now }: Call) =>
  commentsOf(world).find(id, now) ?? refuseMissing('评论不存在或已删除');

const likesOf = ({ id, likes }: Comment, { world }: Call) =>
  likes + world.accounts.count(account => marksOf(account).commentLikes.has(id));

/** The comments on something published, without the replies to them. */
export const topComments = (news: Published, { world, now }: Call) =>
  commentsOf(world)
    .on(news, now)
    .filter(({ originId }) => originId === null);

function commentRow(comment: Comment, replies: number, call: Call) {
  const { id, originId, answered, writer, text, place, time, verdict } = comment;
  const { userId, name, logo } = personOf(writer);
  const quoted = answered && answered.id !== originId ? answered : null;
  return {
    id,
    addr: place,
    comment: text,
    commentNum: replies,
    createTime: shortTime(time),
    fromComment: quoted?.text ?? null,
    fromName: quoted && personOf(quoted.writer).name,
    isLike: call.user && marksOf(call.user).commentLikes.has(id) ? 1 : 0,
    isUser: writer === call.user ? 1 : 0,
    likeNum: likesOf(comment, call),
    originId,
    special: null,
    userId,
    userLogo: logo,
    userName: name,
    verifyStatus: verdict,
  };
}

/** The comment that a post is shown with: the one that most readers like, if many do. */
export function hotComment(news: Published, call: Call) {
  const comments = commentsOf(call.world).on(news, call.now);
  const [best] = comments
    .filter(({ originId, verdict }) => originId === null && verdict === 1)
    .sort((a, b) => likesOf(b, call) - likesOf(a, call));
  if (!best || likesOf(best, call) < 60) return null;
  const replies = comments.filter(({ originId }) => originId === best.id);
  const { userId, name, logo } = personOf(best.writer);
  return {
    id: best.id,
    comment: best.text,
    commentNum: replies.length,
    lastReplyTime: shortTime(Math.max(best.time, ...replies.map(({ time }) => time))),
    userId,
    userLogo: logo,
    userName: name,
  };
}

function list(params: Params, call: Call) {
  const data = params.object('data');
  const comments = commentsOf(call.world).on(newsOf(data.integer('newsId'), call), call.now);
  const originId = data.integerOrNull('originId');
  const replies = new Map<number, number>();
  for (const { originId } of comments) if (originId) replies.set(originId, (replies.get(originId) ?? 0) + 1);
  const repliesTo = ({ id }: Comment) => replies.get(id) ?? 0;
  const write = (comment: Comment) => commentRow(comment, repliesTo(comment), call);
  if (originId !== null) {
    const thread = comments.filter(comment => comment.originId === originId).sort((a, b) => a.time - b.time);
    return paged(params, thread, write);
  }
  const byTime = (a: Comment, b: Comment) => b.time - a.time || b.id - a.id;
  const heat = new Map(comments.map(comment => [comment, likesOf(comment, call) + 3 * repliesTo(comment)]));
  const byHeat = (a: Comment, b: Comment) => heat.get(b)! - heat.get(a)! || byTime(a, b);
  const all = comments.filter(({ originId }) => originId === null);
  return paged(params, all.sort(data.integerOrNull('type') === orders.byTime ? byTime : byHeat), write);
}

export const commentAnswers: Answers = {
  '/info/info-news-comment-do/list': list,

  '/info/info-news-comment-do/add'(params, call) {
    const { me, now, world } = call;
    const news = newsOf(params.integer('newsId'), call);
    const text = params.text('comment').trim();
    if (!text) refuse('评论内容不能为空');
    if (text.length > longest) refuse(`评论最多${longest}字`);
    const originId = params.integerOrNull('originId');
    const answered = originId === null ? null : commentOf(params.integerOrNull('fromId') ?? originId, call);
    if (answered && (answered.newsId !== news.id || (answered.originId ?? answered.id) !== originId)) {
      refuseMissing('评论不存在或已删除');
    }
    const place = new Random(world.seed, me.phone, 'place').pick(towns.home);
    const comment = commentsOf(world).add({ newsId: news.id, originId, answered, writer: me, text, place, time: now });
    return commentRow(comment, 0, call);
  },

  '/info/info-news-comment-do/delete'(params, call) {
    const comment = commentOf(params.integer('id'), call);
    if (comment.writer !== call.me) refuse('只能删除自己的评论');
    commentsOf(call.world).remove(comment);
    return true;
  },

  '/info/info-news-comment-do/support'(params, call) {
    const { me } = call;
    const { id } = commentOf(params.integer('id'), call);
    const type = params.integer('type');
    if (!Object.values(supports).includes(type)) refuse('操作失败');
    if (type === supports.like) marksOf(me).commentLikes.add(id);
    if (type === supports.unlike) marksOf(me).commentLikes.delete(id);
    return true;
  },
};
