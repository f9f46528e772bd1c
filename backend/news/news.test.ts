import { beforeEach, expect, test } from 'vitest';
import { answers } from '../answers.ts';
import { expertsOf } from '../experts/Experts.ts';
import { fateOf } from '../match/fates.ts';
import { footballScore } from '../match/footballScore.ts';
import { Call, Params } from '../world/Call.ts';
import { World } from '../world/World.ts';
import { lists } from './channels.ts';
import { latestNews, newsOf } from './News.ts';
import { newsRow } from './newsRow.ts';
import { newsTypes } from './Publication.ts';

const now = new Date(2026, 2, 5, 20).getTime();
let world: World;

beforeEach(() => {
  world = new World({ now: () => now });
});

// biome-ignore lint/suspicious/noExplicitAny: each test knows what it asks for
function ask(path: string, params: object = {}, token?: string | null): any {
  return answers[path]!(new Params(params), new Call(world, token ? { authorization: token } : {}));
}

const firstPage = { page: 1, pageSize: 20 };

test('experts tell a score only once the match is over', () => {
  const call = new Call(world, {});
  const expert = expertsOf(call.world).all[77]!;
  for (const type of Object.values(newsTypes)) {
    const news = newsOf(expert, type, call);
    expect(news.length).toBeGreaterThan(5);
    for (const item of news) {
      const { summary, title = summary } = newsRow(item, call) as unknown as { summary: string; title?: string };
      expect([title, /\d:\d/.test(title)]).toEqual([title, item.match.isOver(item.publishedAt)]);
      expect(item.publishedAt).toBeLessThanOrEqual(now);
    }
  }
});

test('headlines tell how a match has ended after extra time', () => {
  const call = new Call(world, {});
  const publisher = expertsOf(world).all[0]!;
  const played = world.football.current(now).filter(match => match.isOver(now));
  for (const ending of ['extra', 'shootOut'] as const) {
    const match = played.find(({ fixture }) => !fateOf(fixture) && footballScore(fixture)[ending]?.some(Boolean))!;
    const titles = Array.from({ length: 20 }, (_, id) => {
      const news = { id, type: newsTypes.article, publishedAt: now, publisher, match };
      return (newsRow(news, call) as unknown as { title: string }).title;
    });
    expect(titles.join()).toMatch(ending === 'extra' ? /险胜/ : /点球大战胜出/);
    for (const title of titles) expect(title).toContain(match.score(now).join(':'));
  }
});

test('posts show the badges of the teams that they are about', () => {
  const call = new Call(world, {});
  const posts = expertsOf(world)
    .all.slice(0, 40)
    .flatMap(expert => newsOf(expert, newsTypes.post, call));
  const crests = posts.flatMap(post => {
    const shown = String(newsRow(post, call).imgs).match(/(?<=crest\/)\d+/g);
    const { home, away } = post.match.fixture;
    return shown ? [[shown.slice(0, 2).map(Number).sort(), [home.id, away.id].sort()]] : [];
  });
  expect(crests.length).toBeGreaterThan(5);
  for (const [shown, teams] of crests) expect(shown).toEqual(teams);
});

test('whatever a list shows is found by its id, and its page tells the same', () => {
  const rows = lists.flatMap((_, i) => ask('/info/app-do/list', { data: { id: i + 1 }, ...firstPage }).rows);
  expect(new Set(rows.map(({ type }) => type))).toEqual(new Set([1, 2, 3]));
  for (const { top, ...row } of rows) {
    const { id, commentNum } = row;
    const info = ask('/info/app-do/news/info', { id, classId: null });
    expect(info).toMatchObject(row);
    expect(info.content).toBeTruthy();
    const comments = ask('/info/info-news-comment-do/list', { data: { newsId: id }, ...firstPage });
    expect(comments.total).toBe(commentNum);
  }
});

test('a comment and its replies count where they belong, and go with their writer', () => {
  const { token } = world.accounts.logIn('13800000001');
  const { id: newsId } = latestNews({ world, now })[0]!;
  const list = (originId: number | null, type: number | null) =>
    ask('/info/info-news-comment-do/list', { data: { newsId, originId, type }, ...firstPage }, token);
  const before = list(null, 2).total;
  const add = (comment: string, ids: object) =>
    ask('/info/info-news-comment-do/add', { newsId, comment, ...ids }, token);

  const first = add('好球', { fromId: null, originId: null });
  const reply = add('同意', { fromId: first.id, originId: first.id });
  add('我也是', { fromId: reply.id, originId: first.id });
  const { rows, total } = list(null, 2);
  expect([total, rows[0]]).toMatchObject([before + 1, { id: first.id, commentNum: 2, isUser: 1 }]);
  expect(list(first.id, null).rows).toMatchObject([
    { comment: '同意', fromComment: null },
    { comment: '我也是', fromComment: '同意', fromName: '球迷0001' },
  ]);

  const other = world.accounts.logIn('13800000002');
  const remove = (token: string) => ask('/info/info-news-comment-do/delete', { id: first.id }, token);
  expect(() => remove(other.token)).toThrow('只能删除自己的评论');
  remove(token);
  expect(list(null, 2).total).toBe(before);
});

test('a post stands in the news and on the page of its writer until it is deleted', () => {
  const { token, userId } = world.accounts.logIn('13800000001');
  const own = () => ask('/info/app-publish-do/listWithUserHome', { data: { userId, type: 2 }, page: 1, pageSize: 30 });
  ask('/info/app-publish-do/publishPost', { content: '现场太热了', imgs: '/uploads/1,/uploads/2' }, token);
  const [post] = own();
  expect(post).toMatchObject({ summary: '现场太热了', imgs: '/uploads/1,/uploads/2', publisherId: userId });
  const shown = () =>
    ask('/info/app-do/list', { data: { id: 1 }, ...firstPage }).rows.map((row: { id: number }) => row.id);
  expect(shown()).toContain(post.id);
  ask('/info/app-publish-do/deletePost', { id: post.id }, token);
  expect([own(), shown().includes(post.id)]).toEqual([[], false]);
});

test('fixed classes come first, whatever the user has chosen', () => {
  const { token } = world.accounts.logIn('13800000001');
  const classes = (all: boolean) =>
    ask('/resource/app-do/classList', { all, categoryId: 6 }, token).map(({ id }: { id: string }) => id);
  expect(classes(true).length).toBeGreaterThan(classes(false).length);
  const classIds = ['app_live', 'toutiao', 'toutiao', 'zhanbao', 'app_live', 'nothing', 'zuqiu'];
  ask('/resource/app-do/classListUpdate', { classIds, categoryId: 6 }, token);
  expect(classes(false)).toEqual(['toutiao', 'app_live', 'zhanbao', 'zuqiu']);
});
