import { fixturesOf } from '../match/bySport.ts';
import type { Season } from '../match/Season.ts';
import { Call } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import { basketballStages } from './basketballStages.ts';
import { channelOf } from './channel.ts';
import { footballStages } from './footballStages.ts';
import { seasonsOf } from './seasons.ts';

/**
 * Finds a league by the fields of its channel, and by a `text` that stands in the stages of its latest season, such as
 * "待定" or "roadVs16". True and false ask only whether there is anything.
 */
export function leagueOfKind(world: World, { sportsId = 1, text, ...wishes }: Record<string, unknown>) {
  const call = new Call(world, {});
  const fixtures = fixturesOf(world, Number(sportsId));
  const stagesOf: (season: Season, call: Call) => unknown = sportsId === 1 ? footballStages : basketballStages;
  return fixtures.leagues.find(league => {
    const channel: Record<string, unknown> = channelOf(fixtures, league, call);
    const fits = Object.entries(wishes).every(
      ([key, wish]) => (typeof wish === 'boolean' ? Boolean(channel[key]) : channel[key]) === wish,
    );
    const [season] = seasonsOf(fixtures, league, call.now);
    return fits && (!text || JSON.stringify(stagesOf(season!, call)).includes(String(text)));
  })?.id;
}
