import type { Origin } from '../world/names.ts';
import type { Region } from './regions.ts';

/** What tells the matches and teams of one league from those of another. */
export interface Traits {
  /** `small` leagues fill the present with matches, and are listed only shortly before and after them. */
  level: 'first' | 'second' | 'small';
  name: string;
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

/** How a season goes: first a round robin in each group, then rounds whose winners go on, or friendlies. */
export interface Format {
  groups: number;
  /** How often two teams of a group meet, half of it at home. */
  meetings: number;
  knockOuts?: number;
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

export const roundsOf = (format: Format) => groupRoundsOf(format) + (format.knockOuts ?? 0) + (format.friendlies ?? 0);
