import { makeClub, nations } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import { type Dates, type Format, type League, leagueSize, type Team, type Traits } from './leagues.ts';
import { nameLeague, type Region, regions, townsOfRegions } from './regions.ts';

type Plan = Traits & Format & Dates & Partial<Pick<League, 'nations' | 'regions' | 'teamsIn' | 'up' | 'down'>>;

/** Who ended a season of a league, from the first place to the last. */
type FinalTable = (league: League, year: number) => readonly Team[];

const colors =
  '#607D8B,#4E7A51,#2F6F9F,#7B4FA0,#14808A,#9A6A2F,#A8523A,#B5487E,#2C6E91,#C27A12,#56707F,#5D6D7E,#8C6D1F'.split(',');

/** A kind of small league that each region may have. */
export type SmallLeague = Pick<Traits, 'name' | 'suffix' | 'under' | 'halves'>;

/** Founds the leagues of a sport with their teams. */
export class LeagueBook {
  readonly leagues: League[] = [];
  readonly final: FinalTable;
  readonly #firstId: number;
  readonly #seed: number;
  readonly #towns: readonly (readonly string[])[];

  constructor(firstId: number, seed: number, final: FinalTable) {
    this.#firstId = firstId;
    this.#seed = seed;
    this.final = final;
    this.#towns = townsOfRegions(seed);
  }

  /** Adds a league, with a club in each of its towns. */
  add(plan: Plan, towns: readonly string[] = []) {
    const id = this.#firstId + this.leagues.length;
    const random = new Random(this.#seed, id, 'clubs');
    const { suffix, origin } = plan;
    const clubs = towns.map((town, i) => ({
      id: id * 100 + i,
      name: suffix ? town + suffix : makeClub(random, origin, town),
      traits: plan,
    }));
    const league: League = { regions: [], up: 0, down: 0, teamsIn: () => clubs, ...plan, id, clubs };
    this.leagues.push(league);
    return league;
  }

  /** The towns of one half of a region. */
  townsOf(region: Region, half: 0 | 1 = 0) {
    return this.#towns[regions.indexOf(region)]!.slice(half * leagueSize, (half + 1) * leagueSize);
  }

  /** Adds small leagues, as many as fill every hour of the week. Six weeks of their year are left for friendlies. */
  addSmall(count: number, kinds: readonly SmallLeague[], weekdays: readonly number[]) {
    for (let i = 0; i < count; i++) {
      const region = regions[i % regions.length]!;
      const kind = Math.floor(i / regions.length);
      const plan = {
        ...kinds[kind]!,
        level: 'small',
        ...nameLeague(region, kinds[kind]!.name),
        color: colors[i % colors.length]!,
        origin: region.origin,
        groups: 1,
        meetings: weekdays.length * 2,
        friendlies: weekdays.length * 6,
        weekdays: weekdays.map(weekday => (i + weekday) % 7).sort(),
        firstWeek: (i * 11) % 52,
      } as const;
      // Those of one kind lie in the other half of the region than those of the next.
      this.add(plan, this.townsOf(region, kind % 2 ? 1 : 0));
    }
  }

  /** Adds a league to some regions for the weekday that all others leave free. Half of them begin in summer. */
  addApart(kind: string, suffix: string, weekday: number) {
    for (const [i, region] of regions.slice(8).entries()) {
      const { origin, hour, color } = region;
      const look = { ...nameLeague(region, kind), suffix, origin, hour, color } as const;
      const dates = { weekdays: [weekday], firstWeek: i % 2 ? 31 : 5 };
      this.add({ ...look, ...dates, level: 'second', groups: 1, meetings: 2 }, this.townsOf(region, 1));
    }
  }

  /** Adds a cup in which the first four of six leagues meet, one of each league in every group. */
  addChampions(plan: Traits & Dates & Pick<Format, 'knockOuts'>, leagues: readonly League[]) {
    const regions = leagues.flatMap(league => league.regions);
    const teamsIn = (year: number) => leagues.flatMap(league => this.final(league, year - 1).slice(0, 4));
    this.add({ ...groupsAndCup, ...plan, regions, teamsIn });
  }

  /** Adds a championship of national teams, which may be those of another one. */
  addNations(plan: Omit<Traits, 'origin' | 'cup' | 'level'> & Dates, other?: League) {
    const traits = { ...plan, level: 'first', cup: true } as const;
    const league = this.add({ ...traits, ...groupsAndCup, origin: 'abroad', nations: true, teamsIn: () => teams });
    const teams =
      other?.clubs ??
      nations.map((name, i) => ({
        id: league.id * 100 + i,
        name: name + (plan.suffix ?? ''),
        traits: { ...traits, origin: i ? 'abroad' : 'home' } as const,
      }));
    league.clubs = teams;
    return league;
  }
}

const groupsAndCup = { groups: 4, meetings: 2, knockOuts: [1, 1, 1], up: 2 } as const;
