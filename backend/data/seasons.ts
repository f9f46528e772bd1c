import type { Fixtures } from '../match/Fixtures.ts';
import type { League } from '../match/leagues.ts';
import { type Call, type Params, Refusal, refuseMissing } from '../world/Call.ts';

/** How many seasons of a league can be looked up. */
const count = 5;

/** The seasons of a league, the latest first. The next one comes when it has been drawn and the last one is over. */
export function seasonsOf(fixtures: Fixtures, league: League, now: number) {
  const last = fixtures.seasonAt(league, now);
  const next = fixtures.season(league, last.year + 1);
  const isNext = last.share(now) === 1 && next.isDrawn(0, now);
  const { year } = isNext ? next : last;
  return Array.from({ length: count }, (_, i) => fixtures.season(league, year - i));
}

/** Of some small leagues nothing is told but their name. */
export const isWatched = ({ level, id }: League) => level !== 'small' || id % 7 !== 3;

/** Some others don't say when their seasons begin and end. */
export const isDated = ({ level, id }: League) => level !== 'small' || id % 9 !== 4;

/** The league that a call is about. */
export function leagueOf(fixtures: Fixtures, id: number) {
  const league = fixtures.leagues.find(league => league.id === id);
  if (!league) refuseMissing('赛事不存在');
  return league;
}

/** The season that a call is about. Football names it by its text, basketball by the year in which it begins. */
export function seasonOf(fixtures: Fixtures, params: Params, { now }: Call, idKey: string) {
  const league = leagueOf(fixtures, params.integer(idKey));
  const isMeant =
    fixtures.sportId === 1
      ? ({ name }: { name: string }) => name === params.text('season')
      : ({ year }: { year: number }) => year === params.digits('seasonId');
  const season = seasonsOf(fixtures, league, now).find(isMeant);
  if (!season) throw new Refusal(404, '赛季不存在');
  return season;
}
