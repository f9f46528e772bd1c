import { readTimeOrNull } from '../../core/DateFormatUtils';
import { integer, record, text, truth } from '../../core/record';

const quarters =
  '比赛异常,未开赛,第一节,第一节完,第二节,第二节完,第三节,第三节完,第四节,加时,完场,中断,取消,延期,腰斩,待定'.split(
    ',',
  );
const halves = [...quarters.slice(0, 2), '上半场', '中场', '下半场', '', '', '', '', ...quarters.slice(9)];

const kinds = ['', '常规赛', '季后赛', '季前赛', '全明星', '杯赛', '附加赛'];

/** The statuses of a basketball match that are no part of its play. */
export const statuses = { notStarted: 1, overtime: 9, finished: 10 };

/** Whether a match of this status is being played. */
export const isPlayed = (statusId: number | null) =>
  statusId !== null && statusId > statuses.notStarted && statusId <= statuses.overtime;

/** The head of a basketball match: how it stands, and which tabs there are. */
export class BbDetailHeadInfoEntity extends record({
  homeTeamId: integer,
  awayTeamId: integer,
  awayHalfScore: text,
  awayPosition: text,
  awayScore: text,
  awayTeamLogo: text,
  awayTeamName: text,
  data: truth,
  homeHalfScore: text,
  homePosition: text,
  homeScore: text,
  homeTeamLogo: text,
  homeTeamName: text,
  info: truth,
  injure: truth,
  kind: integer,
  leagueName: text,
  leagueId: text,
  lineup: truth,
  live: truth,
  matchPursueScore: text,
  matchScore: text,
  matchTime: text,
  odds: truth,
  plan: truth,
  statusId: integer,
  remainingTime: text,
  periodCount: integer,
  planCnt: integer,
  video: integer,
}) {
  /** Null without a readable one. */
  get matchDateTime() {
    return readTimeOrNull(this.matchTime);
  }

  get statusName() {
    return (this.periodCount === 2 ? halves : quarters)[this.statusId ?? -1] ?? '';
  }

  get kindName() {
    return kinds[this.kind ?? 0] ?? '';
  }

  get isInPlay() {
    return isPlayed(this.statusId);
  }

  /** From half-time on. */
  get halfScore() {
    const { statusId, awayHalfScore, homeHalfScore } = this;
    const firstHalf = this.periodCount === 2 ? [1, 2] : [1, 2, 3, 4];
    if (firstHalf.includes(statusId ?? 0) || awayHalfScore === null || homeHalfScore === null) return null;
    return `半场 ${awayHalfScore} - ${homeHalfScore}`;
  }

  /** What is left on the clock of the period that is being played. */
  get getRemainingTime() {
    const isRunning = [2, 4, 6, 8].includes(this.statusId ?? 0);
    return isRunning && this.remainingTime !== null ? ` ${this.remainingTime}` : '';
  }
}
