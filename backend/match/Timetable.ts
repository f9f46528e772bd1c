import { dayIn, weekdayOf, weekOf } from '../world/calendar.ts';
import { type League, leagueSize, roundsOf } from './leagues.ts';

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

interface Place {
  league: League;
  /** Which of the league's rounds of the week it is. */
  nth: number;
}

export const matchesOfRound = leagueSize / 2;
/** More than any day has. No divisor of the numbers that badges and fates follow from, so that these change from week to week. */
const roundsOfDay = 83;
const weeksOfYear = 52;
/** The first whole week of a year. */
const first = { year: 2025, week: 2871 };

/** The steps of five minutes in a day and in an hour. */
const [day, hour] = [288, 12];

/**
 * When every round of a sport is played. Each week goes like the last one, and each year has 52 of them, so the date
 * follows from the round, and the round from the date. Small leagues begin one after the other all around the clock.
 */
export class Timetable {
  readonly #week: Place[][] = Array.from({ length: 7 }, () => []);
  /** The places of each league on its days. */
  readonly #places = new Map<League, number[]>();
  readonly #smallOfDay: readonly number[];
  readonly #pause: number;

  /** `pause` counts the steps from one match of a small league's round to the next. */
  constructor(leagues: readonly League[], pause: number) {
    this.#pause = pause;
    const sorted = leagues.toSorted((a, b) => Number(b.level === 'small') - Number(a.level === 'small'));
    for (const league of sorted) {
      this.#places.set(
        league,
        league.weekdays.map((weekday, nth) => this.#week[weekday]!.push({ league, nth }) - 1),
      );
    }
    this.#smallOfDay = this.#week.map(places => places.filter(({ league }) => league.level === 'small').length);
  }

  /** The rounds of a day. */
  on(day: number) {
    return this.#week[weekdayOf(day)]!.flatMap((_, place) => this.#at(day, place) ?? []);
  }

  #at(day: number, place: number): RoundDate | undefined {
    const { league, nth } = this.#week[weekdayOf(day)]![place] ?? {};
    if (!league) return undefined;
    const weeks = weekOf(day) - first.week - league.firstWeek;
    const years = Math.floor(weeks / weeksOfYear);
    const turn = (weeks - years * weeksOfYear) / (league.every ?? 1);
    const round = turn * league.weekdays.length + nth!;
    if (!Number.isInteger(turn) || round >= roundsOf(league)) return undefined;
    return { league, year: first.year + years, round, day, place };
  }

  dateOf(league: League, year: number, round: number): RoundDate {
    const { weekdays, firstWeek, every = 1 } = league;
    const nth = round % weekdays.length;
    const week = firstWeek + (year - first.year) * weeksOfYear + Math.floor(round / weekdays.length) * every;
    return {
      league,
      year,
      round,
      day: dayIn(first.week + week, weekdays[nth]!),
      place: this.#places.get(league)![nth]!,
    };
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
    const { weekdays, firstWeek, every = 1 } = league;
    const weeks = weekOf(day) - first.week - firstWeek - (year - first.year) * weeksOfYear;
    const turn = Math.floor(weeks / every);
    const before = weeks % every ? weekdays.length : weekdays.filter(weekday => weekday <= weekdayOf(day)).length;
    return Math.max(0, Math.min(turn * weekdays.length + before, roundsOf(league)));
  }

  /** The number of the first match of a round. */
  numberOf = ({ day, place }: RoundDate) => (day * roundsOfDay + place) * matchesOfRound;

  /** The round that the match of a number belongs to, and its place there. */
  find(number: number) {
    const rounds = Math.floor(number / matchesOfRound);
    const date = this.#at(Math.floor(rounds / roundsOfDay), rounds % roundsOfDay);
    return date && { date, nth: number % matchesOfRound };
  }

  /** When a match of a round begins, in steps of five minutes since midnight. */
  stepOf({ league, day: date, place }: RoundDate, nth: number) {
    if (league.hour !== undefined) return league.hour * hour + nth * (hour / 2);
    const from = Math.floor((place / this.#smallOfDay[weekdayOf(date)]!) * day);
    return (from + nth * this.#pause) % day;
  }
}
