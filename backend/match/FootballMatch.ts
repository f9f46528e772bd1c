import { hour, minute, writeTime } from '../world/calendar.ts';
import { makeVenue } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import { fateOf } from './fates.ts';
import { type FootballCourse, type FootballEvent, kinds, minuteAt, playFootball } from './footballCourse.ts';
import { type Fixture, Match } from './Match.ts';
import { footballPlays, makeOdds } from './odds.ts';
import { logoOf, lotteryNumber, makeSharedFields, writeNumber } from './sharedFields.ts';

type Side = 0 | 1;

const goals: readonly number[] = [kinds.goal, kinds.penalty, kinds.ownGoal];
const reds: readonly number[] = [kinds.red, kinds.secondYellow];
const yellows: readonly number[] = [kinds.yellow, kinds.secondYellow];
const major: readonly number[] = [...goals, ...reds, kinds.missedPenalty, kinds.video];

/** The word and the colour of each status. While a half is played, the running minute takes the word's place. */
const statuses: Record<string, readonly [word: string, color: string]> = {
  1: ['未', '#999999'],
  2: ['上半场', '#E0402D'],
  3: ['中场', '#4C84F7'],
  4: ['下半场', '#E0402D'],
  5: ['加时', '#E0402D'],
  6: ['点球', '#E0402D'],
  7: ['完场', '#666666'],
  8: ['取消', '#999999'],
  9: ['中断', '#E97E00'],
  10: ['腰斩', '#E97E00'],
  11: ['延期', '#999999'],
  12: ['待定', '#999999'],
};

const fateStatuses = { cancelled: '8', interrupted: '9', abandoned: '10', postponed: '11', undecided: '12' };

export class FootballMatch extends Match {
  readonly length: number;
  readonly #course: FootballCourse;
  readonly #fate: string | undefined;

  constructor(fixture: Fixture) {
    super(fixture);
    const fate = fateOf(fixture);
    this.#course = playFootball(fixture);
    this.#fate = fate && fateStatuses[fate.kind];
    this.length = fate ? fate.minutes * minute : this.#course.length;
  }

  /** All that has happened so far. */
  events(now: number): FootballEvent[] {
    const elapsed = now - this.fixture.kickOff;
    return this.#course.events.filter(({ at }) => at <= elapsed && at < this.length);
  }

  status(now: number) {
    const elapsed = now - this.fixture.kickOff;
    if (this.#fate && elapsed >= (this.length || Number.NEGATIVE_INFINITY)) return this.#fate;
    if (elapsed < 0) return '1';
    if (elapsed >= this.length) return '7';
    const [first, last, extra] = this.#course.periods;
    const ends = [first!.end, last!.from, last!.end, extra?.end ?? Number.POSITIVE_INFINITY];
    return String(2 + ends.filter(end => elapsed >= end).length);
  }

  /** The goals of one side so far, without the shoot-out. */
  #score(now: number, isHome: Side) {
    return this.events(now).filter(event => event.isHome === isHome && goals.includes(event.kind)).length;
  }

  /** The figures of one side, each under the side's name and its own; null as long as they do not exist. */
  #figures(now: number, side: 'home' | 'guest') {
    const { periods, shootOut } = this.#course;
    const [first, last, extra] = periods;
    const isHome = side === 'home' ? 1 : 0;
    const elapsed = this.length ? Math.min(now - this.fixture.kickOff, this.length) : -1;
    const own = this.events(now).filter(event => event.isHome === isHome);
    const count = (kinds: readonly number[], from = 0, until = this.length) =>
      elapsed < from ? null : own.filter(({ kind, at }) => kinds.includes(kind) && at < until).length;

    return {
      [`${side}Corner`]: count([kinds.corner]),
      [`${side}Red`]: count(reds),
      [`${side}Yellow`]: count(yellows),
      [`${side}Score90`]: count(goals, 0, last!.end),
      [`${side}ScoreHalf`]: count(goals, first!.end, first!.end),
      [`${side}ScoreOt`]: extra ? count(goals, last!.end) : null,
      [`${side}ScorePk`]:
        shootOut.length && elapsed >= extra!.end
          ? shootOut.filter(goal => goal.isHome === isHome && goal.at <= elapsed).length
          : null,
    };
  }

  /** What the lists tell. Some matches also show the first event of every other kind. */
  #majorEvents(now: number) {
    const { number } = this.fixture;
    const told = number % 9 === 0 ? new Set<number>() : undefined;
    return this.events(now)
      .filter(({ kind }) => major.includes(kind) || (told && !told.has(kind) && told.add(kind)))
      .map(({ isHome, kind, name, time }) => ({ isHome, kind, name, time }));
  }

  protected makeRow(now: number) {
    const { fixture } = this;
    const { id, number, kickOff, league, home, away, seed } = fixture;
    const status = this.status(now);
    const [word, color] = statuses[status]!;
    const half = this.#course.periods[{ 2: 0, 4: 1 }[status] ?? -1];
    const isNeutral = number % 11 === 0;

    return {
      ...makeSharedFields(fixture),
      ...this.#figures(now, 'home'),
      ...this.#figures(now, 'guest'),
      anchors: 0,
      color,
      dcMatchNo: number % 5 === 0 ? writeNumber(number) : null,
      guestLogo: logoOf(away),
      guestName: away.name,
      guestRanking: away.ranking?.toString() ?? null,
      homeRanking: home.ranking?.toString() ?? null,
      jcMatchNo: lotteryNumber(fixture),
      lineup: number % 3 === 0 && now >= kickOff - hour ? 1 : 0,
      matchDate: writeTime(kickOff).slice(0, 10),
      rounds: league.cup ? null : String(1 + (Math.floor(kickOff / (72 * hour)) % 38)),
      sfcMatchNo: number % 23 === 0 ? String(1 + ((number / 23) % 14)) : null,
      show: half ? minuteAt(half, now - kickOff) : word,
      status,
      fjLiveId: null,
      locationCn: isNeutral && number % 2 ? makeVenue(new Random(seed, id), league.origin) : null,
      neutrality: isNeutral ? 1 : 0,
      oddsList: status === '1' ? makeOdds(fixture, footballPlays, now) : null,
      majorEventList: this.#majorEvents(now),
    };
  }

  liveEvents(from: number, to: number) {
    const { id, kickOff, home, away } = this.fixture;
    return this.events(to)
      .filter(({ at, kind }) => kickOff + at > from && (goals.includes(kind) || reds.includes(kind)))
      .map(({ at, kind, isHome, time }) => {
        const isGoal = goals.includes(kind);
        const score = (side: Side) => String(this.#score(kickOff + at, side));
        return {
          eventType: isGoal ? 8201 : 8202,
          time: kickOff + at,
          data: {
            firstTag: `${time}'`,
            footTeamName: away.name,
            footTeamScore: score(0),
            secTag: isGoal ? '进球' : '红牌',
            topTeamName: home.name,
            topTeamScore: score(1),
            highLight: isHome ? 0 : 1,
            matchVtlId: id,
          },
        };
      });
  }
}
