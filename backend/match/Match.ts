import { minute, second } from '../world/calendar.ts';
import { fateOf } from './fates.ts';
import type { League, Team } from './leagues.ts';
import type { Season } from './Season.ts';

/** The goals or points of both sides. */
export type Score = readonly [home: number, away: number];

/** Who plays whom, and when. */
export interface Fixture {
  id: number;
  /** Counts the matches of a sport. Which badges, numbers and fates a match has follows from it, so all keep occurring. */
  number: number;
  kickOff: number;
  league: League;
  home: Team;
  away: Team;
  seed: number;
  season: Season;
  /** Counts from 1. */
  round: number;
  /** What it counts for. */
  part: 'table' | 'friendly' | 'knockOut';
  /** How far a cup has come, or the group. */
  stage: string | null;
  /** It never ends level; a second leg only if the first one doesn't decide. */
  needsWinner: boolean;
  /** For the second of two legs, the first one. */
  firstLeg: Fixture | null;
  /** How likely the home side is to win, if one of the two does. */
  homeChance: number;
}

/** The guests are 0, the home side is 1. */
export type Side = 0 | 1;

/** What the app alerts its users to. */
interface LiveEvent {
  eventType: number;
  time: number;
  data: object;
}

export type Row = Readonly<Record<string, unknown>>;

/** Kick-offs, line-ups and odds change on this grid. */
export const step = 5 * minute;

export abstract class Match {
  readonly fixture: Fixture;
  /** How long it takes until it ends or is broken off; nothing when it is never played. */
  abstract readonly length: number;
  /** How much a goal or a point counts in the odds. */
  abstract readonly weight: number;
  #row: Row = {};
  #rowFrom = 0;
  #rowUntil = 0;

  constructor(fixture: Fixture) {
    this.fixture = fixture;
  }

  get end() {
    return this.fixture.kickOff + this.length;
  }

  /** Whether it is not played to its end. */
  get isVoid() {
    return fateOf(this.fixture) !== undefined;
  }

  hasBegun(now: number) {
    return now >= this.fixture.kickOff;
  }

  isPlaying(now: number) {
    return this.hasBegun(now) && !this.isOver(now);
  }

  isOver(now: number) {
    return this.hasBegun(now) && now >= this.end;
  }

  /** It was played to its end. */
  isFinished(now: number) {
    return this.isOver(now) && !this.isVoid;
  }

  /** The milliseconds since the kick-off, up to the end. */
  elapsed(now: number) {
    return Math.min(now - this.fixture.kickOff, this.length - 1);
  }

  /** As the server numbers it. */
  abstract status(now: number): number | string;

  /** The match as the lists show it. It stays the same object while nothing can have changed. */
  row(now: number) {
    if (now < this.#rowFrom || now >= this.#rowUntil) {
      const pace = this.hasBegun(now) ? second : step;
      this.#rowFrom = this.isOver(now) ? this.end : Math.floor(now / pace) * pace;
      this.#rowUntil = this.isOver(now) ? Number.POSITIVE_INFINITY : this.#rowFrom + pace;
      this.#row = this.makeRow(this.#rowFrom);
    }
    return this.#row;
  }

  /** How a side stood in its table when the match began, or stands now if it has not. Some cups have no tables. */
  standingOf(team: Team, now: number) {
    const { season, kickOff } = this.fixture;
    return season.tables.standingOf(team, Math.min(now, kickOff));
  }

  protected abstract makeRow(now: number): Row;

  /** The goals or points so far, without a shoot-out. */
  abstract score(now: number): Score;

  /** By how much the home side leads. */
  lead(now: number) {
    const [home, away] = this.score(now);
    return home - away;
  }

  /** The moments so far that changed the odds. */
  abstract turns(now: number): number[];

  /** The live events after `from`, up to and including `to`. */
  abstract liveEvents(from: number, to: number): LiveEvent[];
}
