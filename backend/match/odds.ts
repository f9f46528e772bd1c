import { Random } from '../world/Random.ts';
import { type Fixture, step } from './Match.ts';

export const oddsCompanies = [
  { id: 11, name: '磐石', d: 0 },
  { id: 12, name: '蓝鲸', d: 1 },
  { id: 15, name: '北斗', d: 0 },
];

/** How likely the home side is to win, from its place in the table. */
export function homeChance({ home, away, league }: Fixture) {
  const lead = ((away.ranking ?? 0) - (home.ranking ?? 0)) / league.teams.length;
  return 0.52 + lead * 0.3;
}

interface Play {
  code: number;
  /** The chances of its items, in the order in which they are offered. */
  items: (chance: number) => Record<string, number>;
  line?: (chance: number) => string;
}

const even = (first: string, second: string) => () => ({ [first]: 0.5, [second]: 0.5 });
const draw = 0.26;

export const footballPlays: readonly Play[] = [
  { code: 1001, items: chance => ({ s: chance * (1 - draw), p: draw, f: (1 - chance) * (1 - draw) }) },
  { code: 1006, items: even('s', 'f'), line: chance => String(Math.round((0.5 - chance) * 12) / 4) },
  { code: 1007, items: even('d', 'x'), line: chance => String(2.25 + Math.round(Math.abs(chance - 0.5) * 8) / 4) },
];

export const basketballPlays: readonly Play[] = [
  { code: 2001, items: chance => ({ s: chance, f: 1 - chance }) },
  { code: 2002, items: even('s', 'f'), line: chance => String(Math.round((0.5 - chance) * 40) + 0.5) },
  { code: 2003, items: even('d', 'x'), line: chance => String(Math.round(180 + chance * 40) + 0.5) },
];

/** How many of the plays a match is offered in, in turn. */
const offers = [3, 3, 2, 3, 1, 3, 0];

/** The odds cells of a match that has not begun. The initial odds stay, the live ones drift until the kick-off. */
export function makeOdds(fixture: Fixture, plays: readonly Play[], now: number) {
  const chance = homeChance(fixture);
  const offered = plays.slice(0, offers[fixture.number % offers.length]);
  return oddsCompanies.flatMap(company =>
    offered.map(({ code, items, line }) => {
      const price = (time: number) => {
        const random = new Random(fixture.id, company.id, code, time / step);
        const prices = Object.entries(items(chance)).map(([i, share]) => ({
          i,
          o: (Math.max(1.05, 0.93 / share) * (0.97 + random.next() * 0.06)).toFixed(2),
        }));
        return JSON.stringify(prices);
      };
      return {
        p: code,
        c: company.id,
        cn: company.name,
        d: String(company.d),
        l: line?.(chance) ?? null,
        o1: price(0),
        o2: price(now),
      };
    }),
  );
}
