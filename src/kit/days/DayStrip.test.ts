/*
 * Checks which day a DayStrip puts on show: at first, after midnight and after a return to the
 * app. The answers come from a stub that notes each day it is asked about, so that the questions
 * can be counted. Only Date is faked: the tests move the clock by hand, while promises run as
 * usual.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { formatedString } from '../../core/DateFormatUtils';
import { today } from '../../core/today';
import { Day, DayStrip } from './DayStrip';
import { DayTabEntity } from './DayTabEntity';

interface Answer {
  dayList: readonly DayTabEntity[];
  about: string;
}

let asked: string[];
const at = (day: number) => vi.setSystemTime(new Date(2026, 2, day, 20));

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  at(5);
  asked = [];
});

/** Opens a strip of these days of March. */
async function open(daysOf: () => readonly (number | string)[], selected: readonly number[] = []) {
  const ask = async (day: string): Promise<Answer> => {
    asked.push(day);
    const tab = (name: number | string) =>
      new DayTabEntity({
        day: typeof name === 'number' ? `2026-03-0${name}` : name,
        selected: selected.some(day => day === name),
      });
    return { dayList: daysOf().map(tab), about: day };
  };
  const strip = new DayStrip<Answer>(ask, Day);
  await strip.opening.look();
  return strip;
}

const shown = (strip: DayStrip<Answer>) => formatedString(strip.days[strip.index]!.date, 'MM-dd');

test.each([
  { selected: [4, 6], first: '03-06' },
  { selected: [], first: '03-05' },
])('of the days $selected a strip opens on $first, of which it knows already', async ({ selected, first }) => {
  // "soon" can't be read as a day and drops out, which leaves three. Where 4 and 6 are both
  // selected, the last one wins.
  const strip = await open(() => [4, 5, 'soon', 6], selected);
  expect([strip.days.length, shown(strip)]).toEqual([3, first]);
  await Promise.all(strip.days.map(({ load }) => load.look()));
  // Three questions for three days: the opening one also answers for the day on show, so only the
  // other two ask for themselves.
  expect(asked).toHaveLength(3);
  expect(strip.days[strip.index]!.load.value!.about).toBe('');
});

test('past midnight the strip moves on, and keeps the chosen day with what is known of it', async () => {
  let days = [4, 5, 6];
  const strip = await open(() => days);
  strip.show(2);
  const day = strip.days[2];
  at(6);
  days = [5, 6, 7];
  await strip.opening.renew();
  // In the strip of 5, 6, 7 the chosen day has moved from place 2 to place 1, and must still be
  // the same object, with its load.
  expect([shown(strip), strip.days[strip.index]]).toEqual(['03-06', day]);
});

test('midnight takes the day from nobody who reads it, but who comes back to the app finds the new one', async () => {
  today.comeBack();
  let days = [4, 5, 6];
  const strip = await open(() => days);
  const pass = async (day: number, comesBack = false) => {
    at(day);
    if (comesBack) today.comeBack();
    days = days.map(day => day + 1);
    await strip.opening.renew();
    return shown(strip);
  };
  // A look into another app changes nothing.
  today.comeBack();
  expect(await pass(6)).toBe('03-05');
  expect(await pass(7, true)).toBe('03-07');
  // Who taps on today means whatever day that is.
  strip.show(0);
  // Place 1 is the 7th, the newest in the strip of 6, 7, 8, so this choice holds only until the
  // next visit.
  strip.show(1);
  expect(await pass(8, true)).toBe('03-08');
});
