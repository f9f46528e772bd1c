import { expertsOf } from '../experts/Experts.ts';
import type { Match } from '../match/Match.ts';
import { logoOf } from '../match/sharedFields.ts';
import { latestNews, type News } from '../news/News.ts';
import { headlineOf } from '../news/newsRow.ts';
import { newsTypes } from '../news/Publication.ts';
import type { Plan } from '../plans/Plan.ts';
import { plansOf } from '../plans/Plans.ts';
import { planRow } from '../plans/planRow.ts';
import { titleOf } from '../plans/texts.ts';
import type { Call } from '../world/Call.ts';
import { hour } from '../world/calendar.ts';
import { articleHit, matchHit } from './hits.ts';

/** Finds things of one kind. */
export interface Finder<T = unknown> {
  /** What users can open now, the best first. */
  all: (call: Call) => readonly T[];
  /** The texts in which a word is looked for: what has it in the first one comes first. */
  texts: (item: T, call: Call) => readonly (string | null | undefined)[];
  /** Makes the hit, for those that are sent, from the text that has the word. */
  write: (item: T, call: Call, found: string) => object;
}

function leaguesOf({ world: { football, basketball } }: Call) {
  return [football, basketball].flatMap(({ sportId, leagues }) =>
    leagues.map(league => ({ sportsId: sportId, league })),
  );
}

const teamsOf = (matches: readonly Match[]) =>
  matches.map(({ fixture: { home, away } }) => `${home.name} ${away.name}`).join(' ');

const leagueNamesOf = (matches: readonly Match[]) => matches.map(({ fixture }) => fixture.league.name).join(' ');

const day = 24 * hour;

/** What is played or comes next, by time, and what is over, the latest first. */
function matchesOfWeek({ world, now }: Call) {
  const matches = [world.football, world.basketball]
    .flatMap(fixtures => fixtures.listed(now - 3 * day, now + 4 * day, now))
    .sort((one, other) => one.fixture.kickOff - other.fixture.kickOff);
  return [...matches.filter(match => !match.isOver(now)), ...matches.filter(match => match.isOver(now)).reverse()];
}

export const articlesOf = (call: Call) =>
  latestNews(call).filter((news): news is News => 'match' in news && news.type === newsTypes.article);

const finder = <T>(finder: Finder<T>) => finder as Finder;

/** By the number of their kind. */
export const finders: Readonly<Record<number, Finder>> = {
  1: finder({
    all: ({ world }) => expertsOf(world).all,
    texts: ({ name }) => [name],
    write: ({ expertId, name, logo, sports }) => ({ sportsId: sports[0], id: expertId, name, logo }),
  }),
  2: finder<Plan>({
    all: ({ world, now }) => [1, 2].flatMap(sportsId => plansOf(world).current(sportsId, now)),
    texts: plan => [titleOf(plan), teamsOf(plan.matches), plan.expert.name, leagueNamesOf(plan.matches)],
    write: planRow,
  }),
  3: finder({
    all: leaguesOf,
    texts: ({ league }) => [league.fullName, league.name],
    write: ({ sportsId, league: { id } }, _, name) => ({ sportsId, id, name, logo: `/pictures/league/${id}.svg` }),
  }),
  4: finder({
    all: call => leaguesOf(call).flatMap(({ sportsId, league }) => league.clubs.map(club => ({ sportsId, club }))),
    texts: ({ club }) => [club.name],
    write: ({ sportsId, club }) => ({ sportsId, id: club.id, name: club.name, logo: logoOf(club) }),
  }),
  5: finder({ all: matchesOfWeek, texts: match => [teamsOf([match])], write: matchHit }),
  6: finder({ all: articlesOf, texts: (news, { world }) => [headlineOf(news, world)], write: articleHit }),
};
