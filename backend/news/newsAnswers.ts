import { type Answers, type Call, type Params, refuseMissing } from '../world/Call.ts';
import { dayOf, startOf } from '../world/calendar.ts';
import { paged, pageOf } from '../world/paging.ts';
import { findList } from './channels.ts';
import { hotAuthors } from './hotAuthors.ts';
import { hotMatches } from './hotMatches.ts';
import { liveRooms } from './liveRooms.ts';
import { findNews, latestNews, newestFirst, newsBy, type Published } from './News.ts';
import { newsInfo } from './newsInfo.ts';
import { newsRow } from './newsRow.ts';
import { newsTypes } from './Publication.ts';

/** Of what several experts tell of one match the first alone. */
function withoutRepeats(all: readonly Published[]) {
  const first = new Map(all.map(news => ['match' in news ? `${news.match.fixture.id} ${news.type}` : news.id, news]));
  return [...first.values()].sort(newestFirst);
}

/** The news of a class. Editors pin the last articles of the day before. */
function listNews(params: Params, call: Call) {
  const { has = () => false, pinned = 0, repeats } = findList(params.object('data').integer('id')) ?? {};
  const found = latestNews(call).filter(has);
  const all = repeats ? found : withoutRepeats(found);
  const today = startOf(dayOf(call.now));
  const isPinnable = ({ type, publishedAt }: Published) => type === newsTypes.article && publishedAt < today;
  const top = new Set(all.filter(isPinnable).slice(0, pinned));
  const rows = [...top, ...all.filter(news => !top.has(news))];
  return paged(params, rows, news => ({ ...newsRow(news, call), top: top.has(news) ? 1 : 0 }));
}

export const newsAnswers: Answers = {
  '/info/app-do/list': listNews,
  '/info/app-do/news/info': (params, call) =>
    newsInfo(findNews(params.integer('id'), call) ?? refuseMissing('内容不存在或已删除'), call),
  '/match/app-fb-do/hotList': (_, call) => hotMatches(call),
  '/plan/app-live/roomList': (params, call) => liveRooms(params.integer('sportsId'), call),
  '/info/info-collect-do/infoUserTop': (_, call) => hotAuthors(call),

  '/info/app-publish-do/listWithUserHome'(params, call) {
    const data = params.object('data');
    const all = newsBy(data.text('userId'), data.integer('type'), call);
    return pageOf(params, all).map(item => newsRow(item, call));
  },
};
