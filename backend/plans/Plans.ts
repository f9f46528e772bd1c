import type { Expert } from '../experts/Expert.ts';
import { expertsOf } from '../experts/Experts.ts';
import { sportOf } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { dayOf } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import { findHosts } from './hosts.ts';
import { matchesOf } from './matches.ts';
import type { Plan } from './Plan.ts';
import { findHeadline, writePlans } from './writePlans.ts';

/** How many days back histories and records reach. */
const memory = 31;

/** How far away a plan can be found, in days. */
const horizon = 400;

/** All plans for the matches of one day and sport. */
interface Day {
  plans: readonly Plan[];
  byMatch: ReadonlyMap<Match, readonly Plan[]>;
  byExpert: ReadonlyMap<Expert, readonly Plan[]>;
  hosts: ReadonlyMap<Match, readonly Expert[]>;
}

/** All plans. What experts write follows from the matches of each day, so nothing is stored. */
export class Plans {
  readonly #world: World;
  readonly #days = new Map<number, Day>();
  readonly #matches = new Map<number, readonly Match[]>();

  constructor(world: World) {
    this.#world = world;
  }

  find(id: number) {
    const day = Math.floor(id / 100_000);
    if (Math.abs(day - dayOf(this.#world.now())) > horizon) return undefined;
    return this.#day(id % 10, day).plans.find(plan => plan.id === id);
  }

  /** Those on a match, as far as they are published, the newest first. */
  ofMatch(match: Match, now: number) {
    const day = this.#day(sportOf(match), dayOf(match.fixture.kickOff));
    return published(day.byMatch.get(match) ?? [], now);
  }

  /** Who talks about a match while it is played. */
  hostsOf(match: Match) {
    return this.#day(sportOf(match), dayOf(match.fixture.kickOff)).hosts.get(match) ?? [];
  }

  /** The match that an expert talks about now, if any. */
  liveMatch(expert: Expert, now: number) {
    const today = dayOf(now);
    return expert.sports
      .flatMap(sportsId => [today, today - 1].flatMap(day => [...this.#day(sportsId, day).hosts]))
      .find(([match, hosts]) => match.isPlaying(now) && hosts.includes(expert))?.[0];
  }

  /** Those whose result isn't known yet, the newest first. */
  current(sportsId: number, now: number) {
    return this.#around(sportsId, now, 1, ({ plans }) => plans).filter(plan => now < plan.end);
  }

  /** Those of an expert, the newest first. */
  ofExpert(expert: Expert, sportsId: number, now: number, days = memory) {
    return this.#around(sportsId, now, days, ({ byExpert }) => byExpert.get(expert) ?? []);
  }

  #around(sportsId: number, now: number, days: number, select: (day: Day) => readonly Plan[]) {
    const today = dayOf(now);
    const all = Array.from({ length: days + 2 }, (_, i) => select(this.#day(sportsId, today + 1 - i)));
    return published(all.flat(), now);
  }

  #day(sportsId: number, day: number) {
    const key = day * 10 + sportsId;
    const known = this.#days.get(key) ?? this.#write(sportsId, day);
    this.#days.set(key, known);
    return known;
  }

  /** The matches of a day that can be written about. */
  matches(sportsId: number, day: number) {
    const key = day * 10 + sportsId;
    const known = this.#matches.get(key) ?? matchesOf(this.#world, sportsId, day);
    this.#matches.set(key, known);
    return known;
  }

  #write(sportsId: number, day: number): Day {
    const { seed } = this.#world;
    const matches = this.matches(sportsId, day);
    const task = { seed, sportsId, day, matches, headline: findHeadline(matches, day) };
    const plans = matches.length
      ? expertsOf(this.#world)
          .of(sportsId)
          .flatMap(expert => writePlans(expert, task))
      : [];
    const byMatch = group(plans, plan => plan.matches);
    return { plans, byMatch, byExpert: group(plans, plan => [plan.expert]), hosts: findHosts(byMatch) };
  }
}

const published = (plans: readonly Plan[], now: number) =>
  plans.filter(plan => plan.publishedAt <= now).sort((a, b) => b.publishedAt - a.publishedAt || b.id - a.id);

function group<Key>(plans: readonly Plan[], keysOf: (plan: Plan) => readonly Key[]) {
  const groups = new Map<Key, Plan[]>();
  for (const plan of plans) {
    for (const key of keysOf(plan)) groups.set(key, [...(groups.get(key) ?? []), plan]);
  }
  return groups;
}

export const plansOf = kept((world: World) => new Plans(world));
