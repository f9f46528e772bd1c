import { sportOf } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import type { News } from '../news/News.ts';
import { newsRow } from '../news/newsRow.ts';
import type { Call } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';

// What a search tells of a match or article, under names of its own.

const textOrNull = (score: number | null) => (score === null ? null : String(score));

export function matchHit(match: Match, { now }: Call) {
  const { id, kickOff, league, home, away } = match.fixture;
  const row = match.row(now);
  const [homeScore, awayScore] = match.hasBegun(now) && match.length ? match.score(now) : [null, null];
  return {
    sportsId: sportOf(match),
    matchId: id,
    matchTime: writeTime(kickOff),
    leagueName: league.name,
    homeName: home.name,
    awayName: away.name,
    status: Number(row.status ?? row.statusId),
    homeScore: textOrNull(homeScore),
    awayScore: textOrNull(awayScore),
  };
}

export function articleHit(news: News, call: Call) {
  const { id, title, imgs, pv, publicerName } = newsRow(news, call) as Record<string, unknown>;
  return { id, title, img: imgs, pv, publisherName: publicerName, publishTime: writeTime(news.publishedAt) };
}
