/*
 * Checks that only the first of each placeholder is replaced, and that a token with "$&" in it
 * arrives unchanged.
 */
import { expect, test } from 'vitest';
import { fillAddress } from './fillAddress';

test.each([
  ['https://a.cn/?id=UserId&t=Token', 'https://a.cn/?id=7&t=$&x'],
  ['https://a.cn/?t=Token&u=Token&id=UserId&again=UserId', 'https://a.cn/?t=$&x&u=Token&id=7&again=UserId'],
  ['https://a.cn/', 'https://a.cn/'],
])('%s is filled once for each placeholder', (address, filled) => {
  expect(fillAddress(address, '7', '$&x')).toBe(filled);
});
