import { expect, test } from 'vitest';
import { type Change, secondTaps } from './secondTaps';

/** At each time, what has happened since the last tap that counted. */
type Taps = Readonly<Record<number, Change>>;

test.each<[string, Taps, dropped: number[], aside?: number]>([
  ['a double tap', { 0: null, 200: 'other' }, [200]],
  ['a triple tap', { 0: null, 160: 'other', 320: 'other' }, [160, 320]],
  ['steady taps that each close something', { 0: null, 220: 'other', 440: 'other', 660: 'other' }, [220, 660]],
  ['taps of which only the second changes something', { 0: null, 300: null, 450: 'other' }, [450]],
  ['quick taps on two things', { 0: null, 200: 'other' }, [], 30],
  [
    'taps on a popup, until the finger has rested',
    { 0: null, 250: 'popup', 830: 'popup', 1450: 'popup' },
    [250, 830],
    45,
  ],
  ['calm taps', { 0: null, 620: 'popup', 1100: 'other', 1720: 'popup' }, []],
])('tells which quick taps are not meant: %s', (_, taps, expected, aside = 0) => {
  const isSecondTap = secondTaps();
  const dropped = Object.entries(taps).flatMap(([time, change], i) => {
    const tap = { detail: 1, timeStamp: Number(time), clientX: [0, aside, -aside][i % 3]!, clientY: 30 };
    return isSecondTap(tap, change) ? tap.timeStamp : [];
  });
  expect(dropped).toEqual(expected);
});

test('a popup that comes late takes no tap of a finger that strays around the one that opened it', () => {
  const isSecondTap = secondTaps();
  const tap = (timeStamp: number, clientX: number, change: Change) =>
    isSecondTap({ detail: 1, timeStamp, clientX, clientY: 30 }, change, 800);
  const dropped = [tap(0, 100, null), tap(900, 138, 'popup'), tap(1100, 62, 'popup'), tap(1720, 100, 'popup')];
  expect(dropped).toEqual([false, true, true, false]);
});
