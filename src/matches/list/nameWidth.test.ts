import { expect, test } from 'vitest';
import { nameWidth } from './nameWidth';

test.each([
  ['林德里亚大学', 84, undefined],
  ['林德里亚大学', 83, 43],
  ['圣斯托维奇和布伦豪姆U17', 90, 98],
  ['莱特贝格U16', 81, 56],
  ['Manchester联队', 60, undefined],
  [null, 0, undefined],
])('%s with room for %i gets %s', (name, room, width) => expect(nameWidth(name, room)).toBe(width));
