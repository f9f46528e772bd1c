import { expect, test } from 'vitest';
import { readSwitches } from './FeatureSwitches';
import { ResourceEntity } from './ResourceEntity';

const all = ['expert', 'viewpoint_odds', 'match_list_odds', 'match_detail_odds', 'secret_odds'].map(name => [
  name,
  '1',
]);

test.each([
  [[], [true, true, true, true, true]],
  [[['expert', '0']], [false, true, true, true, true]],
  [
    [
      ['odds', '1'],
      ['odds', '0'],
    ],
    [true, true, false, false, false],
  ],
  [
    [
      ['odds', '0'],
      ['match_list_odds', '1'],
      ['viewpoint_odds', '1'],
    ],
    [true, false, false, false, false],
  ],
  [
    [
      ['toString', '1'],
      ['match_list_odds', ''],
    ],
    [true, true, false, true, true],
  ],
])('%j', (entries, expected) => {
  const on = readSwitches([...all, ...entries].map(([button, content]) => new ResourceEntity({ button, content })));
  expect(all.map(([name]) => on.has(name!))).toEqual(expected);
});
