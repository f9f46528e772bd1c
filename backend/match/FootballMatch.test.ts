import { expect, test } from 'vitest';
import { World } from '../world/World.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { kinds } from './footballCourse.ts';
import { footballPositions, squadOf } from './squads.ts';

const evening = new Date(2026, 2, 5, 20, 2).getTime();
const { football } = new World({ now: () => evening, matches: 1000 });
const matches = football.current(evening) as FootballMatch[];

test('lets only those act who are on the pitch', () => {
  const faults: unknown[] = [];
  for (const match of matches) {
    const playing = match.lineups.map(({ starters }) => new Set(starters));
    const benches = match.lineups.map(({ bench }) => new Set(bench));
    const booked = new Set();
    let scorer: unknown;
    for (const event of match.events(Number.POSITIVE_INFINITY)) {
      const { kind, player, other } = event;
      const side = kind === kinds.ownGoal ? 1 - event.isHome : event.isHome;
      const isRight =
        (kind === kinds.substitution ? benches[side]!.delete(player) : playing[side]!.has(player)) &&
        (!other || playing[side]!.delete(other)) &&
        (kind !== kinds.assist || player !== scorer) &&
        (kind !== kinds.yellow || !booked.has(player)) &&
        (kind !== kinds.secondYellow || booked.has(player));
      if (!isRight) faults.push({ id: match.fixture.id, event });

      if (kind === kinds.substitution) playing[side]!.add(player);
      if (kind === kinds.yellow) booked.add(player);
      if (kind === kinds.red || kind === kinds.secondYellow) playing[side]!.delete(player);
      scorer = player;
    }
  }
  expect(faults).toEqual([]);
});

test('lines up eleven players of the squad who can play, as the formation says', () => {
  const formations = new Set<string | null>();
  for (const { lineups } of matches) {
    for (const { formation, starters, bench, absent } of lineups) {
      formations.add(formation);
      const players = [...starters, ...bench, ...absent.map(({ player }) => player)];
      expect(new Set(players).size).toBe(players.length);
      expect(starters.map(({ position }) => position === '守门员')).toEqual(starters.map((_, i) => i === 0));
      expect(starters).toHaveLength(11);
      expect(bench.length).toBeGreaterThan(6);
    }
  }
  const lines = [...formations].map(formation => formation?.length);
  expect([3, 4, 5, undefined].every(count => lines.includes(count))).toBe(true);
});

test('renews a squad over the years, without a name or number twice', () => {
  for (const { teams } of football.leagues) {
    const squads = [2025, 2026, 2035].map(year => squadOf(teams[0]!, footballPositions, 1, year).players);
    for (const squad of squads) {
      expect(new Set(squad.map(({ name }) => name)).size).toBe(squad.length);
      expect(new Set(squad.map(({ number }) => number)).size).toBe(squad.length);
    }
    const stay = (squad: (typeof squads)[0]) => squad!.filter(({ id }) => squads[0]!.some(player => player.id === id));
    expect(stay(squads[1]!).length).toBeGreaterThan(10);
    expect(stay(squads[1]!).length).toBeLessThan(25);
    expect(stay(squads[2]!)).toEqual([]);
  }
});
