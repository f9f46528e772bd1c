import { expect, test } from 'vitest';
import { groupByDay } from './groupByDay';

/** "5" plays on the 5th, "5!" has ended, "?" has no readable time. */
const match = (text: string) => ({
  text,
  matchTime: text === '?' ? 'soon' : `2026-03-0${text[0]}T20:00:00`,
  hasEnd: text.endsWith('!'),
});

const group = (matches: string, endedLast: boolean) =>
  groupByDay(matches.split(' ').filter(Boolean).map(match), endedLast)
    .map(({ date, rows }) => `${date.getFullYear() === 1999 ? 'ended' : date.getDate()}: ${rows.map(row => row.text)}`)
    .join(' | ');

test.each([
  ['', true, ''],
  ['5 5 6', false, '5: 5,5 | 6: 6'],
  ['5 6 5', false, '5: 5 | 6: 6 | 5: 5'],
  ['5! 5 6', false, '5: 5!,5 | 6: 6'],
  ['4! 5! 5 5! 6', true, '5: 5,5! | 6: 6 | ended: 4!,5!'],
  ['4! 5!', true, 'ended: 4!,5!'],
  ['5 ? 6', false, '5: 5,? | 6: 6'],
  ['? 5', false, '5: ?,5'],
])('%s, ended last: %s', (matches, endedLast, expected) => expect(group(matches, endedLast)).toBe(expected));
