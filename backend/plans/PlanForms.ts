import type { Expert } from '../experts/Expert.ts';
import { expertsOf } from '../experts/Experts.ts';
import { soccer } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { Forecast } from './Forecast.ts';
import { Issue, Stage } from './Issue.ts';
import { plansOf } from './Plans.ts';
import { playOf } from './plays.ts';

const menu = [1001, 1002, 1006, 1007].map(playOf);

/** The football experts who sell plan forms. One issue follows the other, so each follows from its number. */
export class PlanForms {
  readonly #world: World;
  readonly #issues = new Map<number, Issue>();

  constructor(world: World) {
    this.#world = world;
  }

  get experts() {
    return expertsOf(this.#world).of(soccer).filter(hasPlanForms);
  }

  find(id: number) {
    const expert = expertsOf(this.#world).all[id % 1000];
    const nth = Math.floor(id / 1000);
    const isNear = Math.abs(nth * lengthOf(expert) - dayOf(this.#world.now())) < 400;
    return expert && hasPlanForms(expert) && isNear ? this.#issue(expert, nth) : undefined;
  }

  /** Those of an expert whose first stage has come, the newest first. */
  of(expert: Expert, now: number, count = 12) {
    const newest = Math.floor(dayOf(now) / lengthOf(expert));
    return Array.from({ length: count }, (_, i) => this.#issue(expert, newest - i)).filter(
      issue => issue.stages(now).length,
    );
  }

  /** Those of all experts. */
  all(now: number, count?: number) {
    return this.experts.flatMap(expert => this.of(expert, now, count));
  }

  #issue(expert: Expert, nth: number) {
    const id = nth * 1000 + expert.number;
    const known = this.#issues.get(id) ?? this.#write(id, expert, nth);
    this.#issues.set(id, known);
    return known;
  }

  /** One stage a day, but for those without matches. */
  #write(id: number, expert: Expert, nth: number) {
    const random = new Random(this.#world.seed, id, 'issue');
    const stages: Stage[] = [];
    for (let i = 0; i < lengthOf(expert); i++) {
      const publishedAt = startOf(nth * lengthOf(expert) + i) + 10 * hour;
      const forecasts = this.#pick(publishedAt, random);
      if (forecasts.length) stages.push(new Stage(stages.length + 1, publishedAt, forecasts));
    }
    return new Issue(id, 1 + (nth % 500), expert, random.pick([18, 28, 58, 128]), stages);
  }

  /** Takes one or two matches that leave time to buy. */
  #pick(publishedAt: number, random: Random) {
    const matches = plansOf(this.#world)
      .matches(soccer, dayOf(publishedAt))
      .filter(({ fixture }) => fixture.kickOff >= publishedAt + 4 * hour);
    const chosen = new Set<Match>(matches.length ? [random.pick(matches)] : []);
    if (matches.length && random.chance(0.2)) chosen.add(random.pick(matches));
    const play = random.pick(menu);
    return [...chosen].map(match => new Forecast(match, play, publishedAt, random));
  }
}

const hasPlanForms = ({ number }: Expert) => number % 5 === 2;

/** The days, and so the most stages, of an issue. */
const lengthOf = (expert: Expert | undefined) => (expert && expert.number % 2 ? 3 : 5);

export const planFormsOf = kept((world: World) => new PlanForms(world));
