import { expect, test } from 'vitest';
import { nameLength } from './nameLength';

test.each([
  ['', 0],
  ['abcdefghij', 10],
  ['老球迷一号', 10],
  ['老球迷No.1', 10],
  ['🇨🇳👨‍👩‍👧é', 6],
])('"%s" takes %i', (name, length) => expect(nameLength(name)).toBe(length));
