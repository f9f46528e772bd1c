/*
 * Feeds the bar's theme with server entries for two tabs and checks when it falls back. The helper
 * puts each value in both the picture and the content, so one form of entry serves icons and sizes
 * alike.
 */
import { expect, test } from 'vitest';
import { ResourceEntity } from '../../resources/ResourceEntity';
import { navigationTheme } from './navigationTheme';

const theme = (...entries: [title: string, value: string][]) =>
  navigationTheme(
    entries.map(([title, value]) => new ResourceEntity({ title, imgUrl: value, content: value })),
    2,
  );

test('takes the icons of the server only when there is one for every tab', () => {
  const icons: [string, string][] = [
    ['select_gif', 'a'],
    ['unselect_image', 'b'],
    ['select_gif', 'c'],
  ];
  // Two selected pictures but only one unselected don't cover two tabs.
  expect(theme(...icons).icons).toEqual([]);
  expect(theme(...icons, ['unselect_image', 'd'], ['background', 'e'])).toMatchObject({
    icons: [
      { selected: 'a', unselected: 'b' },
      { selected: 'c', unselected: 'd' },
    ],
    background: 'e',
  });
});

test.each([
  ['30.5', 30.5],
  ['', 26],
  ['big', 26],
  ['-1', 26],
])('an icon width of %j is %i', (content, width) =>
  expect(theme(['icon_width', content]).size).toEqual({ width, height: 26 }),
);
