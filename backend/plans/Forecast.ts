import type { Match } from '../match/Match.ts';
import type { Random } from '../world/Random.ts';
import { scoreOf } from './matches.ts';
import { type Offer, offersOf } from './offers.ts';
import type { Play } from './plays.ts';

/** How a pick has ended, as the server numbers it. */
export const results = { open: 0, hit: 1, miss: 2, cancelled: 3, back: 4 };

interface Choice {
  offer: Offer;
  key: string;
}

/** What somebody picks in one match. */
export class Forecast {
  readonly match: Match;
  readonly play: Play;
  readonly offers: readonly Offer[];
  /** A first choice, and now and then a second one. */
  readonly choices: readonly Choice[];

  constructor(match: Match, play: Play, time: number, random: Random) {
    this.match = match;
    this.play = play;
    this.offers = offersOf(match, play, time);
    this.choices = choose(play, this.offers, random);
  }

  /** The options that have come true, one at most for each line. */
  get outcomes(): readonly Choice[] {
    if (this.match.isVoid) return [];
    const score = scoreOf(this.match);
    return this.offers.flatMap(offer => {
      const key = this.play.outcome(score, Number(offer.line));
      return key ? { offer, key } : [];
    });
  }

  /** How it ends, and what comes back for each coin that is spread over the choices. */
  get ending() {
    if (this.match.isVoid) return { result: results.cancelled, profit: 1 };
    const { choices, outcomes } = this;
    const hit = choices.find(choice => outcomes.some(outcome => isSame(choice, outcome)));
    if (hit) return { result: results.hit, profit: Number(hit.offer.prices.get(hit.key)) / choices.length };
    const isLost = choices.some(({ offer }) => outcomes.some(outcome => outcome.offer === offer));
    return isLost ? { result: results.miss, profit: 0 } : { result: results.back, profit: 1 };
  }
}

export const isSame = (one: Choice, other: Choice) => one.offer === other.offer && one.key === other.key;

const doubleDraw = 1008;

/** Mostly what the bookmakers think likely. */
function choose(play: Play, offers: readonly Offer[], random: Random): Choice[] {
  if (play.code === doubleDraw) return offers.map(offer => ({ offer, key: 'p' }));
  const offer = random.pick(offers);
  const first = draw([...offer.prices], random);
  if (offer.prices.size === 2 || !random.chance(0.35)) return [{ offer, key: first }];
  const second = draw(
    [...offer.prices].filter(([key]) => key !== first),
    random,
  );
  return [first, second].map(key => ({ offer, key }));
}

function draw(prices: readonly (readonly [key: string, price: string])[], random: Random) {
  const weights = prices.map(([, price]) => Number(price) ** -1.5);
  let rest = random.next() * weights.reduce((sum, weight) => sum + weight, 0);
  return prices.find((_, i) => (rest -= weights[i]!) < 0)?.[0] ?? prices[0]![0];
}
