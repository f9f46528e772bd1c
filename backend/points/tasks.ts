/*
 * Hands out points for tasks. A task counts as claimed once the ledger has an entry under its
 * claim id, and as ready when its condition holds, so no flag has to be kept beside the ledger.
 * Listing and claiming share this check. The run of sign-ins is counted from the same ids, and the
 * last task depends on that run.
 */
import { guessesOf } from '../contest/Guess.ts';
import { ordersOf } from '../payments/Orders.ts';
import { type Buyer, scenes } from '../payments/Shop.ts';
import { jump } from '../resources/entries.ts';
import { refuse } from '../world/Call.ts';
import { dayOf } from '../world/calendar.ts';
import { pointsOf } from './pointsOf.ts';

/** What brings points once it has been done in the app. */
interface Task {
  type: number;
  title: string;
  msg: string;
  points: number;
  /** Where it is done. */
  path?: string;
  /** It can be done on each day anew. */
  isDaily?: boolean;
  isDone: (buyer: Buyer) => boolean;
}

/**
 * Stands apart from the list because the run of sign-ins is counted from the claims of this very
 * task.
 */
const signIn: Task = {
  type: 1,
  title: '每日签到',
  msg: '每天都可以领取',
  points: 10,
  isDaily: true,
  isDone: () => true,
};

/**
 * Compares calendar days, not a span of 24 hours.
 */
const isToday = (time: number, { now }: Buyer) => dayOf(time) === dayOf(now);

const tasks: readonly Task[] = [
  signIn,
  {
    type: 2,
    title: '参与预测King',
    msg: '今天预测任意一场比赛',
    points: 20,
    path: jump('/king'),
    isDaily: true,
    isDone: buyer => [...guessesOf(buyer.me).values()].some(({ time }) => isToday(time, buyer)),
  },
  {
    type: 3,
    title: '关注比赛',
    msg: '关注任意一场比赛，不错过进球',
    points: 10,
    path: jump('/match'),
    // A key may be left with an empty list after the last match is dropped, so the lengths are
    // checked.
    isDone: ({ me }) => [...me.followed.values()].some(ids => ids.length > 0),
  },
  {
    type: 4,
    title: '关注专家',
    msg: '在全部专家中关注喜欢的专家，第一时间看到TA的方案',
    points: 10,
    path: jump('/expert/all'),
    isDone: ({ me }) => me.people.size > 0,
  },
  {
    type: 5,
    title: '购买方案',
    msg: '今天购买任意一篇方案',
    points: 50,
    path: jump('/expert'),
    isDaily: true,
    isDone: buyer =>
      ordersOf(buyer.me)
        .of(scenes.plan)
        .some(({ time }) => isToday(time, buyer)),
  },
  { type: 6, title: '签到达人', msg: '连续签到7天', points: 100, isDone: buyer => signDays(buyer) >= 7 },
];

/** A reward is booked under this number, so it can be claimed only once. */
const claimOf = ({ type, isDaily }: Task, day: number) => `task ${type}${isDaily ? ` ${day}` : ''}`;

/** On how many days in a row the user has signed in, up to today or yesterday. */
export function signDays(buyer: Pick<Buyer, 'me' | 'now'>) {
  const points = pointsOf(buyer);
  const hasSigned = (day: number) => points.find(claimOf(signIn, day)) !== undefined;
  const today = dayOf(buyer.now);
  const last = hasSigned(today) ? today : today - 1;
  // Walks back to the first day without a sign-in. With sign-ins on days 10 and 11 and today being
  // 11, last is 11 and first stops at 9, which gives 2. Without any on today or yesterday the loop
  // does not run and the result is 0.
  let first = last;
  while (hasSigned(first)) first--;
  return last - first;
}

const states = { ready: 1, open: 2, claimed: 3 };

function stateOf(task: Task, buyer: Buyer) {
  // The claim is looked up first, since a claimed task usually still meets its condition.
  if (pointsOf(buyer).find(claimOf(task, dayOf(buyer.now)))) return states.claimed;
  return task.isDone(buyer) ? states.ready : states.open;
}

export const taskRows = (buyer: Buyer) =>
  tasks.map((task, i) => ({
    type: task.type,
    title: task.title,
    msg: task.msg,
    points: `+${task.points}积分`,
    path: task.path ?? null,
    status: stateOf(task, buyer),
    sort: i + 1,
  }));

export function claim(type: number, buyer: Buyer) {
  const task = tasks.find(task => task.type === type) ?? refuse('任务不存在');
  const points = pointsOf(buyer);
  const state = stateOf(task, buyer);
  if (state === states.claimed) refuse('奖励已领取');
  if (state === states.open) refuse('任务尚未完成');
  const id = claimOf(task, dayOf(buyer.now));
  // Booking under the claim id is what turns the state to claimed.
  points.book({ id, time: buyer.now, coins: task.points, memo: task.title, way: '任务' });
}
