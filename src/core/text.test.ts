import { expect, test } from 'vitest';
import { lastString, numLimit, toChn, toDouble, toInt, zanNum } from './text';

test.each([
  ['12', 12],
  ['-3', -3],
  ['12.5', null],
  ['', null],
  [' ', null],
  ['1e3', null],
  [null, null],
])('the whole number in %j is %j', (text, value) => expect(toInt(text)).toBe(value));

test('a text without a number is no number', () => {
  expect(toDouble('12.5')).toBe(12.5);
  expect(() => toDouble('abc')).toThrow('abc');
  expect(() => toDouble('')).toThrow();
});

test('writes numbers in Chinese digit by digit', () => {
  expect([toChn(10), toChn(105), toChn(null)]).toEqual(['一零', '一零五', '']);
  expect([lastString('2024'), lastString('24')]).toEqual(['24', '24']);
});

test('shortens counts', () => {
  expect([99, 100].map(numLimit)).toEqual(['99', '99+']);
  expect([9999, 10000, 25000].map(zanNum)).toEqual(['9999', '1万+', '2万+']);
});
