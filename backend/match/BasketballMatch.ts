import { minute, weekday, writeTime } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { absencesAt } from './absences.ts';
import { type BasketballPeriod, countStops, playBasketball, pointsOf, type Stop } from './basketballCourse.ts';
import { type Action, playGame } from './basketballGame.ts';
import { type BasketballLineup, rotate } from './basketballRotation.ts';
import { regularPeriods } from './basketballScore.ts';
import { fateOf } from './fates.ts';
import type { Team } from './leagues.ts';
import { type Fixture, Match } from './Match.ts';
import { basketballPlays, makeOdds } from './odds.ts';
import { logoOf, lotteryNumber, makeSharedFields } from './sharedFields.ts';
import { basketballPlaces, squadOf } from './squads.ts';
import type { Outcome } from './Tallies.ts';

const otherCauses = [
  { kind: 'suspended', reason: '联盟禁赛' },
  { kind: 'other', reason: '个人原因' },
] as const;

/** The word of each status from 0, and those that a match in halves has instead. */
const words =
  '比赛异常,未,第一节,第一节完,第二节,第二节完,第三节,第三节完,第四节,加时,完场,中断,取消,延期,腰斩,待定'.split(',');
const wordsOfHalves = new Map([
  [2, '上半场'],
  [3, '中场'],
  [4, '下半场'],
]);

const notBegun = 1;
const overtime = 9;
const finished = 10;

const fateStatuses = { interrupted: 11, cancelled: 12, postponed: 13, abandoned: 14, undecided: 15 };

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

export class BasketballMatch extends Match {
  readonly length: number;
  readonly weight = 0.12;
  readonly periods: readonly BasketballPeriod[];
  readonly #regular: number;
  readonly #fate: number | undefined;
  #lineups: readonly [BasketballLineup, BasketballLineup] | undefined;
  #actions: readonly Action[] | undefined;

  constructor(fixture: Fixture) {
    super(fixture);
    const fate = fateOf(fixture);
    this.periods = playBasketball(fixture);
    this.#regular = regularPeriods(fixture);
    this.#fate = fate && fateStatuses[fate.kind];
    this.length = fate ? fate.minutes * minute : this.periods.at(-1)!.end;
  }

  /** The guests' lineup and that of the home side. */
  get lineups() {
    this.#lineups ??= [this.#lineup(this.fixture.away), this.#lineup(this.fixture.home)];
    return this.#lineups;
  }

