import { expect, test } from 'vitest';
import { secondTaps } from './secondTaps';

/** Each with its time, and whether something else has come to its place since the last one that counted. */
type Taps = readonly (readonly [time: number, hasChanged: boolean])[];

test.each<[string, Taps, boolean[]]>([
  [
    'a double tap',
    [
      [0, false],
      [200, true],
    ],
    [false, true],
  ],
  [
    'a triple tap',
    [
      [0, false],
      [160, true],
      [320, true],
    ],
    [false, true, true],
  ],
  [
    'steady taps, of which each that counts changes something',
    [
      [0, false],
      [250, true],
      [500, true],
      [750, true],
      [1000, true],
    ],
    [false, true, false, true, false],
  ],
  [
    'taps of which only the second changes something',
    [
      [0, false],
      [300, false],
      [450, true],
    ],
    [false, false, true],
  ],
])('tells which quick taps are not meant: %s', (_, taps, expected) => {
  const isSecondTap = secondTaps();
  const dropped = taps.map(([timeStamp, hasChanged]) =>
    isSecondTap({ detail: 1, timeStamp, clientX: 20, clientY: 30 }, hasChanged),
  );
  expect(dropped).toEqual(expected);
});

test('what has opened takes no tap until the finger has rested', () => {
  const isSecondTap = secondTaps();
  const tap = (timeStamp: number, hasOpened = true) =>
    isSecondTap({ detail: 1, timeStamp, clientX: 20, clientY: 30 }, hasOpened, hasOpened);
  expect([tap(0, false), tap(250), tap(500), tap(750), tap(1200)]).toEqual([false, true, true, true, false]);
});
