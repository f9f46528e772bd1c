import { format } from 'date-fns';

export const second = 1000;
export const minute = 60 * second;
export const hour = 60 * minute;

/** Local time is slow to work out, and a season asks for it thousands of times. */
const starts = new Map<number, number>();

/** When the day begins, in local time. Days are counted from 1970. */
export function startOf(day: number) {
  const start = starts.get(day) ?? new Date(1970, 0, 1 + day).getTime();
  starts.set(day, start);
  return start;
}

/** The number of the local day that the time lies in. */
export function dayOf(time: number) {
  let day = Math.floor(time / (24 * hour));
  while (startOf(day) > time) day--;
  while (startOf(day + 1) <= time) day++;
  return day;
}

/** Weeks begin on Monday. */
export const weekOf = (day: number) => Math.floor((day + 3) / 7);

/** Counts from Monday, 0. */
export const weekdayOf = (day: number) => day + 3 - weekOf(day) * 7;

export const dayIn = (week: number, weekday: number) => week * 7 + weekday - 3;

/** The day written "yyyy-MM-dd", or nothing when the text is no date. */
export function readDay(text: string) {
  const day = /^\d{4}-\d\d-\d\d$/.test(text) ? Date.parse(`${text}T00:00:00Z`) / (24 * hour) : Number.NaN;
  return Number.isNaN(day) ? undefined : day;
}

export const writeTime = (time: number) => format(time, "yyyy-MM-dd'T'HH:mm:ss");

/** As lists and pages show it. */
export const shortTime = (time: number) => format(time, 'MM-dd HH:mm');

export const weekday = (time: number) => `周${'日一二三四五六'[new Date(time).getDay()]}`;
