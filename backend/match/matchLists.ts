import { listRow } from '../plans/badges.ts';
import { type Answers, type Call, type Params, Refusal } from '../world/Call.ts';
import { readDay, startOf } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import type { Fixtures } from './Fixtures.ts';
import type { League } from './leagues.ts';
import type { Match } from './Match.ts';

/** The hot lists, by the id that their labels carry. */
export const hotLists = new Map([
  ['hot', { title: '热门', belongs: ({ level }: League) => level === 'first' }],
  ['home', { title: '国内', belongs: ({ level, origin }: League) => level !== 'small' && origin === 'home' }],
]);

const lists: Record<string, (fixtures: Fixtures, params: Params, call: Call) => Match[]> = {
  matchAll(fixtures, _, call) {
    const { open, over } = split(fixtures.current(call.now), call);
    return [...open, ...over];
  },
  matchIng: (fixtures, _, call) => fixtures.current(call.now).filter(match => match.isPlaying(call.now)),
  matchSchedule: (fixtures, params, call) => ofDay(fixtures, params, call).filter(match => !match.hasBegun(call.now)),
  matchResult: (fixtures, params, call) => split(ofDay(fixtures, params, call), call).over,
  matchCustom(fixtures, params, call) {
    const list = hotLists.get(params.text('id') || 'hot');
    return overFirst(
      fixtures.current(call.now).filter(match => list?.belongs(match.fixture.league)),
      call,
    );
  },
  matchFocus(fixtures, _, call) {
    const followed = (call.me.followed.get(fixtures.sportId) ?? []).flatMap(id => fixtures.find(id) ?? []);
    return overFirst(
      followed.sort((a, b) => a.fixture.kickOff - b.fixture.kickOff),
      call,
    );
  },
};

/** The answers to the list calls of one sport. */
export const matchLists = (prefix: string, fixturesOf: (world: World) => Fixtures): Answers =>
  Object.fromEntries(
    Object.entries(lists).map(([name, list]) => [
      `${prefix}/${name}`,
      (params, call) => list(fixturesOf(call.world), params, call).map(match => listRow(match, call.world, call.now)),
    ]),
  );

function ofDay(fixtures: Fixtures, params: Params, { now }: Call) {
  const day = readDay(params.text('id'));
  if (day === undefined) throw new Refusal(400, '日期错误');
  return fixtures.listed(startOf(day), startOf(day + 1), now);
}

/** What is played or comes next, by time, and what is over, the latest first. */
function split(matches: readonly Match[], { now }: Call) {
  return {
    open: matches.filter(match => !match.isOver(now)),
    over: matches.filter(match => match.isOver(now)).reverse(),
  };
}

/** Results that lead a list are gathered by the app under a header of their own, below the others. */
function overFirst(matches: readonly Match[], call: Call) {
  const { open, over } = split(matches, call);
  return [...over, ...open];
}
