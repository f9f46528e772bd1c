import { expect, test } from 'vitest';
import { reorder } from './reorder';

test.each([
  ['abcd', 0, 2, 'bcad'],
  ['abcd', 3, 0, 'dabc'],
  ['abcd', 1, 1, 'abcd'],
  // Capitals are fixed.
  ['AbcDe', 1, 4, 'AceDb'],
  ['AbcDe', 4, 1, 'AebDc'],
  ['AbcDe', 1, 0, 'AbcDe'],
  ['AbcDe', 3, 1, 'AbcDe'],
])('%s with %i moved to %i is %s', (text, from, to, moved) => {
  const order = reorder(text.length, from, to, place => /[A-Z]/.test(text[place]!));
  expect(order.map(place => text[place]).join('')).toBe(moved);
});
