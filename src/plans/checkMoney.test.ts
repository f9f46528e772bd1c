/*
 * Checks that ".00" and a needless last zero go, while "12.05" keeps its inner zero.
 */
import { expect, test } from 'vitest';
import { checkMoney } from './checkMoney';

test('writes prices without needless zeros', () => {
  const prices = ['10.00', '12.50', '0.50', '12.05', '12.34', '100.00'];
  expect(prices.map(checkMoney)).toEqual(['10', '12.5', '0.5', '12.05', '12.34', '100']);
});
