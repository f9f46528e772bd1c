import { minute } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { Fixture } from './Match.ts';

interface Company {
  id: number;
  name: string;
  d: number;
}

/** Those that users may choose for their lists. */
export const oddsCompanies: readonly Company[] = [
  { id: 11, name: '磐石', d: 0 },
  { id: 12, name: '蓝鲸', d: 1 },
  { id: 15, name: '北斗', d: 0 },
];

export interface Play {
  code: number;
  /** How likely its items are, in the order in which they are offered. */
  items: (chance: number, draw: number) => Record<string, number>;
  line?: (chance: number) => string;
}

const even = (first: string, second: string) => () => ({ [first]: 0.5, [second]: 0.5 });

/** How likely a football match is to end level before it begins. */
export const regularDraw = 0.26;

const result = (chance: number, draw: number) => ({ s: chance * (1 - draw), p: draw, f: (1 - chance) * (1 - draw) });

export const footballPlays: readonly Play[] = [
  { code: 1001, items: result },
  { code: 1006, items: even('s', 'f'), line: chance => String(Math.round((0.5 - chance) * 12) / 4) },
  { code: 1007, items: even('d', 'x'), line: chance => String(2.25 + Math.round(Math.abs(chance - 0.5) * 8) / 4) },
];

/** The result after the favourite has given a goal. Lists do not show it. */
const footballHandicap: Play = {
  code: 1002,
  items: (chance, draw) => result(chance > 0.5 ? chance - 0.25 : chance + 0.25, draw),
  line: chance => (chance > 0.5 ? '-1' : '1'),
};

export const basketballPlays: readonly Play[] = [
  { code: 2001, items: chance => ({ s: chance, f: 1 - chance }) },
  { code: 2002, items: even('s', 'f'), line: chance => String(Math.round((0.5 - chance) * 80) / 2) },
  { code: 2003, items: even('d', 'x'), line: chance => String(Math.round(360 + chance * 80) / 2) },
];

/** All plays that companies quote, by their code. */
export const quotedPlays: ReadonlyMap<number, Play> = new Map(
  [...footballPlays, footballHandicap, ...basketballPlays].map(play => [play.code, play]),
);

/** How many of the plays a match is offered in, in turn. Those of the first leagues are offered in all. */
const offers = [3, 3, 2, 3, 1, 3, 0];
export const offeredPlays = ({ number, league }: Fixture) =>
  league.level === 'first' ? 3 : offers[number % offers.length]!;

/** The minutes before the kick-off at which a price may change; the first one opens it. */
const changes = [20160, 10080, 5760, 2880, 1440, 960, 720, 480, 360, 240, 180, 120, 90, 60, 45, 30, 20, 10, 5];

/** Each company leaves out some of them. */
const isChange = ({ number }: Fixture, company: Company, { code }: Play, change: number) =>
  change === 0 || (number + company.id + code + change * 5) % 4 !== 0;

/** When a price changes, by the number of the change. */
export const changeTimes = (fixture: Fixture, company: Company, play: Play) =>
  changes.flatMap((minutes, change) =>
    isChange(fixture, company, play, change) ? { change, time: fixture.kickOff - minutes * minute } : [],
  );

/** Writes prices that leave the company its share. */
export const writePrices = (items: Record<string, number>, random: Random) =>
  Object.entries(items).map(([i, share]) => ({
    i,
    o: Math.max(1.01, Math.min(51, 0.93 / share) * (0.97 + random.next() * 0.06)).toFixed(2),
  }));

export function pricesAfter(fixture: Fixture, company: Company, play: Play, change: number) {
  const random = new Random(fixture.seed, fixture.id, company.id, play.code, change);
  return writePrices(play.items(fixture.homeChance, regularDraw), random);
}

/** The odds cells of a match that has not begun. The initial odds stay, the live ones change until the kick-off. */
export function makeOdds(fixture: Fixture, plays: readonly Play[], now: number) {
  // Lists ask for thousands, so nothing here works out the whole history.
  const latest = changes.findLastIndex(minutes => now >= fixture.kickOff - minutes * minute);
  if (latest < 0) return [];
  const chance = fixture.homeChance;
  const offered = plays.slice(0, offeredPlays(fixture));
  return oddsCompanies.flatMap(company =>
    offered.map(play => {
      let change = latest;
      while (!isChange(fixture, company, play, change)) change--;
      return {
        p: play.code,
        c: company.id,
        cn: company.name,
        d: String(company.d),
        l: play.line?.(chance) ?? null,
        o1: JSON.stringify(pricesAfter(fixture, company, play, 0)),
        o2: JSON.stringify(pricesAfter(fixture, company, play, change)),
      };
    }),
  );
}
