import type { Origin } from '../world/names.ts';
import type { Region } from './regions.ts';

/** What tells the matches and teams of one league from those of another. */
export interface Traits {
  /** `small` leagues fill the present with matches, and are listed only shortly before and after them. */
  level: 'first' | 'second' | 'small';
  name: string;
  /** Its whole name, if it has another one. */
  fullName?: string | undefined;
  color: string;
  origin: Origin;
  cup?: boolean;
  /** Follows the names of its teams, such as those of a youth league. */
  suffix?: string;
  /** The players' highest age. */
  under?: number;
  /** Whether its teams buy players twice a year, and tell of it. */
  trades?: boolean;
  /** Basketball: played in two halves instead of four quarters. */
  halves?: boolean;
}

export interface Team {
  id: number;
  name: string;
  /** Of its own league, wherever it plays: they tell where its players come from, how good and how old they are. */
  traits: Traits;
}

/** Every league and cup has as many teams, so a round has 12 matches or less. */
export const leagueSize = 24;

/** How a season goes: first a round robin in each group, then rounds of ties whose winners go on, or friendlies. */
export interface Format {
  groups: number;
  /** How often two teams of a group meet, half of it at home. */
  meetings: number;
  /** How many matches the two teams of a tie play at most, for each round in which one of them goes on. */
  knockOuts?: readonly number[];
  friendlies?: number;
}

/** When the rounds of a season are played. */
export interface Dates {
  /** The days of a week with a round each, from Monday, 0. */
  weekdays: readonly number[];
  /** When the first match of a round begins. Small leagues take the times that are free. */
  hour?: number;
  /** The week of the year in which the season begins. */
  firstWeek: number;
  /** It plays every so many weeks. */
  every?: number;
}

export interface League extends Traits, Format, Dates {
  id: number;
  /** Played by national teams: first comes the cup of men, then that of women. */
  nations?: boolean;
  /** Whose clubs may take part. */
  regions: readonly Region[];
  /** The clubs that were founded for it. */
  clubs: readonly Team[];
  /** Who plays in the season that begins in a year, the best first. */
  teamsIn: (year: number) => readonly Team[];
  /** How many of the first in the table go up or on, and how many of the last go down. */
  up: number;
  down: number;
}

/** The rounds that count in the tables. */
export const groupRoundsOf = ({ groups, meetings }: Format) => groups && meetings * (leagueSize / groups - 1);

const sum = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

export const roundsOf = (format: Format) =>
  groupRoundsOf(format) + sum(format.knockOuts ?? []) + (format.friendlies ?? 0);

/**
 * The days on which a league plays, counted from the Monday of the week in which its season begins. Where it doesn't play
 * every week, the matches of a tie follow each other week by week.
 */
export function daysOf(league: Format & Dates) {
  const { weekdays, every = 1, knockOuts = [] } = league;
  const rounds = Array.from({ length: roundsOf(league) }, (_, round) => round);
  if (every === 1)
    return rounds.map(round => Math.floor(round / weekdays.length) * 7 + weekdays[round % weekdays.length]!);
  const turns = [...Array<number>(groupRoundsOf(league)).fill(1), ...knockOuts];
  return turns.flatMap((games, turn) => rounds.slice(0, games).map(game => (turn * every + game) * 7 + weekdays[0]!));
}
