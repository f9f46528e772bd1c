import type { Fixtures } from '../match/Fixtures.ts';
import type { Answers, Call, Params } from '../world/Call.ts';
import { basketballStages } from './basketballStages.ts';
import { channelOf } from './channel.ts';
import { footballStages } from './footballStages.ts';
import { rankingAnswers } from './rankingAnswers.ts';
import { basketballSchedule, footballSchedule } from './schedules.ts';
import { seasonOf } from './seasons.ts';
import { transfersOf } from './transfers.ts';

const basketball = '/basketball/app-basketball-data-do';

/** A list of the one league that is asked for, or of none. */
function channelsOf(fixtures: Fixtures, params: Params, call: Call) {
  const league = fixtures.leagues.find(({ id }) => id === params.digits('leagueId'));
  return league ? [channelOf(fixtures, league, call)] : [];
}

/** What the page of a league asks for. */
export const leagueAnswers: Answers = {
  '/data/app-do/leagueChannelById': (params, call) => channelsOf(call.world.football, params, call),
  [`${basketball}/leagueBbChannelById`]: (params, call) => channelsOf(call.world.basketball, params, call),

  '/data/app-channel-do/cupStanding': (params, call) =>
    footballStages(seasonOf(call.world.football, params, call, 'vtlLeagueId'), call),
  [`${basketball}/rank`]: (params, call) =>
    basketballStages(seasonOf(call.world.basketball, params, call, 'leagueId'), call),

  '/data/app-do/schedule': (params, call) =>
    footballSchedule(seasonOf(call.world.football, params, call, 'leagueId'), call),
  [`${basketball}/schedule`]: (params, call) =>
    basketballSchedule(seasonOf(call.world.basketball, params, call, 'leagueId'), call),

  ...rankingAnswers,

  '/data/app-channel-do/transfer': (params, call) =>
    transfersOf(seasonOf(call.world.football, params, call, 'vtlLeagueId'), call),
};
