import { addDays, isSameDay, isSameYear, startOfDay } from 'date-fns';
import { today } from './today';

const fields: Readonly<Record<string, (date: Date) => number | string>> = {
  y: date => date.getFullYear(),
  M: date => date.getMonth() + 1,
  d: date => date.getDate(),
  H: date => date.getHours(),
  h: date => date.getHours() % 12 || 12,
  m: date => date.getMinutes(),
  s: date => date.getSeconds(),
  S: date => date.getMilliseconds(),
  E: date => `周${'日一二三四五六'[date.getDay()]}`,
};

/*
 * Dates from the server are local times: read and write them here, never with `new Date(text)`.
 */

/** Writes a date with the usual pattern letters. A formatter for every language and calendar weighs ten times as much. */
export function formatedString(date: Date, pattern = 'yyyy-MM-dd HH:mm:ss') {
  if (Number.isNaN(date.getTime())) throw new RangeError('The date is invalid');
  return pattern.replace(/([yMdHhmsSE])\1*/g, letters =>
    String(fields[letters[0]!]!(date)).padStart(letters.length, '0'),
  );
}

/** Reads a time of the server, which is local unless it names its zone. Any other text gives an invalid date. */
export const readTime = (text: string) =>
  new Date(/^\d{4}-\d\d-\d\d/.test(text) ? text.replace(/^.{10}$/, '$&T00:00') : Number.NaN);

/** The same, but null for any other text. */
export function readTimeOrNull(text: string | null) {
  const date = readTime(text ?? '');
  return Number.isNaN(date.getTime()) ? null : date;
}

/** A time of the server in another form; nothing when it is missing or can't be read. */
export function rewriteTime(text: string | null | undefined, pattern: string) {
  const time = readTimeOrNull(text ?? null);
  return time ? formatedString(time, pattern) : undefined;
}

/** How long ago a time was. A device whose clock is behind the server's reads it as just now. */
export function timeAgo(time: number) {
  const seconds = Math.max(0, Math.floor((Date.now() - time) / 1000));
  if (seconds < 60) return `${seconds}秒前`;
  if (seconds < 3600) return `${Math.floor(seconds / 60)}分钟前`;
  if (seconds < 86400) return `${Math.floor(seconds / 3600)}小时前`;
  if (seconds < 3 * 86400) return `${Math.floor(seconds / 86400)}天前`;
  return formatedString(new Date(time), 'MM-dd HH:mm');
}

/** Whether the date lies in the calendar day that many days from today. An observer that shows it follows it past midnight. */
const isInDay = (date: Date, days: number) => isSameDay(date, addDays(today.now, days));

export const isInToday = (date: Date) => isInDay(date, 0);

export const isInTommorow = (date: Date) => isInDay(date, 1);

export const isInThisYear = (date: Date) => isSameYear(date, new Date());

export const nextStartDay = (date: Date, days = 1) => startOfDay(addDays(date, days));

/** The text under which the store keeps a time: local and without zone. */
export const storedTime = (date: Date) => formatedString(date, 'yyyy-MM-ddTHH:mm:ss.SSS');
