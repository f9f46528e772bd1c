/*
 * Checks what schedule rows show for raw match fields, and how years and filters behave in the
 * controller. The row tests build entities directly from partial JSON. The others run real
 * controllers against a backend in the same process, whose next answer to a path can be edited or
 * made to fail before the call that uses it.
 */
import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../../../backend/inProcess';
import { basketballTeam } from '../basketballTeam';
import { footballTeam } from '../footballTeam';
import { LqTeamInfoEntity } from '../LqTeamInfoEntity';
import { TeamController } from '../TeamController';
import { LqTeamScheduleMatchEntity } from './LqTeamScheduleEntity';
import { ZqTeamScheduleMatchEntity } from './ZqTeamScheduleEntity';

const now = new Date();

let backend: ReturnType<typeof answerInProcess>;
// Each test gets its own backend, so edits and failures left over from one don't reach the next.
// Vitest takes a function returned from beforeEach as a cleanup, and void makes sure that nothing
// is returned.
beforeEach(() => void (backend = answerInProcess()));

// Each pair holds the fields sent and the part of the row that they decide. Fields left out are
// null in the entity, which also covers the fallbacks.
test.each([
  [
    { status: 7, homeScore90: '2', guestScore90: '1', isWin: 1 },
    { score: '2-1', note: '', result: '胜' },
  ],
  // A shoot-out hides the extra time before it.
  [
    {
      status: 6,
      homeScore90: '1',
      guestScore90: '1',
      homeScoreOt: '2',
      guestScoreOt: '2',
      homeScorePk: '4',
      guestScorePk: '3',
    },
    { score: '1-1', note: '点球 4-3', result: null },
  ],
  [
    { status: 7, homeScore90: '1', guestScore90: '1', homeScoreOt: '2', guestScoreOt: '1', isWin: 0 },
    { note: '加时 2-1', result: '负' },
  ],
  [{ status: 4, homeScore90: '1', guestScore90: '1' }, { score: 'vs' }],
  [
    { status: 7, isWin: 2 },
    { score: 'vs', result: '平' },
  ],
  [
    { status: 8, isWin: 5 },
    { score: '取消', result: null },
  ],
  [
    { leagueName: '星海超', groupCn: '第1轮', matchTime: '2026-03-07 18:00:00' },
    { league: '星海超\u2000第1轮', when: '03-07 18:00', sides: ['-', '-'] },
  ],
])('a football match %o shows %o', (fields, shown) => {
  // toMatchObject compares just the listed properties, so a case can leave out what it isn't
  // about.
  expect(new ZqTeamScheduleMatchEntity(fields)).toMatchObject(shown);
});

// Basketball writes the guests' points first, so 98 away and 102 at home give "98-102". Here a
// matchResult of 2 is a defeat, while in football 2 is a draw. An id sent as text becomes a
// number, and one that isn't a number becomes null.
test.each([
  [
    { statusId: 10, awayPoints: 98, homePoints: 102, matchResult: 1, matchId: '12345' },
    { score: '98-102', result: '胜', opens: 12345 },
  ],
  [
    { statusId: 10, awayPoints: 98, matchResult: 2 },
    { score: 'vs', result: '负' },
  ],
  [
    { statusId: 15, kindName: '季后赛', matchId: 'x' },
    { score: '待定', result: null, league: '季后赛', opens: null },
  ],
])('a basketball match %o shows %o', (fields, shown) => {
  expect(new LqTeamScheduleMatchEntity(fields)).toMatchObject(shown);
});

test('a filter leaves the matches of its league, stays with the next year if that has it, and hides none before', async () => {
  const path = '/data/app-team-channel-do';
  const match = (leagueId: number) => ({ leagueId });
  // League 8 is in the first two years and missing from the third, and league 7 is in the first
  // alone. February has no matchArray, to show that such a month counts as empty.
  const schedules = [
    {
      leagueArray: [{ leagueId: 0 }, { leagueId: 7 }, { leagueId: 8 }],
      matchGroup: [
        { title: '2026-01', matchArray: [match(7)] },
        { title: '2026-02' },
        { title: '2026-03', matchArray: [match(8), match(7), match(8)] },
      ],
    },
    {
      leagueArray: [{ leagueId: 0 }, { leagueId: 9 }, { leagueId: 8 }],
      matchGroup: [{ title: '2025-01', matchArray: [match(9), match(8)] }],
    },
    { leagueArray: [{ leagueId: 0 }, { leagueId: 9 }], matchGroup: [{ title: '2024-01', matchArray: [match(9)] }] },
  ];
  const { schedule } = new TeamController(footballTeam, 102803);
  // The place of the filter, and the number of matches in each month that is left.
  const shown = () => [schedule.filterIndex, schedule.months.map(({ matches }) => matches.length)];
  // Must be called before the load that it is meant for, as it changes the next answer to this
  // path.
  const answerNext = (i: number) => backend.trouble.next(`${path}/match`, { edit: () => schedules[i] });

  answerNext(0);
  await schedule.look();
  // Without a filter even the month without matches stays, hence the 0.
  expect(shown()).toEqual([0, [1, 0, 3]]);
  schedule.chooseFilter(2);
  // League 8 has two matches in March. January and February have none and drop out altogether.
  expect(shown()).toEqual([2, [2]]);
  answerNext(1);
  await schedule.chooseYear(1);
  // The filter is found again by its id among the new year's filters, and one of the two matches
  // fits.
  expect(shown()).toEqual([2, [1]]);
  answerNext(2);
  await schedule.chooseYear(2);
  // League 8 isn't offered here, so the index falls back to 0 and the match of league 9 shows.
  expect(shown()).toEqual([0, [1]]);

  // The load for year 0 fails, so the choice returns to year 2, whose matches are still on show.
  backend.trouble.next(`${path}/match`, { code: 500 });
  await schedule.chooseYear(0);
  expect([schedule.yearIndex, ...shown()]).toEqual([2, 0, [1]]);
});

// The match has kind 2 and league 11. For a club both 2 and 11 pick it out; for a nation 2 is
// compared with the league alone and fails. A filter without an id fits nothing here.
test('clubs pick out parts of their season by small numbers, nations only leagues', () => {
  const match = new LqTeamScheduleMatchEntity({ kind: 2, leagueId: 11 });
  const fits = (id: number | null, national: number) =>
    basketballTeam.fits(match, { id, label: '' }, new LqTeamInfoEntity({ national }));
  expect([fits(2, 0), fits(11, 0), fits(2, 1), fits(11, 1), fits(3, 0), fits(null, 0)]).toEqual([
    true,
    true,
    false,
    true,
    false,
    false,
  ]);
});

test('football begins with the present year, basketball with the first', async () => {
  // The year to come stands first, so that the present year and the first place differ: football
  // must give 1 and basketball 0.
  const years = [now.getFullYear() + 1, now.getFullYear(), 2020];
  backend.trouble.next('/data/app-team-channel-do/matchYear', { edit: () => years.map(matchYear => ({ matchYear })) });
  backend.trouble.next('/basketball/app-basketball-team-channel-do/matchScheduleYear', {
    edit: () => years.map(year => ({ matchYear: String(year) })),
  });
  const football = new TeamController(footballTeam, 102803);
  const basketball = new TeamController(basketballTeam, 201002);
  await Promise.all([football.schedule.years.look(), basketball.schedule.years.look()]);
  expect([football.schedule.yearIndex, basketball.schedule.yearIndex]).toEqual([1, 0]);
});
