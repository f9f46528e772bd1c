import { soccer, sportOf } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { oddsOf } from '../match/oddsHistory.ts';
import { intelligenceOn } from '../match/sharedFields.ts';
import { scoreOf } from '../plans/matches.ts';
import type { Call } from '../world/Call.ts';
import { hour, minute, weekday, writeTime } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { canReadReports } from './intelligenceOrders.ts';

/** An overseas report on a match. */
export interface Report {
  match: Match;
  /** Counts those of a match from 0. */
  nth: number;
  publishedAt: number;
  /** From when on everybody may read it. */
  freeFrom: number;
}

/** How many there are on the matches with intelligence, in turn. */
const counts = [3, 1, 2, 0];

/** What is written about a match, in the order of its publication. */
export function reportsOn(match: Match): Report[] {
  const { number, kickOff } = match.fixture;
  const count = intelligenceOn(match.fixture) ? counts[(number / 4) % counts.length]! : 0;
  return Array.from({ length: count }, (_, nth) => ({
    match,
    nth,
    publishedAt: kickOff - 20 * hour + nth * 95 * minute,
    // Now and then one is free on the last hours before the match, the others once it is over.
    freeFrom: nth === 1 && number % 8 === 0 ? kickOff - 6 * hour : match.end,
  }));
}

/** What has been written about the matches of these days, the latest first. */
export const currentReports = ({ world, now }: Call) =>
  [world.football, world.basketball]
    .flatMap(fixtures => fixtures.current(now))
    .flatMap(reportsOn)
    .filter(({ publishedAt }) => publishedAt <= now)
    .sort((a, b) => b.publishedAt - a.publishedAt);

const sources = ['当地媒体', '随队记者', '海外数据机构', '俱乐部内部人士'];
const angles = ['主力回归在即', '更衣室气氛微妙', '战术或有调整', '体能储备成疑', '战意不可小觑'];

/** A report as the caller may see it: what is locked carries nothing of its text. */
export function writeReport({ match, nth, publishedAt, freeFrom }: Report, { user, now }: Call) {
  const { id, seed, kickOff, home, away, league, homeChance } = match.fixture;
  const row = match.row(now);
  const random = new Random(seed, id, nth, 'report');
  // Several on one match differ in both.
  const ofMatch = new Random(seed, id, 'reports');
  const [source, angle] = [ofMatch.shuffle(sources)[nth], ofMatch.shuffle(angles)[nth]];
  const picksHome = random.chance(homeChance);
  const [pick, other] = picksHome ? [home, away] : [away, home];
  const canRead = now >= freeFrom || (user !== undefined && canReadReports(user, now));
  const score = scoreOf(match);
  const isHit = match.isFinished(now) && score.home !== score.away && score.home > score.away === picksHome;
  const locked = {
    matchId: id,
    sportsId: sportOf(match),
    leagueName: league.name,
    home: home.name,
    away: away.name,
    matchTime: writeTime(kickOff),
    publishTime: writeTime(publishedAt),
    freeTime: freeFrom < kickOff ? writeTime(freeFrom) : null,
    timeShow: `${weekday(kickOff)} ${writeTime(kickOff).slice(11, 16)}`,
    dcNo: row.dcMatchNo ?? null,
    jcNo: row.jcMatchNo ?? row.jcNo ?? null,
    sfcNo: row.sfcMatchNo ?? null,
    status: match.isOver(now) ? (isHit ? 1 : 2) : 0,
    canRead,
  };
  if (!canRead) return locked;

  const isSoccer = sportOf(match) === soccer;
  const [odds] = random.chance(0.7) ? oddsOf(match, isSoccer ? 1001 : 2001, now) : [];
  return {
    ...locked,
    title: `${pick.name}${angle}`,
    content:
      `<p>${source}透露，<strong>${pick.name}</strong>在赛前训练中演练了新的战术，主教练对球队的状态表示满意。</p>` +
      `<p>${other.name}近期赛程密集，轮换在所难免。综合各方消息，本场更看好${pick.name}。</p>`,
    image: random.chance(0.4) ? `/pictures/tactics/${pick.id}.svg` : null,
    odds: odds ? { firstOdds: odds.firstData, realOdds: odds.lastData } : null,
  };
}
