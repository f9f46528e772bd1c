/*
 * Ties the paths that team pages ask for to the functions that make the answers. Most entries only
 * read the parameters and pass them on with the call; the lists of years are shaped here. Those
 * years come from yearsOf, which matchesIn also consults before it gives out any matches, so the
 * lists and the schedules go together.
 */
import type { Answers } from '../../world/Call.ts';
import { basketballSquad, basketballStatistics } from './basketballFigures.ts';
import { basketballSeasons } from './basketballSeasons.ts';
import { basketballTeam } from './basketballTeam.ts';
import { footballSquad } from './footballSquad.ts';
import { footballTeam } from './footballTeam.ts';
import { basketballSchedule, footballSchedule } from './schedules.ts';
import { teamsToFollow } from './teamsToFollow.ts';
import { matchesIn, yearsOf } from './years.ts';

const football = '/data/app-team-channel-do';
const basketball = '/basketball/app-basketball-team-channel-do';

/** What the pages of teams ask for. */
export const teamAnswers: Answers = {
  '/data/app-do/teamForSelect': (_, call) => teamsToFollow(call),

  [`${football}/view`]: (params, call) => footballTeam(params.integer('id'), call),
  [`${football}/lineup`]: (params, call) => footballSquad(params.integer('id'), call),
  // In a small league yearsOf gives six years but matchesIn accepts only the first five. If the
  // latest is 2026, then 2021 is still listed, with a count of 0.
  [`${football}/matchYear`]: (params, call) =>
    yearsOf(call.world.football, params.integer('id'), call).map(year => ({
      matchYear: year,
      count: matchesIn(year, call.world.football, params.integer('id'), call).length,
    })),
  // The team is called vtlTeamId here, but id in the requests above.
  [`${football}/match`]: (params, call) => footballSchedule(params.integer('vtlTeamId'), params.digits('year'), call),

  [`${basketball}/view`]: (params, call) => basketballTeam(params.integer('id'), call),
  // Years are text here and numbers in football, and no count goes with them.
  [`${basketball}/matchScheduleYear`]: (params, call) =>
    yearsOf(call.world.basketball, params.integer('id'), call).map(year => ({ matchYear: String(year) })),
  [`${basketball}/matchSchedule`]: (params, call) =>
    basketballSchedule(params.integer('vtlTeamId'), params.digits('matchYear'), call),
  [`${basketball}/statisticsYear`]: (params, call) => basketballSeasons(params.integer('id'), call),
  // Gives the same answer as statisticsYear, so a change to basketballSeasons shows in both.
  [`${basketball}/squadYear`]: (params, call) => basketballSeasons(params.integer('id'), call),
  [`${basketball}/statistics`]: basketballStatistics,
  [`${basketball}/squad`]: basketballSquad,
};
