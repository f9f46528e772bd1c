import { hour, minute, writeTime } from '../world/calendar.ts';
import { makePerson, makeVenue } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import { absencesAt } from './absences.ts';
import { isCovered } from './coverage.ts';
import { fateOf } from './fates.ts';
import { playActions } from './footballActions.ts';
import { castFootball, type FootballEvent } from './footballCast.ts';
import {
  type FootballCourse,
  goalKinds,
  kinds,
  minuteAt,
  playFootball,
  redKinds,
  yellowKinds,
} from './footballCourse.ts';
import { type FootballLineup, makeLineup } from './footballLineup.ts';
import type { Team } from './leagues.ts';
import { type Fixture, Match } from './Match.ts';
import { footballPlays, makeOdds } from './odds.ts';
import { logoOf, lotteryNumber, makeSharedFields, writeNumber } from './sharedFields.ts';
import { footballPositions, seasonOf, squadOf } from './squads.ts';

const major: readonly number[] = [...goalKinds, ...redKinds, kinds.missedPenalty, kinds.video];

/** How the lists number the two halves of a substitution. */
const [on, off] = [110, 111];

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
  readonly weight = 1;
  readonly course: FootballCourse;
  readonly #fate: string | undefined;
  #lineups: readonly [FootballLineup, FootballLineup] | undefined;
  #cast: ReturnType<typeof castFootball> | undefined;
  #actions: readonly FootballEvent[] | undefined;

  constructor(fixture: Fixture) {
    super(fixture);
    const fate = fateOf(fixture);
    this.course = playFootball(fixture);
    this.#fate = fate && fateStatuses[fate.kind];
    this.length = fate ? fate.minutes * minute : this.course.length;
  }

  /** What has happened so far. */
  #moments(now: number) {
    const elapsed = this.elapsed(now);
    return this.course.moments.filter(({ at }) => at <= elapsed);
  }

  /** The guests' lineup and that of the home side. */
  get lineups() {
    this.#lineups ??= [this.#lineup(this.fixture.away), this.#lineup(this.fixture.home)];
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
    return makeVenue(new Random(seed, this.isNeutral ? id : home.id, 'venue'), home.traits.origin);
  }

  #lineup(team: Team) {
    const { seed, id, kickOff } = this.fixture;
    const squad = squadOf(team, footballPositions, seed, seasonOf(kickOff));
    return makeLineup(squad, absencesAt(squad.players, kickOff, seed), new Random(seed, id, team.id, 'lineup'));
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
    const { length } = this.#moments(now);
    return length ? this.cast.events.slice(0, length) : [];
  }

  status(now: number) {
    const elapsed = now - this.fixture.kickOff;
    if (this.#fate && elapsed >= (this.length || Number.NEGATIVE_INFINITY)) return this.#fate;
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

  /** It was played to its end. */
  isFinished(now: number) {
    return this.isOver(now) && !this.#fate;
  }

  /** The goals of the home side and of the guests so far, without the shoot-out. */
  score(now: number) {
    const scored = this.#moments(now).filter(({ kind }) => goalKinds.includes(kind));
    const home = scored.filter(({ isHome }) => isHome).length;
    return [home, scored.length - home] as const;
  }

  lead(now: number) {
    const [home, guest] = this.score(now);
    return home - guest;
  }

  turns(now: number) {
    const told = this.#moments(now).filter(({ kind }) => goalKinds.includes(kind) || redKinds.includes(kind));
    return told.map(({ at }) => this.fixture.kickOff + at);
  }

  /** The figures of one side, each under the side's name and its own; null as long as they do not exist. */
  #figures(now: number, side: 'home' | 'guest') {
    const { periods, kicks } = this.course;
    const [first, last, extra] = periods;
    const isHome = side === 'home' ? 1 : 0;
    const elapsed = this.length ? Math.min(now - this.fixture.kickOff, this.length) : -1;
    const own = this.#moments(now).filter(moment => moment.isHome === isHome);
    const count = (kinds: readonly number[], from = 0, until = this.length) =>
      elapsed < from ? null : own.filter(({ kind, at }) => kinds.includes(kind) && at < until).length;

    return {
      [`${side}Corner`]: count([kinds.corner]),
      [`${side}Red`]: count(redKinds),
      [`${side}Yellow`]: count(yellowKinds),
      [`${side}Score90`]: count(goalKinds, 0, last!.end),
      [`${side}ScoreHalf`]: count(goalKinds, first!.end, first!.end),
      [`${side}ScoreOt`]: extra ? count(goalKinds, last!.end) : null,
      [`${side}ScorePk`]:
        kicks.length && elapsed >= extra!.end
          ? kicks.filter(kick => kick.isGoal && kick.isHome === isHome && kick.at <= elapsed).length
          : null,
    };
  }

  /** What the lists tell. Some matches also show the first event of every other kind. */
  #majorEvents(now: number) {
    const { number } = this.fixture;
    const told = number % 9 === 0 ? new Set<number>() : undefined;
    return this.events(now)
      .filter(({ kind }) => major.includes(kind) || (told && !told.has(kind) && told.add(kind)))
      .flatMap(({ isHome, kind, time, player, other }) =>
        kind === kinds.substitution
          ? [
              { isHome, kind: on, name: player.name, time },
              { isHome, kind: off, name: other!.name, time },
            ]
          : { isHome, kind, name: player.name, time },
      );
  }

  protected makeRow(now: number) {
    const { fixture } = this;
    const { number, kickOff, home, away } = fixture;
    const status = this.status(now);
    const [word, color] = statuses[status]!;

    const row = {
      anchors: 0,
      color,
      dcMatchNo: number % 5 === 0 ? writeNumber(number) : null,
      guestLogo: logoOf(away),
      guestName: away.name,
      guestRanking: this.standingOf(away, now)?.rank.toString() ?? null,
      homeRanking: this.standingOf(home, now)?.rank.toString() ?? null,
      jcMatchNo: lotteryNumber(fixture),
      lineup: this.hasLineup(now) ? 1 : 0,
      matchDate: writeTime(kickOff).slice(0, 10),
      rounds: fixture.needsWinner ? null : String(fixture.round),
      sfcMatchNo: number % 23 === 0 ? String(1 + ((number / 23) % 14)) : null,
      show: this.runningTime(now) ?? word,
      status,
      fjLiveId: null,
      locationCn: this.isNeutral && number % 2 ? this.venue : null,
      neutrality: this.isNeutral ? 1 : 0,
      oddsList: status === '1' ? makeOdds(fixture, footballPlays, now) : null,
      majorEventList: this.#majorEvents(now),
    };
    // In a list of a thousand matches, spreading these would take most of the time.
    return Object.assign(row, makeSharedFields(fixture), this.#figures(now, 'home'), this.#figures(now, 'guest'));
  }

  liveEvents(from: number, to: number) {
    const { id, kickOff, home, away } = this.fixture;
    return this.#moments(to)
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
