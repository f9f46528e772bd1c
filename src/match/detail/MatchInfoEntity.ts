import { formatedString, isInThisYear, readTime } from '../../core/DateFormatUtils';
import { integer, record, text, truth } from '../../core/record';

/** How far a match has gone, by the server's status. */
const states = {
  1: 'notStart',
  2: 'inMatch',
  3: 'inMatch',
  4: 'inMatch',
  5: 'inMatch',
  6: 'inMatch',
  7: 'end',
  8: 'canceled',
  9: 'inter',
  10: 'halfCut',
  11: 'delay',
  12: 'determined',
} as const;

type MatchState = (typeof states)[keyof typeof states];

/** Who plays whom, when, and in which league. */
export class MatchBaseInfoEntity extends record({
  auto: integer,
  countryCn: text,
  countryLogo: text,
  currRound: integer,
  currSeason: text,
  dcMatchNo: text,
  guestId: integer,
  guestLogo: text,
  guestName: text,
  guestNameAll: text,
  guestRanking: text,
  homeId: integer,
  homeLogo: text,
  homeName: text,
  homeNameAll: text,
  homeRanking: text,
  hot: integer,
  id: integer,
  info: integer,
  jcMatchNo: text,
  leagueId: integer,
  leagueLogo: text,
  leagueType: text,
  leagueWeight: integer,
  matchTime: text,
  nameChs: text,
  nameChsShort: text,
  sfcMatchNo: text,
  status: integer,
  statusName: text,
  subClassCn: text,
  sumRound: text,
  weight: integer,
  video: integer,
}) {}

/** The head of a football match: its scores, and which tabs there are. */
export class MatchInfoEntity extends record({
  awayHalfScore: text,
  awayScore: text,
  awayScoreAll: text,
  awayScoreOt: text,
  awayScorePk: text,
  baseInfo: MatchBaseInfoEntity,
  color: text,
  data: truth,
  homeHalfScore: text,
  homeScore: text,
  homeScoreAll: text,
  homeScoreOt: text,
  homeScorePk: text,
  info: truth,
  injure: truth,
  kind: integer,
  lineup: truth,
  live: truth,
  ai: truth,
  locationCn: text,
  matchId: integer,
  neutrality: integer,
  odds: truth,
  plan: truth,
  runningTime: text,
  source: integer,
  startTime: text,
  planCnt: integer,
}) {
  get scoreRate() {
    return rate(this.homeScore, this.awayScore);
  }

  get halfScoreRate() {
    return rate(this.homeHalfScore, this.awayHalfScore);
  }

  /** The goals of extra time alone. */
  get otScoreRate() {
    return rate(this.homeScoreOt, this.awayScoreOt);
  }

  get pkScoreRate() {
    return rate(this.homeScorePk, this.awayScorePk);
  }

  /** The scores of half-time, extra time and the shoot-out, as far as there are any; the first has a line of its own. */
  get scoreLines() {
    const scores = [
      ['半场', this.state === 'notStart' ? null : this.halfScoreRate],
      ['加时', this.otScoreRate],
      ['点球', this.pkScoreRate],
    ];
    const [first, ...others] = scores.flatMap(([name, rate]) => (rate === null ? [] : `${name}${rate}`));
    return [first, others.join(' ')].filter(line => line !== undefined && line !== '');
  }

  get state(): MatchState {
    return states[this.baseInfo?.status as keyof typeof states] ?? 'end';
  }

  /** Null without a readable one. */
  get kickOff() {
    const time = readTime(this.baseInfo?.matchTime?.replaceAll('/', '-') ?? '');
    return Number.isNaN(time.getTime()) ? null : time;
  }

  /** The kick-off as text. One that can't be read stands as it came. */
  get time() {
    if (!this.kickOff) return this.baseInfo?.matchTime ?? '';
    return formatedString(this.kickOff, isInThisYear(this.kickOff) ? 'MM-dd HH:mm' : 'yyyy-MM-dd HH:mm');
  }

  /** What stands between the teams. */
  get centerTitle() {
    if (this.state === 'notStart' || this.state === 'determined') return this.time;
    if (this.state === 'delay' || this.state === 'canceled') return 'VS';
    return this.scoreRate ?? 'VS';
  }

  /** The running minute without its mark. */
  get minute() {
    return this.state === 'inMatch' && this.runningTime !== null ? this.runningTime.replaceAll("'", '') : null;
  }
}

const rate = (home: string | null, away: string | null) => (home === null ? null : `${home} - ${away ?? ''}`);
