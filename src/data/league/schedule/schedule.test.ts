/*
 * Checks what schedule rows show for matches of both sports, and the arithmetic that places rounds
 * in the list. Entities are built straight from partial records, so the cases also cover fields
 * that are missing.
 */
import { expect, test } from 'vitest';
import { LqScheduleMatchEntity } from './LqScheduleMatchEntity';
import { ScheduleLayout } from './ScheduleLayout';
import { LqScheduleGroupEntity, ZqScheduleRoundEntity } from './ScheduleRound';
import { ZqScheduleMatchEntity } from './ZqScheduleMatchEntity';

// Only the listed properties are compared, so a case names just what it is about.
test.each([
  [
    { status: 7, homeScore90: 2, guestScore90: 1 },
    { state: null, result: '2-1', note: null, homeLead: 1 },
  ],
  [
    { status: 7, homeScore90: 1, guestScore90: 1, homeScoreOt: 2, guestScoreOt: 2, homeScorePk: 4, guestScorePk: 3 },
    { result: '1-1', note: '加｜点', homeLead: 1 },
  ],
  [
    { status: 7, homeScore90: 0, guestScore90: 0, homeScorePk: 3, guestScorePk: 5 },
    { note: '点球 3-5', homeLead: -2 },
  ],
  [{ status: 7 }, { state: null, result: null, homeLead: 0 }],
  [{ status: 11 }, { state: '延期' }],
  [
    { status: 4, matchTime: '2026-03-07T18:00:00' },
    { state: 'vs', when: '03-07\n18:00' },
  ],
])('a football match %o shows %o', (fields, shown) => {
  expect(new ZqScheduleMatchEntity(fields)).toMatchObject(shown);
});

// The away side stands first here: 98-102 is a home win by 4. Times with and without a year come
// out alike.
test.each([
  [
    { statusId: 10, awayScore: 98, homeScore: 102 },
    { state: null, result: '98-102', homeLead: 4 },
  ],
  [
    { statusId: 13, matchTime: '10-23 08:00' },
    { state: '延期', when: '10-23\n08:00' },
  ],
  [{ matchTime: '2024-10-23 08:00:00' }, { state: 'vs', when: '10-23\n08:00' }],
])('a basketball match %o shows %o', (fields, shown) => {
  expect(new LqScheduleMatchEntity(fields)).toMatchObject(shown);
});

test('a schedule knows where its rounds stand before it is drawn', () => {
  const round = (matches: number) => new ZqScheduleRoundEntity({ list: Array(matches).fill({}) });
  const football = new ScheduleLayout([round(2), round(0), round(3)], 36);
  expect(football.rows).toHaveLength(8);
  // Two matches make the first round 36 + 2 * 48 = 132 high, and the empty one adds its heading,
  // so the tops are 0, 132 and 168. At 131 the tolerance of one pixel already gives round 1.
  expect([0, 131, 132, 167, 168, 999].map(top => football.roundAt(top))).toEqual([0, 1, 1, 2, 2, 2]);
  expect([football.firstMatchOf(2), football.openingAt(2)]).toEqual([204, 204]);

  const group = (matchLocation: number | null) =>
    new LqScheduleGroupEntity({ matchLocation, appTeamMatchInfo: Array(10).fill({}) });
  const basketball = new ScheduleLayout([group(6), group(2), group(null)], 50);
  // Each group is 50 + 10 * 48 = 530 high. Location 6 opens at (6 - 2) / 10 of that, 212; location
  // 2 or none opens at the group's own top.
  expect([0, 1, 2].map(i => basketball.openingAt(i))).toEqual([212, 530, 1060]);
});
