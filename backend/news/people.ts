import type { Account } from '../account/Accounts.ts';
import type { Expert } from '../experts/Expert.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';

/** Somebody as everybody sees them. */
export interface Person {
  userId: string;
  name: string;
  logo: string;
}

export const personOf = (one: Account | Expert | Person): Person =>
  'userId' in one ? one : { userId: one.id, name: one.name, logo: one.avatar };

const first = 300_000;
export const readerCount = 2000;

const names = [
  '北看台,南看台,替补席,边线,禁区,中圈,更衣室,凌晨三点,加时赛,点球点'.split(','),
  '老球迷,的风,小陈,守夜人,阿亮,观察员,一号,铁粉,球童,不说话'.split(','),
] as const;

/** Readers who comment, but have no account that anybody could log in to. */
function findReader(userId: string, seed: number): Person | undefined {
  const number = Number(userId) - first;
  return number >= 0 && number < readerCount ? reader(number, seed) : undefined;
}

/** Anybody who writes no plans. */
export function findUser(userId: string, { accounts, seed }: World): Person | undefined {
  const account = accounts.withId(userId);
  return account ? personOf(account) : findReader(userId, seed);
}

export function reader(number: number, seed: number): Person {
  const random = new Random(seed, number, 'reader');
  return {
    userId: String(first + number),
    name: names.map(random.pick, random).join(''),
    logo: `/pictures/avatar/${2000 + number}.svg`,
  };
}

export const pickReader = (random: Random, seed: number) => reader(random.below(readerCount), seed);
