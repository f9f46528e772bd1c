import { expect, test } from 'vitest';
import { SwipeLevels } from './SwipeLevels';

const swipe = (levels: SwipeLevels, x: number, ...path: number[]) => {
  levels.start({ x, y: path[0]!, width: 360 });
  for (const y of path.slice(1)) levels.move({ x, y, width: 360 });
  levels.end();
};

test('the volume starts from where it is, and goes faster the further the finger goes', () => {
  const player = { volume: 0.5 };
  const levels = new SwipeLevels(player, { edge: 40, accelerates: true });
  swipe(levels, 0.8, 150, 145);
  expect(player.volume).toBe(0.5);
  swipe(levels, 0.8, 150, 140, 130);
  expect(player.volume).toBeCloseTo(0.5 + 0.05 + 0.1);
  // A finger that turns back starts anew.
  swipe(levels, 0.8, 150, 120, 125, 135);
  expect(player.volume).toBeCloseTo(0.65 + 0.15 - 0.05);
});

test('the light follows the finger and returns with it; the edge of the screen belongs to the phone', () => {
  const player = { volume: 1 };
  const levels = new SwipeLevels(player, { edge: 40, accelerates: true });
  swipe(levels, 0.2, 60, 160);
  expect(levels.brightness).toBeCloseTo(0.5);
  swipe(levels, 0.2, 150, 100, 170, 150);
  expect(levels.brightness).toBeCloseTo(0.5);
  swipe(levels, 0.2, 30, 170);
  swipe(levels, 0.8, 39, 170);
  expect([levels.brightness, player.volume]).toEqual([0.5, 1]);
});

test('the volume follows the finger evenly where it is asked to', () => {
  const player = { volume: 0.5 };
  const levels = new SwipeLevels(player);
  swipe(levels, 0.8, 20, 100, 60);
  expect(player.volume).toBeCloseTo(0.3);
  swipe(levels, 0.8, 300, 290, 100);
  expect(player.volume).toBe(1);
});
