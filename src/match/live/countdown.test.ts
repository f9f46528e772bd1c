/*
 * Checks that the countdown starts at its first nonzero unit, and that zero shows all four.
 */
import { expect, test } from 'vitest';
import { countdown } from './countdown';

test.each([
  [86_400 + 303, '1天0小时5分钟3秒'],
  [3603, '1小时0分钟3秒'],
  [59, '59秒'],
  [0, '0天0小时0分钟0秒'],
])('%s seconds', (seconds, expected) => expect(countdown(seconds)).toBe(expected));
