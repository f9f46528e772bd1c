import type { Account } from '../account/Accounts.ts';
import { type Person, reader, readerCount } from '../news/people.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { contestOf } from './Contest.ts';
import type { ContestMatch, Picks } from './ContestMatch.ts';
import { chancesOf, placeGuess } from './chances.ts';

/** How many invented users take part. */
const size = 150;

/** The most chances that a guess costs. */
const most = 4;

/** How many days back somebody with a past has guessed. */
const memory = 24;

/** What somebody guesses who leaves it to chance; often nothing. */
function guessByChance({ questions }: ContestMatch, random: Random): Picks {
  if (!random.chance(0.55)) return new Map();
  return new Map(
    questions
      .filter(() => random.chance(0.8))
      .map(({ play, prices }) => [play.code, random.shuffle([...prices.keys()]).slice(0, random.between(1, 2))]),
  );
}

/** The invented users, and what they have won with these matches. */
export const crowdRewards = ({ seed }: World, matches: readonly ContestMatch[]) =>
  Array.from({ length: size }, (_, i): { person: Person; score: number } => {
    const number = Math.floor((i * readerCount) / size);
    const rewards = matches.map(match => match.reward(guessByChance(match, new Random(seed, number, match.id))));
    return { person: reader(number, seed), score: rewards.reduce((sum, reward) => sum + reward, 0) };
  });

/** Lets somebody have taken part in the last weeks, this morning included. */
export function guessInPast(me: Account, world: World) {
  const today = dayOf(world.now());
  for (let day = today - memory; day <= today; day++) {
    const now = startOf(day) + 10 * hour;
    if (now > world.now()) return;
    for (const match of contestOf(world).on(day)) {
      const buyer = { world, me, now };
      const picks = guessByChance(match, new Random(world.seed, match.id, 'past'));
      const mayGuess = picks.size > 0 && match.isOpen(now) && chancesOf(buyer).sendCount >= most;
      if (mayGuess) placeGuess(buyer, match, picks);
    }
  }
}
