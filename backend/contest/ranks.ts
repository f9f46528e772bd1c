import { addMonths, format, startOfMonth } from 'date-fns';
import { personOf } from '../news/people.ts';
import { type Call, type Params, Refusal } from '../world/Call.ts';
import { dayIn, dayOf, startOf, weekOf } from '../world/calendar.ts';
import { pageOf } from '../world/paging.ts';
import { contestOf } from './Contest.ts';
import { crowdRewards } from './crowd.ts';
import { guessesOf } from './Guess.ts';

/** Days that are ranked together: from one up to another. */
interface Period {
  label: string;
  from: number;
  to: number;
}

const write = (day: number, pattern = 'M月d日') => format(startOf(day), pattern);

/** The periods of each kind, the present one first. */
const periods: Readonly<Record<string, (today: number) => Period[]>> = {
  week: today =>
    ['本周', '上周', '', ''].map((name, i) => {
      const from = dayIn(weekOf(today) - i, 0);
      return { label: name || `${write(from)}-${write(from + 6)}`, from, to: from + 7 };
    }),
  month: today =>
    [0, 1, 2].map(i => {
      const begin = addMonths(startOfMonth(startOf(today)), -i);
      return { label: format(begin, 'M月'), from: dayOf(begin.getTime()), to: dayOf(addMonths(begin, 1).getTime()) };
    }),
  day: today =>
    ['今天', '昨天', '', '', '', '', ''].map((name, i) => ({
      label: name || write(today - i),
      from: today - i,
      to: today - i + 1,
    })),
};

/** As the app numbers them. Without a number it is the week. */
const kinds: Readonly<Record<number, string>> = { 0: 'week', 1: 'week', 2: 'month', 3: 'day' };

const nameOf = ({ from }: Period) => write(from, 'yyyy-MM-dd');

/** The players who have won something, the best first. */
function rank({ world, now, me }: Call, { from, to }: Period) {
  const days = Array.from({ length: to - from }, (_, i) => from + i);
  const matches = days.flatMap(day => contestOf(world).on(day)).filter(({ settledAt }) => settledAt <= now);
  const own = matches.map(match => match.reward(guessesOf(me).get(match.id)?.picks ?? new Map()));
  const mine = { person: personOf(me), score: own.reduce((sum, reward) => sum + reward, 0) };
  const players = [mine, ...crowdRewards(world, matches)];
  const winners = players.filter(({ score }) => score > 0).sort((one, other) => other.score - one.score);
  const rows = winners.map((player, i) => ({ ...player, sort: String(i + 1) }));
  return [rows.find(({ person }) => person === mine.person) ?? { ...mine, sort: '未上榜' }, ...rows];
}

/** A rank of the contest. The caller comes first, with or without a place, and then once more among the others. */
export function rankList(params: Params, call: Call) {
  const { type, time } = { type: params.object('data').integer('type'), time: params.object('data').text('time') };
  const all = periods[kinds[type] ?? '']?.(dayOf(call.now)) ?? [];
  const period = time ? all.find(period => nameOf(period) === time) : all[0];
  if (!period) throw new Refusal(400, '参数错误：time');
  return {
    days: all.map((period, i) => ({ day: period.label, day1: nameOf(period), selected: i === 0 })),
    list: pageOf(params, rank(call, period)).map(({ person, ...row }) => ({ ...person, ...row })),
  };
}
