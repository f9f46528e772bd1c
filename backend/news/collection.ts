import type { Account } from '../account/Accounts.ts';
import { expertsOf } from '../experts/Experts.ts';
import { Call } from '../world/Call.ts';
import { hour } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import { marksOf } from './marks.ts';
import { findNews, newestFirst, newsOf, type Published } from './News.ts';
import { newsRow } from './newsRow.ts';
import { postsOf } from './Posts.ts';
import { newsTypes } from './Publication.ts';
import { personOf } from './people.ts';

/** Keeps something published. What users keep of their own needs no author. */
export function collect(me: Account, news: Published, call: Call, time = call.now) {
  const row = newsRow(news, call) as { title?: string; summary: string; imgs: string | null };
  marksOf(me).collected.set(news.id, {
    type: news.type,
    time,
    title: row.title ?? row.summary,
    picture: row.imgs?.split(',')[0] ?? null,
    author: news.publisher === me ? null : personOf(news.publisher).name,
  });
}

/** What a user has kept of one kind, or of all with 0: the latest first. */
export const collectedBy = (me: Account, type: number, call: Call) =>
  [...marksOf(me).collected]
    .filter(([, kept]) => !type || kept.type === type)
    .sort(([, a], [, b]) => b.time - a.time)
    .map(([id, kept]) => ({ ...kept, id, isThere: findNews(id, call) !== undefined }));

/** Lets somebody who has long been here have kept something of every kind; one post is gone since. */
export function collectInPast(me: Account, world: World) {
  const call = new Call(world, {});
  const experts = expertsOf(world).all.filter(({ number }) => number % 35 === 0);
  const found = Object.values(newsTypes).flatMap(type =>
    experts.flatMap(expert => newsOf(expert, type, call, 12).slice(0, 8)),
  );
  for (const news of found.sort(newestFirst)) collect(me, news, call, Math.min(call.now, news.publishedAt + 2 * hour));

  const [own] = postsOf(world).of(me);
  if (own) collect(me, own, call, own.publishedAt + hour);
  postsOf(world).add(me, '临时帖，看完就删。', [], call.now - 30 * hour);
  const [gone] = postsOf(world).of(me);
  collect(me, gone!, call, call.now - 29 * hour);
  postsOf(world).remove(gone!);
}
