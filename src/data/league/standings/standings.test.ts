/*
 * Checks three parts behind the standings without drawing anything: how rows take their zones, how
 * two legs add up to one tie, and how an introduction is cleared of line breaks.
 */
import { expect, test } from 'vitest';
import { ZqScheduleMatchEntity } from '../schedule/ZqScheduleMatchEntity';
import { aggregateOf } from './aggregateOf';
import { LqLeaguePointsEntity } from './LqLeaguePointsEntity';
import { zonesOfRows } from './zones';

const zone = (begin: number | null, end: number | null, name: string) => ({
  begin,
  end,
  name,
  color: null,
  tagColor: null,
});

// In the first case row 4 lies between `b` and `c` and still gets `c`, because a row moves on as
// soon as the zone before it has ended.
test.each([
  ['each up to its end', [zone(1, 2, 'a'), zone(3, 3, 'b'), zone(5, 6, 'c')], 'aabccc'],
  ['the last of those that begin at one place', [zone(1, 2, 'a'), zone(1, 3, 'b'), zone(1, 2, 'c')], 'cccccc'],
  ['one without an end to the last row', [zone(1, null, 'a'), zone(4, 5, 'b')], 'aaaaaa'],
])('rows take their zones in order: %s', (_, zones, expected) => {
  expect(
    zonesOfRows(zones, 6)
      .map(zone => zone?.name)
      .join(''),
  ).toBe(expected);
});

/**
 * Status 7 makes a leg count as over; the teams are A and B, whichever is at home.
 */
const leg = (home: string, scores: object, status = 7) =>
  new ZqScheduleMatchEntity({ homeName: home, guestName: home === 'A' ? 'B' : 'A', status, ...scores });

test('a tie adds each kind of score of its legs for itself', () => {
  const first = leg('A', { homeScore90: 2, guestScore90: 1 });
  const last = leg('B', {
    homeScore90: 1,
    guestScore90: 0,
    homeScoreOt: 0,
    guestScoreOt: 0,
    homeScorePk: 3,
    guestScorePk: 4,
  });
  // A has 2 at home and 0 away, B has 1 and 1, hence 2-2.
  expect(aggregateOf([first, last])).toMatchObject({ sides: ['A', 'B'], result: '2-2', note: '加｜点', homeLead: 1 });
  expect(aggregateOf([first, last])).toMatchObject({ homeScorePk: 4, guestScorePk: 3 });

  // Until the second leg is over, the first one stands alone, and the row says so by its state.
  const open = aggregateOf([first, leg('B', { homeScore90: 9 }, 4)]);
  // The 9 of the open leg is left out.
  expect(open).toMatchObject({ state: 'vs', result: '2-1', note: null });
});

// The break within the `img` tag must stay, as it parts the tag's name from `src`.
test('an introduction loses the line breaks of its text, and none in its tags', () => {
  const introduce = '<p>联赛\n始于</p>\r\n<img\nsrc="/联赛.png">';
  expect(new LqLeaguePointsEntity({ introduce }).introduction).toBe('<p>联赛始于</p><img\nsrc="/联赛.png">');
});
