import { expect, test } from 'vitest';
import { BubblePlace } from './BubblePlace';

const at = (width = 390, height = 800) => {
  const place = new BubblePlace();
  place.fitIn(width, height);
  return place;
};

test.each([
  [20, 300, 8, 300, 8],
  [100, 300, 100, 300, 8],
  [200, -50, 200, 0, 324],
  [310, 5000, 324, 734, 324],
])('dragged to %i, %i it is at %i, %i and rests at %i', (x, y, draggedX, draggedY, restingX) => {
  const place = at();
  place.start(place.x + 10, place.y + 10);
  place.drag(x + 10, y + 10);
  expect([place.x, place.y]).toEqual([draggedX, draggedY]);
  place.release();
  expect([place.x, place.y]).toEqual([restingX, draggedY]);
});

test('stays where it is under a finger that only taps', () => {
  const place = at();
  place.start(330, 280);
  place.drag(325, 284);
  expect([place.dragged, place.x, place.y]).toEqual([false, 324, 800 / 3]);
});

test('keeps to its side and on screen when the screen turns', () => {
  const place = at(390, 900);
  expect([place.x, place.y]).toEqual([324, 300]);
  place.fitIn(900, 300);
  expect([place.x, place.y]).toEqual([834, 234]);
  place.start(0, 0);
  place.drag(-800, 0);
  place.fitIn(390, 900);
  expect([place.x, place.y]).toEqual([8, 234]);
});
