/*
 * Checks validityOf against a fixed now, mostly at the edges where one kind gives way to another.
 */
import { expect, test } from 'vitest';
import { validityOf } from './validity';

/**
 * Months count from 0, so this is 5 March 2026, 20:00 local time.
 */
const now = new Date(2026, 2, 5, 20).getTime();

// An end exactly 24 hours away still reads as a date, one second less as a clock. A start 999
// milliseconds ahead is not pending, which takes a full second.
test.each([
  ['2026-03-01 00:00:00', '2026-03-06T20:00:00', false, { kind: 'until', text: '2026.03.06' }],
  ['2026-03-01 00:00:00', '2026-03-06T19:59:59', false, { kind: 'clock', text: '23:59:59' }],
  ['2026-03-01 00:00:00', '2026-03-05T19:00:00', false, { kind: 'clock', text: '00:00:00' }],
  ['2026-03-01 00:00:00', '2026-03-05T19:00:00', true, { kind: 'until', text: '2026.03.05' }],
  [null, 'tomorrow', false, { kind: 'clock', text: '00:00:00' }],
  ['2026-03-05 20:00:00.999', '2026-03-07', false, { kind: 'until', text: '2026.03.07' }],
  ['2026-03-06T22:00:05', null, false, { kind: 'pending', text: '01天02小时00分钟05秒' }],
  ['2026-03-05T20:00:45', null, false, { kind: 'pending', text: '45秒' }],
  ['2026-07-03T20:00:00', null, false, { kind: 'pending', text: '120天00小时00分钟00秒' }],
])('from %s to %s, over: %s', (startTime, endTime, isOver, expected) => {
  expect(validityOf({ startTime, endTime }, now, isOver)).toEqual(expected);
});
