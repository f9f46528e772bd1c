import { regions } from '../match/regions.ts';
import { Random } from '../world/Random.ts';

/** Somebody who publishes plans. */
export interface Expert {
  number: number;
  /** As a user and as an expert they have different ids. */
  userId: string;
  expertId: string;
  name: string;
  logo: string;
  introduction: string | null;
  /** 1 soccer, 2 basketball. */
  sports: readonly number[];
  /** The most plans on a day. */
  diligence: number;
  /** What a plan costs, in coins. */
  price: number;
}

/** Names what a subscription opens: all plans and articles of the expert. */
export const subscriptionOf = ({ number }: Expert) => `subscription ${number}`;

const surnames = '老顾,小沈,阿宽,秦川,陆野,方圆,贺岁,骆驼,尹川,老白,俞舟,温酒,邵东,叶枫,程门,严谨'.split(',');
const trades = '侃球,说球,看盘,论剑,解盘,数据社,球评,笔记'.split(',');
/** What some add to their names, as far as the server lets them. */
const additions = ['（每晚八点更新）', '·二十年只看冷门⚽', ' Official'];

const introductions = [
  '专注五年，只做自己看得懂的比赛。</br>每日上午更新。',
  '前职业队数据分析师，擅长从盘口变化中找机会。',
  '坚持长期主义，拒绝重注。',
  '看球二十年，熟悉各级联赛的主客场规律，赛前必看首发与伤停，赛后逐场复盘，欢迎一起交流。',
  null,
];

const count = 110;

/** Most write about football, the last ones about basketball, and some about both. */
const sportsOf = (number: number) => (number < 70 ? [1] : number < 82 ? [1, 2] : [2]);

/** What follows the name of an expert. Some go by where their heart is. */
function additionOf(number: number) {
  const nth = Math.floor(number / 11);
  if (number % 11 === 3) return `（${regions.at(-1 - nth)!.name}球迷）`;
  return number % 11 === 7 ? additions[nth % additions.length]! : '';
}

export const makeExperts = (seed: number): Expert[] =>
  Array.from({ length: count }, (_, number) => {
    const random = new Random(seed, number, 'expert');
    const name = surnames[number % surnames.length]! + trades[Math.floor(number / surnames.length) % trades.length]!;
    return {
      number,
      userId: String(200_000 + number),
      expertId: String(900_000 + ((number * 37) % 1000)),
      name: name + additionOf(number),
      logo: `/pictures/avatar/${1000 + number}.svg`,
      introduction: random.pick(introductions),
      sports: sportsOf(number),
      diligence: random.between(1, 4),
      price: random.pick([8, 10, 18, 18, 28, 38, 88]),
    };
  });
