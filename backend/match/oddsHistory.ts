import { minute, writeTime } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { Match } from './Match.ts';
import {
  basketballPlays,
  changeTimes,
  footballPlays,
  oddsCompanies,
  offeredPlays,
  type Play,
  pricesAfter,
  quotedPlays,
  regularDraw,
  writePrices,
} from './odds.ts';

type Company = (typeof oddsCompanies)[number];
type Prices = ReturnType<typeof writePrices>;

/** A change of a company's odds. */
interface Quote {
  time: number;
  /** How likely each item is by then. */
  shares: Record<string, number>;
  prices: Prices;
  isClosed: boolean;
}

/** They offer some matches only, and no lists. */
const otherCompanies: readonly Company[] = ['赤松', '银杉', '南风', '海鸥', '远帆', '金橡', '听涛'].map((name, i) => ({
  id: 21 + i * 3,
  name,
  d: 0,
}));

/** The companies that offer a match in a play, with their line. */
export function companiesOf({ fixture }: Match, code: number) {
  const play = quotedPlays.get(code);
  if (!play) return [];
  const { number } = fixture;
  const place = Math.max(footballPlays.indexOf(play), basketballPlays.indexOf(play));
  const isOffered = place < 0 ? number % 2 === 0 && offeredPlays(fixture) > 1 : place < offeredPlays(fixture);
  const others = otherCompanies.filter(({ id }) => (number * id + code) % 7 < 3);
  const line = play.line?.(fixture.homeChance) ?? null;
  return isOffered ? [...oddsCompanies, ...others].map(company => ({ ...company, line })) : [];
}

/** What each company that offers a match in a play asked first, and asks now. */
export function oddsOf(match: Match, code: number, now: number) {
  return companiesOf(match, code).flatMap(company => {
    const quotes = quotesOf(match, company, quotedPlays.get(code)!, now);
    if (!quotes.length) return [];
    const [first, last] = [quotes[0]!, quotes.at(-1)!];
    return {
      companyId: company.id,
      companyName: company.name,
      firstData: writeValues(code, first),
      firstRate: returnRate(first.prices),
      lastData: writeValues(code, last, first),
      lastRate: returnRate(last.prices),
      line: company.line,
      updateTime: writeTime(last.time),
    };
  });
}

/**
 * What the company that leads the lists asked for a play at first, and when the match began. A line above 0 is a head
 * start for the home side.
 */
export function leadingOdds(match: Match, code: number) {
  const [company] = companiesOf(match, code);
  if (!company) return undefined;
  const play = quotedPlays.get(code)!;
  const changes = changeTimes(match.fixture, company, play);
  const price = (nth: number) =>
    Object.fromEntries(pricesAfter(match.fixture, company, play, changes.at(nth)!.change).map(({ i, o }) => [i, o]));
  return { line: Number(company.line), first: price(0), last: price(-1) };
}

/** All changes of a company's odds so far, the latest first. */
export function oddsHistory(match: Match, code: number, companyId: number, now: number) {
  const company = companiesOf(match, code).find(({ id }) => id === companyId);
  if (!company) return [];
  const quotes = quotesOf(match, company, quotedPlays.get(code)!, now);
  return quotes
    .map((quote, i) => ({
      beginFlag: quote.time < match.fixture.kickOff,
      closed: quote.isClosed ? '封' : null,
      data: writeValues(code, quote, quotes[i - 1]),
      line: company.line,
      updateTime: writeTime(quote.time),
    }))
    .reverse();
}

function quotesOf(match: Match, company: Company, play: Play, now: number) {
  const { fixture } = match;
  const quotes: Quote[] = [];
  const close = (time: number) => quotes.push({ ...quotes.at(-1)!, time, isClosed: true });
  const shares = play.items(fixture.homeChance, regularDraw);

  for (const { change, time } of changeTimes(fixture, company, play)) {
    // Now and then a company closes for a while before it changes its mind.
    if (change > 3 && (fixture.number + company.id + change) % 11 === 0) close(time - 2 * minute);
    quotes.push({ time, shares, prices: pricesAfter(fixture, company, play, change), isClosed: false });
  }
  // A play with a line is over when the match begins.
  for (const time of play.line ? [] : match.turns(now)) {
    if (time > quotes.at(-1)!.time) close(time);
    const reopened = time + 2 * minute;
    if (match.isPlaying(reopened)) {
      const shares = liveShares(match, play, reopened);
      const random = new Random(fixture.seed, fixture.id, company.id, play.code, reopened / minute);
      quotes.push({ time: reopened, shares, prices: writePrices(shares, random), isClosed: false });
    }
  }
  return quotes.filter(({ time }) => time <= now);
}

/** The less is left to play, the more the score counts. */
function liveShares(match: Match, play: Play, time: number) {
  const { fixture, length } = match;
  const left = 1 - (time - fixture.kickOff) / length;
  const lead = match.lead(time);
  const before = fixture.homeChance / (1 - fixture.homeChance);
  const odds = before ** left * Math.exp((lead * match.weight) / (0.2 + left));
  const draw = lead ? (regularDraw * left) / Math.abs(lead) : 0.7 - (0.7 - regularDraw) * left;
  return play.items(odds / (1 + odds), draw);
}

/** Prices with their Kelly indexes, and whether they rose (1) or fell (2) since the ones before. */
function writeValues(code: number, { prices, shares }: Quote, { prices: before } = { prices }) {
  return prices.map(({ i, o }, nth) => ({
    i: code > 2000 ? (guestsFirst[i] ?? i) : i,
    o,
    kl: (Number(o) * shares[i]!).toFixed(2),
    st: [0, 1, 2].at(Math.sign(Number(o) - Number(before[nth]!.o))),
  }));
}

/** In basketball the first place is the guests'. */
const guestsFirst: Record<string, string> = { s: 'f', f: 's' };

const returnRate = (prices: Prices) => (1 / prices.reduce((sum, { o }) => sum + 1 / Number(o), 0)).toFixed(4);
