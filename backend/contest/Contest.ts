import { soccer } from '../match/bySport.ts';
import { FootballMatch } from '../match/FootballMatch.ts';
import { offeredPlays } from '../match/odds.ts';
import { plansOf } from '../plans/Plans.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { ContestMatch } from './ContestMatch.ts';

/** How many matches of the larger leagues a day has, and how many of the small ones. */
const counts = { large: 6, small: 2 };

/** The matches that users guess, the same whenever somebody asks. */
export class Contest {
  readonly #world: World;
  readonly #days = new Map<number, readonly ContestMatch[]>();

  constructor(world: World) {
    this.#world = world;
  }

  /** Those of a day, by kick-off. */
  on(day: number) {
    const known = this.#days.get(day) ?? this.#choose(day);
    this.#days.set(day, known);
    return known;
  }

  find(id: number) {
    const match = this.#world.football.find(id);
    return match && this.on(dayOf(match.fixture.kickOff)).find(contest => contest.match === match);
  }

  #choose(day: number) {
    const { football, seed } = this.#world;
    const large = plansOf(this.#world).matches(soccer, day);
    const evening = startOf(day) + 20 * hour;
    const small = football
      .listed(evening, evening + hour, evening)
      .filter(({ fixture }) => fixture.league.level === 'small' && !fixture.league.cup && offeredPlays(fixture) > 0);
    return [
      // From the first to the last of the day.
      ...Array.from({ length: counts.large }, (_, i) => large[Math.floor(((i + 0.5) * large.length) / counts.large)]!),
      ...new Random(seed, day, 'contest').shuffle(small).slice(0, counts.small),
    ]
      .filter(match => match instanceof FootballMatch)
      .sort((one, other) => one.fixture.kickOff - other.fixture.kickOff)
      .map(match => new ContestMatch(match));
  }
}

export const contestOf = kept((world: World) => new Contest(world));
