import type { ReactNode } from 'react';
import type { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import type { Sport } from '../../sport/Sport';
import type { LeagueSeason } from './LeagueApi';
import type { ScheduleRound } from './schedule/ScheduleRound';
import type { StatsSport } from './statistics/StatsSport';

/** A part of a season, such as the tables of its groups or a bracket, which needs no title. */
interface Stage {
  name: string | null;
  road: unknown;
}

/** How a season stands, with what is told of the league below. */
export interface LeaguePoints<S extends Stage = Stage> {
  /** HTML. */
  introduction: string | null;
  list: readonly S[] | null;
}

/** All that tells the leagues of football from those of basketball. */
export interface LeagueSport<S extends Stage = Stage> extends Sport {
  hasTransfers: boolean;

  getPoints(season: LeagueSeason, how: How): Promise<LeaguePoints<S> | Failure | null>;
  Stage(props: { stage: S }): ReactNode;

  getSchedule(season: LeagueSeason, how: How): Promise<readonly ScheduleRound[] | Failure>;
  /** Of the name above the matches of a round. */
  headingHeight: number;
  /** The round that opens when none is marked. */
  unmarkedRound: 'first' | 'last';
  /** Whether the schedule goes to the current round when the user chooses another season. */
  findsRound: boolean;

  players: StatsSport;
  teams: StatsSport;

  /** Counts the matches opened from a schedule. */
  matchEvent?: string;
}
