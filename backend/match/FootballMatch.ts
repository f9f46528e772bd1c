import { hour, minute } from '../world/calendar.ts';
import { makePerson, makeVenue } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import { isCovered } from './coverage.ts';
import { fateAt, fateOf } from './fates.ts';
import { playActions } from './footballActions.ts';
import { castFootball, type FootballEvent } from './footballCast.ts';
import { type FootballCourse, goalKinds, minuteAt, playFootball, redKinds } from './footballCourse.ts';
import { type FootballLineup, lineUp } from './footballLineup.ts';
import { footballRow, statuses } from './footballRow.ts';
import { groundOf } from './groundOf.ts';
import { type Fixture, Match, type Score } from './Match.ts';

export const footballFates = { cancelled: '8', interrupted: '9', abandoned: '10', postponed: '11', undecided: '12' };

/**
 * A match is worked out only as far as somebody asks. Its score (footballScore) serves tables, its course the lists:
 * what happens, and when. The lineups give the events their players, and actions fill the time between them, so that
 * text live, statistics and player cards agree.
 */
export class FootballMatch extends Match {
  readonly length: number;
  readonly weight = 1;
  readonly course: FootballCourse;
  #lineups: readonly [FootballLineup, FootballLineup] | undefined;
  #cast: ReturnType<typeof castFootball> | undefined;
  #actions: readonly FootballEvent[] | undefined;

  constructor(fixture: Fixture) {
    super(fixture);
    const fate = fateOf(fixture);
    this.course = playFootball(fixture);
    this.length = fate ? fate.minutes * minute : this.course.length;
  }

  /** What has happened so far. */
  moments(now: number) {
    const elapsed = this.elapsed(now);
    return this.course.moments.filter(({ at }) => at <= elapsed);
  }

  /** The guests' lineup and that of the home side. */
  get lineups() {
    this.#lineups ??= [lineUp(this.fixture, this.fixture.away), lineUp(this.fixture, this.fixture.home)];
    return this.#lineups;
  }

  /** Whether the lineups are out. */
  hasLineup(now: number) {
    return isCovered(this.fixture, 'lineup') && now >= this.fixture.kickOff - hour;
  }

  get referee() {
    const { seed, id, league } = this.fixture;
    return makePerson(new Random(seed, id, 'referee'), league.origin);
  }

  /** It seldom takes place on neutral ground. */
  get isNeutral() {
    return this.fixture.number % 11 === 0;
  }

  get venue() {
    const { seed, id, home } = this.fixture;
    return this.isNeutral ? makeVenue(new Random(seed, id, 'venue'), home.traits.origin) : groundOf(home, seed);
  }

  /** Who is in it. */
  get cast() {
    const { seed, id } = this.fixture;
    this.#cast ??= castFootball(this.course, this.lineups, new Random(seed, id, 'cast'));
    return this.#cast;
  }

  /** What it takes to fill the time between its events. */
  get actions() {
    this.#actions ??= playActions(this);
    return this.#actions;
  }

  /** What has happened so far, and who was in it. */
  events(now: number): readonly FootballEvent[] {
    const { length } = this.moments(now);
    return length ? this.cast.events.slice(0, length) : [];
  }

  status(now: number) {
    const elapsed = now - this.fixture.kickOff;
    const fate = fateAt(this.fixture, now);
    if (fate) return footballFates[fate.kind];
    if (elapsed < 0) return '1';
    if (elapsed >= this.length) return '7';
    const [first, last, extra] = this.course.periods;
    const ends = [first!.end, last!.from, last!.end, extra?.end ?? Number.POSITIVE_INFINITY];
    return String(2 + ends.filter(end => elapsed >= end).length);
  }

  statusName(now: number) {
    return statuses[this.status(now)]![0];
  }

  /** The minute that is played; null but in the two halves. */
  runningTime(now: number) {
    const half = this.course.periods[{ 2: 0, 4: 1 }[this.status(now)] ?? -1];
    return half ? minuteAt(half, now - this.fixture.kickOff) : null;
  }

  score(now: number): Score {
    const scored = this.moments(now).filter(({ kind }) => goalKinds.includes(kind));
    const home = scored.filter(({ isHome }) => isHome).length;
    return [home, scored.length - home];
  }

  turns(now: number) {
    const told = this.moments(now).filter(({ kind }) => goalKinds.includes(kind) || redKinds.includes(kind));
    return told.map(({ at }) => this.fixture.kickOff + at);
  }

  protected makeRow = (now: number) => footballRow(this, now);

  liveEvents(from: number, to: number) {
    const { id, kickOff, home, away } = this.fixture;
    return this.moments(to)
      .filter(({ at, kind }) => kickOff + at > from && (goalKinds.includes(kind) || redKinds.includes(kind)))
      .map(({ at, kind, isHome, time }) => {
        const isGoal = goalKinds.includes(kind);
        const [homeScore, guestScore] = this.score(kickOff + at);
        return {
          eventType: isGoal ? 8201 : 8202,
          time: kickOff + at,
          data: {
            firstTag: `${time}'`,
            footTeamName: away.name,
            footTeamScore: String(guestScore),
            secTag: isGoal ? '进球' : '红牌',
            topTeamName: home.name,
            topTeamScore: String(homeScore),
            highLight: isHome ? 0 : 1,
            matchVtlId: id,
          },
        };
      });
  }
}
