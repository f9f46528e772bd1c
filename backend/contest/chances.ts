import { coinsOf } from '../payments/Ledger.ts';
import { yuanFor } from '../payments/packages.ts';
import { type Buyer, waysToPay } from '../payments/Shop.ts';
import { refuse } from '../world/Call.ts';
import { dayOf, hour } from '../world/calendar.ts';
import { contestOf } from './Contest.ts';
import type { ContestMatch, Picks } from './ContestMatch.ts';
import { guessesOf } from './Guess.ts';

/** So many chances come free with each match of the day. */
const perMatch = 2;
/** So many yuan of recharge bring one more, for so long. */
const yuan = 50;
const validity = 90 * 24 * hour;

const sum = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

/** The free chances of a day; they end with its last kick-off. */
export function freeChances({ world, now }: Pick<Buyer, 'world' | 'now'>) {
  const matches = contestOf(world).on(dayOf(now));
  const last = matches.at(-1);
  return last && now < last.match.fixture.kickOff ? matches.length * perMatch : 0;
}

/** What of a user's chances is left. Those from a recharge come back when a match is called off. */
export function chancesOf({ world, now, me }: Buyer) {
  const guesses = [...guessesOf(me).values()];
  const today = guesses.filter(({ time }) => dayOf(time) === dayOf(now));
  const valid = ({ time }: { time: number }) => time > now - validity;
  const spent = guesses.filter(guess => valid(guess) && !guess.match.isOff(now));
  const recharges = coinsOf(me)
    .records.filter(({ way }) => way === waysToPay.money)
    .filter(valid);
  return {
    sendCount: Math.max(0, freeChances({ world, now }) - sum(today.map(({ free }) => free))),
    saveCount: Math.max(
      0,
      Math.floor(sum(recharges.map(({ coins }) => yuanFor(coins))) / yuan) - sum(spent.map(({ gifted }) => gifted)),
    ),
  };
}

/** Each option costs a chance, a free one as long as there are any. */
export function placeGuess(buyer: Buyer, match: ContestMatch, picks: Picks) {
  const { me, now } = buyer;
  if (guessesOf(me).has(match.id)) refuse('您已参加本场预测');
  if (!match.isOpen(now)) refuse('本场预测已截止');
  const cost = sum([...picks.values()].map(keys => keys.length));
  const { sendCount, saveCount } = chancesOf(buyer);
  const free = Math.min(cost, sendCount);
  if (cost - free > saveCount) refuse('预测次数不足');
  guessesOf(me).set(match.id, { match, time: now, picks, free, gifted: cost - free });
}
