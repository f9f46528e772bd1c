import { expect, test } from 'vitest';
import { markKeyword } from './markKeyword';

test.each([
  ['xaybz', 'AB', 'x[a]y[b]z'],
  ['a1b2', 'ab', '[a]1[b]2'],
  ['曼彻斯特联', '曼联', '[曼]彻斯特[联]'],
  ['abab', 'ab', '[a][b][a][b]'],
  // The last b comes before its turn, but stands in the keyword.
  ['abb', 'ab', '[a][b][b]'],
  ['b', 'ab', 'b'],
  ['👍🏽好', '👍', '[👍]🏽好'],
  ['文字', '', '文字'],
  ['', '字', ''],
])('in %s, the keyword %s marks %s', (text, keyword, marked) => {
  const pieces = markKeyword(text, keyword);
  expect(pieces.map(piece => (piece.marked ? `[${piece.text}]` : piece.text)).join('')).toBe(marked);
});
