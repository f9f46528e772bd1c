import type { ListOddsEntity } from '../ListOddsEntity';

/** The play types of a sport in the order in which a list shows them, with the items whose prices stand there. */
type Plays = readonly { play: number; items: readonly string[] }[];

/** "l" is the line of a handicap or a total. */
export const zqPlays: Plays = [
  { play: 1001, items: ['s', 'p', 'f'] },
  { play: 1006, items: ['s', 'l', 'f'] },
  { play: 1007, items: ['d', 'l', 'x'] },
];

export const lqPlays: Plays = [
  { play: 2001, items: ['f', 's'] },
  { play: 2002, items: ['f', 'l', 's'] },
  { play: 2003, items: ['x', 'l', 'd'] },
];

interface ShownOdds {
  company: number;
  /** Indexes of the play types. */
  types: readonly number[];
  /** The live odds rather than the initial ones. */
  live: boolean;
}

interface Odds {
  play: number;
  texts: { item: string; text: string }[];
}

/** The odds of a match that the user wants to see. Odds that can't be read are left out. */
export function listOdds(
  odds: readonly ListOddsEntity[] | null,
  plays: Plays,
  { company, types, live }: ShownOdds,
): Odds[] {
  const cells = odds?.filter(cell => cell.c === company) ?? [];
  return plays
    .filter((_, type) => types.includes(type))
    .flatMap(({ play, items }) => cells.filter(cell => cell.p === play).flatMap(cell => read(cell, items, live)));
}

function read(cell: ListOddsEntity, items: readonly string[], live: boolean): Odds[] {
  try {
    const prices: { i: string; o: string }[] = JSON.parse((live ? cell.o2 : cell.o1) ?? '');
    const priceOf = (item: string) => prices.find(price => price.i === item)!.o;
    return [
      { play: cell.p!, texts: items.map(item => ({ item, text: item === 'l' ? (cell.l ?? '') : priceOf(item) })) },
    ];
  } catch {
    return [];
  }
}
