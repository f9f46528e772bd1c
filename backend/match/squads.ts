import { hour } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import { lengthenPerson, makeCountry, makePerson, nameCrowd, nations } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import type { Team } from './leagues.ts';
import { Player, type Profile } from './Player.ts';

interface Squad {
  coach: string;
  players: readonly Player[];
}

/** A place in the squads of a sport. */
interface Place {
  /** As the app names it. */
  position: string;
  /** Of those who play there, in centimetres. */
  height: number;
  /** The best player of a position has 0. */
  rank: number;
}

const makePlaces = (position: string, count: number, height: number): Place[] =>
  Array.from({ length: count }, (_, rank) => ({ position, height, rank }));

export const footballPlaces: readonly Place[] = [
  ...makePlaces('守门员', 3, 190),
  ...makePlaces('后卫', 8, 184),
  ...makePlaces('中场', 8, 179),
  ...makePlaces('前锋', 6, 182),
];

export const basketballPlaces: readonly Place[] = [
  ...makePlaces('PG', 3, 187),
  ...makePlaces('SG', 3, 193),
  ...makePlaces('SF', 3, 200),
  ...makePlaces('PF', 3, 206),
  ...makePlaces('C', 3, 212),
];

/** The id of the team that a player belongs to. */
export const teamOf = (playerId: number) => Math.floor(playerId / 1000);

const worths = { first: 3000, second: 300, small: 8 };
const photos = { first: 0.95, second: 0.8, small: 0.4 };

/** How many numbers there are beside that of the first place. */
const shirts = 40;

/** By half year. */
const squadsOf = kept((_: Team) => new Map<number, Squad>());

/** Leagues rest at the turn of the year, and those abroad in summer. Then a few places of each squad go to others. */
const shiftOf = ({ traits }: Team) => (traits.origin === 'abroad' ? 182 * 24 * hour : 0);

/** Counts half years. In between, teams that trade change some players, too. */
function halfOf(team: Team, time: number) {
  const date = new Date(time - shiftOf(team));
  return date.getFullYear() * 2 + (date.getMonth() < 6 ? 0 : 1);
}

/** When the squad of a team has changed, or may have, between two times. */
export function changesOf(team: Team, from: number, to: number) {
  const first = halfOf(team, from) + 1;
  return Array.from({ length: halfOf(team, to) + 1 - first }, (_, i) => {
    const half = first + i;
    return new Date(Math.floor(half / 2), (half % 2) * 6).getTime() + shiftOf(team);
  });
}

export function squadOf(team: Team, places: readonly Place[], seed: number, time: number) {
  const half = halfOf(team, time);
  const squads = squadsOf(team);
  const squad = squads.get(half) ?? makeSquad(team, places, seed, half);
  squads.set(half, squad);
  return squad;
}

function makeSquad({ id, name, traits }: Team, places: readonly Place[], seed: number, half: number): Squad {
  const { level, origin, under, trades } = traits;
  const year = Math.floor(half / 2);
  const stay = under ? 3 : 10;
  /** Counts the players who have had a place. Where teams trade, every other place changes half a year later. */
  const turnOf = (place: number) => Math.floor(((half - (trades ? (place >> 1) % 2 : 0)) / 2 + place * 7) / stay);
  const idOf = (place: number) => id * 1000 + place * 10 + (turnOf(place) % 10);

  function describe(place: number): Profile {
    const { height, rank } = places[place]!;
    const ofSquad = new Random(seed, id, 'squad');
    const nameOf = nameCrowd(ofSquad, origin);
    const turn = turnOf(place);
    const random = new Random(seed, idOf(place), 'player');
    const firstAge = under ? under - 2 : random.between(18, 24);
    const tall = height + random.between(-7, 7);
    const skill = (1 + random.next()) / (2 + rank);
    // No two places come to the same one, nor those who leave and follow each other in a season, if there are enough.
    const shirt = turn % 2 && places.length * 2 <= shirts ? place + places.length : place;
    return {
      name: lengthenPerson(nameOf(place + 32 * (turn % 8)), new Random(seed, idOf(place), 'whole name'), origin),
      country: nations.find(nation => name.startsWith(nation)) ?? makeCountry(random, origin),
      number: shirt ? 2 + ((ofSquad.below(shirts) + shirt * 7) % shirts) : 1,
      age: random.chance(0.04) ? null : firstAge + year - (turn * stay - place * 7),
      height: tall,
      weight: tall - 108 + random.between(-5, 8),
      worth: Math.round(worths[level] * skill ** 2 * (0.5 + random.next())),
      photo: random.chance(photos[level]) ? `/pictures/player/${idOf(place)}.svg` : null,
      skill,
    };
  }
  return {
    coach: makePerson(new Random(seed, id, Math.floor(year / 3), 'coach'), origin),
    players: places.map(({ position }, place) => new Player(idOf(place), position, place, describe)),
  };
}
