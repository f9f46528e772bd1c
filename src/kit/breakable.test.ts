import { expect, test } from 'vitest';
import { breakable } from './breakable';

test('puts hair spaces into texts, not into tags', () => {
  expect(breakable('主胜 2:1 a')).toBe('主\u200a胜\u200a 2:1 a');
  const picture = '<img src="/图/一>二.png" alt=\'主胜\'/>';
  expect(breakable(`<p class="队">平</p>${picture}`)).toBe(`<p class="队">平\u200a</p>${picture}`);
  expect(breakable('主 < 客')).toBe('主\u200a < 客\u200a');
});
