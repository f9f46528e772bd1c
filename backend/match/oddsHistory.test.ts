/*
 * Checks that the odds functions agree with each other and with the odds cells in the match rows.
 * A world with a fixed clock supplies the matches, so each run sees the same evening. The first
 * test compares opening and latest prices for both sports, the second follows football odds
 * through every turn of a match.
 */
import { expect, test } from 'vitest';
import { minute } from '../world/calendar.ts';
import { World } from '../world/World.ts';
import { companiesOf, oddsHistory, oddsOf } from './oddsHistory.ts';

const evening = new Date(2026, 2, 5, 20, 2).getTime();
const world = new World({ now: () => evening });

interface Cell {
  p: number;
  c: number;
  l: string | null;
  o1: string;
  o2: string;
}
type Prices = { i: string; o: string }[];

test.each([
  ['football', [1001, 1006, 1007, 1002]],
  ['basketball', [2001, 2002, 2003]],
] as const)('leads the odds of %s from the opening price to the one in the lists', (sport, codes) => {
  const prices = (list: Prices) => list.map(({ o }) => o);
  const counts = new Set<number>();
  for (const match of world[sport].current(evening)) {
    const cells = match.row(evening).oddsList as Cell[] | null;
    for (const code of codes) {
      const offers = oddsOf(match, code, evening);
      counts.add(offers.length);
      expect(offers.map(({ companyId }) => companyId)).toEqual(companiesOf(match, code).map(({ id }) => id));
      for (const { companyId, firstData, lastData, line } of offers) {
        const history = oddsHistory(match, code, companyId, evening);
        expect(history.at(-1)!.data).toEqual(firstData);
        // Only prices are compared: the rise or fall mark in lastData is measured from the opening
        // quote, in the history from the quote just before.
        expect(prices(history[0]!.data)).toEqual(prices(lastData));
        expect(
          history
            .map(({ updateTime }) => updateTime)
            .sort()
            .reverse(),
        ).toEqual(history.map(({ updateTime }) => updateTime));

        const cell = cells?.find(({ p, c }) => p === code && c === companyId);
        // Companies that offer a match without being in the lists have no cell to compare.
        if (!cell) continue;
        expect([cell.l, prices(JSON.parse(cell.o1)), prices(JSON.parse(cell.o2))]).toEqual([
          line,
          prices(firstData),
          prices(lastData),
        ]);
      }
      const listed = cells?.filter(({ p }) => p === code).length ?? 0;
      expect(offers.length).toBeGreaterThanOrEqual(listed);
    }
  }
  expect(counts.size).toBeGreaterThan(3);
  // Some match must lack offers in a play, so that the empty case is covered too.
  expect(counts).toContain(0);
});

test('closes the odds when a goal falls, and lets the leader become the favourite', () => {
  const changes = world.football.current(evening).flatMap(match => {
    const end = match.end;
    return match.turns(end).flatMap(time => {
      const [company] = companiesOf(match, 1001);
      // Odds reopen two minutes after a turn, and only if the match is still being played then. At
      // that moment the history starts with the reopened quote, followed by the closed one.
      if (!company || !match.isPlaying(time + 2 * minute)) return [];
      const [latest, closed] = oddsHistory(match, 1001, company.id, time + 2 * minute);
      const lead = match.lead(time + 2 * minute);
      const [home, , guest] = latest!.data.map(({ o }) => Number(o));
      // A lead below two goals proves nothing, as the favourite from before may still be ahead. At
      // a lead of -2, "lead > 0" is false, so the home price must not be the lower one.
      return { closed: closed!.closed, isRight: Math.abs(lead) < 2 || lead > 0 === home! < guest! };
    });
  });
  expect(changes.length).toBeGreaterThan(100);
  expect(changes.filter(({ isRight }) => !isRight)).toEqual([]);
  // Not all are closed: a turn within two minutes of the one before adds no closing quote, since
  // the reopened quote is already as late.
  expect(changes.filter(({ closed }) => closed).length).toBeGreaterThan(changes.length * 0.9);
});
