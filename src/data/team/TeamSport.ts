import type { ComponentType } from 'react';
import type { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import type { Sport } from '../../sport/Sport';
import type { ScheduleFilter, TeamMatch, TeamSchedule, TeamYear } from './schedule/TeamSchedule';
import type { TeamProfile } from './TeamProfile';

interface TeamTab {
  title: string;
  /** Finds the team with `useTeam`. */
  View: ComponentType;
}

/** All that tells the page of a football team from that of a basketball team. */
export interface TeamSport<Profile extends TeamProfile = TeamProfile> extends Sport {
  getProfile(id: number, how: How): Promise<Profile | Failure>;
  /** In their order; none as long as they can't be known. */
  tabsOf(profile: Profile | null): readonly TeamTab[];
  /** Whether the profile tells if the user follows the team. Otherwise their list does. */
  tellsFollow: boolean;
  /** Whether a follow, or its end, leads back to 赛程. */
  followShowsMatches: boolean;
  /** The height of the header, and where its content begins. */
  headerClass: string;
  /** How the cards in the tabs stand apart. */
  cardClass: string;

  getYears(id: number, how: How): Promise<readonly TeamYear[] | Failure>;
  getSchedule(id: number, year: string, how: How): Promise<TeamSchedule | Failure | null>;
  /** Whether the schedule begins with the present year, if the team has it, and not just with the first one. */
  beginsNow: boolean;
  /** Whether a filter that isn't the first one lets a match pass. */
  fits(match: TeamMatch, filter: ScheduleFilter, profile: Profile | null): boolean;
  /** The room for the score of a match. */
  scoreClass: string;
}
