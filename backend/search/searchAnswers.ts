import type { Match } from '../match/Match.ts';
import type { Answers, Call } from '../world/Call.ts';
import { articlesOf, type Finder, finders } from './finders.ts';
import { articleHit, matchHit } from './hits.ts';

/** How many hits of each kind stand side by side. */
const few = 3;

/** How many hot matches and articles wait for those who have not typed anything. */
const hot = { matches: 6, articles: 4 };

function find({ all, texts, write }: Finder, word: string, call: Call, most?: number) {
  const sought = word.toLowerCase();
  return all(call)
    .flatMap(item => {
      const all = texts(item, call);
      const place = all.findIndex(text => text?.toLowerCase().includes(sought));
      return place < 0 ? [] : { item, place, found: all[place]! };
    })
    .sort((one, other) => one.place - other.place)
    .slice(0, most)
    .map(({ item, found }) => write(item, call, found));
}

/** Of the largest matches those that have begun last, and those that come next. */
function hotMatches(call: Call) {
  const distance = ({ fixture }: Match) => Math.abs(fixture.kickOff - call.now);
  const matches = [call.world.football, call.world.basketball]
    .flatMap(fixtures => fixtures.current(call.now))
    .filter(({ fixture, length }) => fixture.league.level === 'first' && length)
    .sort((one, other) => distance(one) - distance(other));
  const haveBegun = (begun: boolean) => matches.filter(match => match.hasBegun(call.now) === begun);
  return [true, false].flatMap(begun => haveBegun(begun).slice(0, hot.matches / 2));
}

export const searchAnswers: Answers = {
  '/info/app-search/index': (_, call) => [
    { type: 5, list: hotMatches(call).map(match => matchHit(match, call)) },
    {
      type: 6,
      list: articlesOf(call)
        .slice(0, hot.articles)
        .map(news => articleHit(news, call)),
    },
  ],

  /** A few hits of each kind for type 0, and all hits of one kind for any other. */
  '/info/app-search/query'(params, call) {
    const [wanted, word] = [params.integer('type'), params.text('word').trim()];
    if (!word) return [];
    return Object.entries(finders)
      .map(([type, finder]) => ({ type: Number(type), finder }))
      .filter(({ type }) => !wanted || type === wanted)
      .map(({ type, finder }) => ({ type, list: find(finder, word, call, wanted ? undefined : few) }))
      .filter(({ list }) => list.length);
  },
};
