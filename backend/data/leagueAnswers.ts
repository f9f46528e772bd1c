import type { Fixtures } from '../match/Fixtures.ts';
import type { Season } from '../match/Season.ts';
import type { Answer, Answers, Call, Params } from '../world/Call.ts';
import { basketballStages } from './basketballStages.ts';
import { channelOf } from './channel.ts';
import { footballStages } from './footballStages.ts';
import { rankingAnswers } from './rankingAnswers.ts';
import { basketballSchedule, footballSchedule } from './schedules.ts';
import { isWatched, seasonOf } from './seasons.ts';
import { transfersOf } from './transfers.ts';

const basketball = '/basketball/app-basketball-data-do';

/** A list of the one league that is asked for, or of none. */
function channelsOf(fixtures: Fixtures, params: Params, call: Call) {
  const league = fixtures.leagues.find(({ id }) => id === params.digits('leagueId'));
  return league ? [channelOf(fixtures, league, call)] : [];
}

/** Answers what `tell` says of a season, and `nothing` for a league that nobody watches. */
const about =
  (
    sport: 'football' | 'basketball',
    idKey: string,
    tell: (season: Season, call: Call) => unknown,
    nothing: unknown,
  ): Answer =>
  (params, call) => {
    const season = seasonOf(call.world[sport], params, call, idKey);
    return isWatched(season.league) ? tell(season, call) : nothing;
  };

const noStages = { introduce: null, list: [] };

/** What the page of a league asks for. */
export const leagueAnswers: Answers = {
  '/data/app-do/leagueChannelById': (params, call) => channelsOf(call.world.football, params, call),
  [`${basketball}/leagueBbChannelById`]: (params, call) => channelsOf(call.world.basketball, params, call),

  '/data/app-channel-do/cupStanding': about('football', 'vtlLeagueId', footballStages, noStages),
  [`${basketball}/rank`]: about('basketball', 'leagueId', basketballStages, noStages),

  '/data/app-do/schedule': about('football', 'leagueId', footballSchedule, []),
  [`${basketball}/schedule`]: about('basketball', 'leagueId', basketballSchedule, []),

  '/data/app-channel-do/transfer': about('football', 'vtlLeagueId', transfersOf, null),

  ...rankingAnswers,
};
