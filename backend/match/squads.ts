import { hour } from '../world/calendar.ts';
import { makeCountry, makePerson, nameCrowd } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import type { Team } from './leagues.ts';

/** A player of a team, the same whoever asks. */
export interface Player {
  id: number;
  name: string;
  country: string;
  /** On the shirt. */
  number: number;
  position: string;
  /** In this season, if it is known. */
  age: number | null;
  /** In centimetres and kilograms. */
  height: number;
  weight: number;
  /** In ten thousand pounds. */
  worth: number;
  photo: string | null;
  /** From 0 to 1, among those of his team. */
  skill: number;
}

export interface Squad {
  coach: string;
  players: readonly Player[];
}

/** The positions of a sport, as the app names them: how many players of a squad have each, and how tall they are. */
export type Positions = readonly (readonly [name: string, count: number, height: number])[];

export const footballPositions: Positions = [
  ['守门员', 3, 190],
  ['后卫', 8, 184],
  ['中场', 8, 179],
  ['前锋', 6, 182],
];

export const basketballPositions: Positions = [
  ['PG', 3, 187],
  ['SG', 3, 193],
  ['SF', 3, 200],
  ['PF', 3, 206],
  ['C', 3, 212],
];

/** The id of the team that a player belongs to. */
export const teamOf = (playerId: number) => Math.floor(playerId / 1000);

const worths = { first: 3000, second: 300, small: 8 };
const photos = { first: 0.95, second: 0.8, small: 0.4 };

/** The year in which the season of a time began. */
export const seasonOf = (time: number) => new Date(time - 182 * 24 * hour).getFullYear();

const squads = new WeakMap<Team, Map<number, Squad>>();

/** The squad of a team in the season that began in `year`. Each summer a few places go to younger players. */
export function squadOf(team: Team, positions: Positions, seed: number, year: number) {
  const years = squads.get(team) ?? new Map<number, Squad>();
  squads.set(team, years);
  const squad = years.get(year) ?? makeSquad(team, positions, seed, year);
  years.set(year, squad);
  return squad;
}

function makeSquad({ id, traits }: Team, positions: Positions, seed: number, year: number): Squad {
  const random = new Random(seed, id, 'squad');
  const nameOf = nameCrowd(random, traits.origin);
  const numbers = random.shuffle(Array.from({ length: 40 }, (_, i) => i + 2));
  const places = positions.flatMap(([name, count, height]) =>
    Array.from({ length: count }, (_, rank) => ({ name, height, rank })),
  );
  const stay = traits.under ? 3 : 10;

  const players = places.map(({ name, height, rank }, place): Player => {
    const turn = Math.floor((year + place * 7) / stay);
    const since = turn * stay - place * 7;
    const player = id * 1000 + place * 10 + (turn % 10);
    const random = new Random(seed, player, 'player');
    const age = year - since + (traits.under ? traits.under - 2 : random.between(18, 24));
    const tall = height + random.between(-7, 7);
    const skill = (1 + random.next()) / (2 + rank);
    return {
      id: player,
      name: nameOf(place + 32 * (turn % 8)),
      country: makeCountry(random, traits.origin),
      number: place ? numbers[place]! : 1,
      position: name,
      age: random.chance(0.04) ? null : age,
      height: tall,
      weight: tall - 108 + random.between(-5, 8),
      worth: Math.round(worths[traits.level] * skill ** 2 * (0.5 + random.next())),
      photo: random.chance(photos[traits.level]) ? `/pictures/player/${player}.svg` : null,
      skill,
    };
  });
  return { coach: makePerson(new Random(seed, id, Math.floor(year / 3), 'coach'), traits.origin), players };
}
