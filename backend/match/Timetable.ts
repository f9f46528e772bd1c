import { dayIn, weekdayOf } from '../world/calendar.ts';
import { daysOf, type League, leagueSize } from './leagues.ts';

/** When a round is played. */
interface RoundDate {
  league: League;
  /** In which the season begins. */
  year: number;
  /** Counts from 0. */
  round: number;
  day: number;
  /** Counts the rounds of the day. */
  place: number;
}

/** The days of each season of a league. */
interface Days {
  /** On which its rounds are played. */
  ofRounds: readonly number[];
  /** How many rounds take place up to each day of a year, itself included. */
  until: Uint16Array;
}

export const matchesOfRound = leagueSize / 2;
/** More than any day has. No divisor of the numbers that badges and fates follow from, so that these change from week to week. */
const roundsOfDay = 83;
const daysOfYear = 52 * 7;
/** The first whole week of a year. */
const first = { year: 2025, week: 2871 };

/** The steps of five minutes in a day and in an hour. */
const [day, hour] = [288, 12];

/**
 * When every round of a sport is played. Each week goes like the last one, and each year has 52 of them, so the date
 * follows from the round, and the round from the date. Small leagues begin one after the other all around the clock.
 */
export class Timetable {
  readonly #week: League[][] = Array.from({ length: 7 }, () => []);
  readonly #days = new Map<League, Days>();
  readonly #smallOfDay: readonly number[];
  readonly #pause: number;

  /** `pause` counts the steps from one match of a small league's round to the next. */
  constructor(leagues: readonly League[], pause: number) {
    this.#pause = pause;
    const sorted = leagues.toSorted((a, b) => Number(b.level === 'small') - Number(a.level === 'small'));
    for (const league of sorted) {
      for (const weekday of league.weekdays) this.#week[weekday]!.push(league);
      const ofRounds = daysOf(league);
      const until = new Uint16Array(daysOfYear);
      for (const [round, day] of ofRounds.entries()) until.fill(round + 1, day);
      this.#days.set(league, { ofRounds, until });
    }
    this.#smallOfDay = this.#week.map(leagues => leagues.filter(({ level }) => level === 'small').length);
  }

  /** The rounds of a day. */
  on(day: number) {
    return this.#week[weekdayOf(day)]!.flatMap((_, place) => this.#at(day, place) ?? []);
  }

  #at(day: number, place: number): RoundDate | undefined {
    const league = this.#week[weekdayOf(day)]![place];
    if (!league) return undefined;
    const { ofRounds, until } = this.#days.get(league)!;
    const days = day - this.#begin(league, first.year);
    const years = Math.floor(days / daysOfYear);
    const round = until[days - years * daysOfYear]! - 1;
    if (ofRounds[round] !== days - years * daysOfYear) return undefined;
    return { league, year: first.year + years, round, day, place };
  }

  /** The Monday of the week in which a season begins. */
  #begin = ({ firstWeek }: League, year: number) => dayIn(first.week + firstWeek, 0) + (year - first.year) * daysOfYear;

  dateOf(league: League, year: number, round: number): RoundDate {
    const day = this.#begin(league, year) + this.#days.get(league)!.ofRounds[round]!;
    return { league, year, round, day, place: this.#week[weekdayOf(day)]!.indexOf(league) };
  }

  /**
   * Whether a round is one of friendlies, which no table counts. Small leagues have them in turn, every now and then,
   * so that a match with a shoot-out is never far.
   */
  isFriendly({ league, day, place }: RoundDate) {
    return Boolean(league.friendlies) && (day * 2 + place) % 9 === 0;
  }

  /** How many rounds of a season take place up to a day, itself included. */
  roundsUntil(league: League, year: number, day: number) {
    const { ofRounds, until } = this.#days.get(league)!;
    const days = day - this.#begin(league, year);
    return days < 0 ? 0 : (until[days] ?? ofRounds.length);
  }

  /** The number of the first match of a round. */
  numberOf = ({ day, place }: RoundDate) => (day * roundsOfDay + place) * matchesOfRound;

  /** The round that the match of a number belongs to. */
  find(number: number) {
    const rounds = Math.floor(number / matchesOfRound);
    return this.#at(Math.floor(rounds / roundsOfDay), rounds % roundsOfDay);
  }

  /** When a match of a round begins, in steps of five minutes since midnight. */
  stepOf({ league, day: date, place }: RoundDate, nth: number) {
    if (league.hour !== undefined) return league.hour * hour + nth * (hour / 2);
    const from = Math.floor((place / this.#smallOfDay[weekdayOf(date)]!) * day);
    return (from + nth * this.#pause) % day;
  }
}