  #lineup(team: Team) {
    const { seed, id, kickOff } = this.fixture;
    const squad = squadOf(team, basketballPlaces, seed, kickOff);
    const random = new Random(seed, id, team.id, 'lineup');
    return rotate(squad, absencesAt(squad.players, kickOff, seed, otherCauses), this.periods, random);
  }

  /** What has happened so far, and who did it. */
  actions(now: number) {
    this.#actions ??= playGame(this);
    return this.#actions.filter(({ at }) => at <= this.elapsed(now));
  }

  status(now: number) {
    const elapsed = now - this.fixture.kickOff;
    if (this.#fate && elapsed >= (this.length || Number.NEGATIVE_INFINITY)) return this.#fate;
    if (elapsed < 0) return notBegun;
    if (elapsed >= this.length) return finished;
    if (elapsed >= this.periods[this.#regular - 1]!.end) return overtime;
    const period = this.periods.findLastIndex(({ from }) => elapsed >= from);
    return 2 + period * 2 + (elapsed < this.periods[period]!.end ? 0 : 1);
  }

  /** The periods that have begun so far. */
  begun(now: number) {
    return this.periods.filter(({ from }) => from <= this.elapsed(now));
  }

  /** The points of one side in each period that has begun. */
  #points(now: number, isHome: boolean) {
    return this.begun(now).map(({ baskets }) => pointsOf(baskets, isHome, this.elapsed(now)));
  }

  /** It was played to its end. */
  isFinished(now: number) {
    return this.isOver(now) && !this.#fate;
  }

  lead(now: number) {
    return sum(this.#points(now, true)) - sum(this.#points(now, false));
  }

  turns(now: number) {
    return this.periods.map(({ end }) => this.fixture.kickOff + end).filter(time => time <= now && !this.isOver(time));
  }

  /** The name of the period and the minutes left on its clock, or the word of the status. */
  #show(now: number, status: number) {
    const word = (this.fixture.league.halves && wordsOfHalves.get(status)) || words[status]!;
    const elapsed = now - this.fixture.kickOff;
    const running = this.begun(now).find(({ end }) => elapsed < end);
    if (!running || status >= finished) return word;
    return `${word} ${Math.ceil(((running.end - elapsed) / (running.end - running.from)) * running.minutes)}`;
  }

  /** The score board's texts of one side, each under the side's name and its own. */
  board(now: number, side: 'home' | 'away') {
    const isHome = side === 'home';
    const points = this.#points(now, isHome);
    const begun = this.begun(now);
    const stops = (stops: readonly Stop[]) => countStops(stops, isHome, this.elapsed(now));
    const text = (value: number | undefined) => value?.toString() ?? null;
    const regular = points.slice(0, this.#regular);
    return {
      [`${side}One`]: text(regular[0]),
      [`${side}Two`]: text(regular[1]),
      [`${side}Three`]: text(regular[2]),
      [`${side}Four`]: text(regular[3]),
      [`${side}Ot`]: text(points[this.#regular]),
      [`${side}Score`]: text(sum(points)),
      [`${side}Foul`]: text(stops(begun.at(-1)?.fouls ?? [])),
      [`${side}TimeOut`]: text(7 - begun.reduce((taken, { timeOuts }) => taken + stops(timeOuts), 0)),
    };
  }

  protected makeRow(now: number) {
    const { fixture } = this;
    const { kickOff, home, away } = fixture;
    const status = this.status(now);
    const begun = this.begun(now).length;
    const homeScore = sum(this.#points(now, true));
    const awayScore = sum(this.#points(now, false));
    const figure = (value: number) => (begun ? String(value) : null);
    const [homeStanding, awayStanding] = [this.standingOf(home, now), this.standingOf(away, now)];
    const write = (form: readonly Outcome[] = []) => {
      const wins = form.filter(outcome => outcome === 'won').length;
      return `${wins}胜${form.length - wins}负`;
    };

    const row = {
      appMatchScore: begun ? Object.assign(this.board(now, 'away'), this.board(now, 'home')) : null,
      jcNo: lotteryNumber(fixture),
      matchHour: writeTime(kickOff).slice(11, 16),
      matchWeek: weekday(kickOff),
      show: this.#show(now, status),
      color: status === notBegun || status > finished ? '#999999' : status === finished ? '#666666' : '#E0402D',
      statusId: status,
      matchPursueScore: figure(Math.abs(homeScore - awayScore)),
      matchScore: figure(homeScore + awayScore),
      homeScore: figure(homeScore),
      awayScore: figure(awayScore),
      homeTeamId: home.id,
      homePosition: homeStanding?.rank.toString() ?? null,
      awayTeamId: away.id,
      awayName: away.name,
      awayLogo: logoOf(away),
      awayPosition: awayStanding?.rank.toString() ?? null,
      lineup: 0,
      needPeriod: begun,
      periodCount: this.#regular,
      homeInfoRecentRecord: write(homeStanding?.form),
      awayInfoRecentRecord: write(awayStanding?.form),
      oddsList: status === notBegun ? makeOdds(fixture, basketballPlays, now) : null,
    };
    return Object.assign(row, makeSharedFields(fixture));
  }

  liveEvents(from: number, to: number) {
    const { id, kickOff, home, away } = this.fixture;
    const time = kickOff + this.length;
    if (this.#fate || time <= from || time > to) return [];
    const data = {
      firstTag: '赛果',
      footTeamName: home.name,
      footTeamScore: String(sum(this.#points(time, true))),
      secTag: '完场',
      topTeamName: away.name,
      topTeamScore: String(sum(this.#points(time, false))),
      matchVtlId: id,
    };
    return [{ eventType: 8101, time, data }];
  }
}
