import { expect, test, vi } from 'vitest';
import { pages } from '../core/pages';
import { openLeague, openMatch, openTeam } from './openMatch';

const page = { load: async () => ({ default: () => null }) };

test('opens a match over another one, but not twice, and nothing without an id', () => {
  pages.routes = { '/soccer/detail': page, '/basket/teamDetail': page, '/league/detail': page };
  for (const id of [null, 0, 5, 5, 6]) openMatch(1, id);
  openTeam(2, 6);
  openLeague(2, 6);
  expect(pages.openPages.map(({ name, args, params }) => [name, args, params.type])).toEqual([
    ['/soccer/detail', 5, undefined],
    ['/soccer/detail', 6, undefined],
    ['/basket/teamDetail', 6, undefined],
    ['/league/detail', 6, '1'],
  ]);
});

test('two quick taps open a match once, also before the app knows its pages', async () => {
  pages.fetchRoutes = async () => (pages.routes = { '/soccer/detail': page });
  openMatch(1, 7);
  openMatch(1, 7);
  await vi.waitFor(() => expect(pages.top?.phase).toBe('entering'));
  expect(pages.openPages.map(({ args }) => args)).toEqual([7]);
});
