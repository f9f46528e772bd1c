/*
 * Checks what a world lists and announces, with a clock that each test sets and moves on by hand.
 * The first tests hold rows against tables of fields and of named states, gathered from all rows
 * of a sport so that a failure tells just what is amiss. The later ones look for rules between
 * things told apart: scores against events and alerts, periods against totals, one world against
 * another of the same seed, and teams and days across the whole list.
 */
import { expect, test } from 'vitest';
import type { Match } from '../match/Match.ts';
import { listRow } from '../plans/badges.ts';
import { dayOf, hour, minute, startOf } from './calendar.ts';
import { World } from './World.ts';

// biome-ignore lint/suspicious/noExplicitAny: the first test checks the types
type Row = Record<string, any>;
type Odds = { p: number; c: number };
type Event = { isHome: number; kind: number };

/**
 * Months count from 0, so the 2 is March. The parts are local time, as the calendar's days are, so
 * it is evening in whatever zone the tests run.
 */
const evening = new Date(2026, 2, 5, 20, 2).getTime();

/**
 * The world and the helpers read the same `time`, so one call of `pass` moves them all. `now`
 * comes after the options, so no option can replace the clock.
 */
function makeWorld(start = evening, options = {}) {
  let time = start;
  const world = new World({ ...options, now: () => time });
  const listed = (sport: 'football' | 'basketball') => world[sport].current(time);
  return {
    world,
    // Gives the new time back, so that a loop can step and read the clock at once.
    pass: (span: number) => (time += span),
    matches: listed,
    rows: (sport: 'football' | 'basketball') => listed(sport).map(match => listRow(match, world, time) as Row),
  };
}

const integer = Number.isInteger;
const text = (value: unknown) => typeof value === 'string';
const orNull = (fits: (value: unknown) => boolean) => (value: unknown) => value === null || fits(value);
/**
 * An empty list fits. The parameter is `never` so that checks of narrower items, such as
 * `hasFields`, can be handed in.
 */
const list = (fits: (value: never) => boolean) => (value: unknown) =>
  Array.isArray(value) && value.every(fits as never);
/**
 * One check for many names: 'p c' becomes an object with `p` and `c`, both holding `fits`.
 */
const fields = (fits: (value: unknown) => boolean, names: string) =>
  Object.fromEntries(names.split(' ').map(name => [name, fits]));

type Shape = Record<string, (value: unknown) => boolean>;

/** The names of the fields that a row lacks, has of another type, or has without need. */
const misfits = (shape: Shape, row: Record<string, unknown>) =>
  Object.keys({ ...shape, ...row }).filter(name => !(name in row && shape[name]?.(row[name])));

const hasFields = (shape: Shape) => (row: Record<string, unknown>) => !misfits(shape, row).length;

/**
 * The prices come as JSON within a text: at least two items, each `o` a text whose number is above
 * 1, so "1.00" fails. What cannot be parsed throws and ends the test instead of being listed as a
 * misfit.
 */
const prices = (value: unknown) => {
  const items = JSON.parse(value as string);
  return items.length > 1 && items.every(({ i, o }: Record<string, unknown>) => text(i) && Number(o) > 1 && text(o));
};
const odds = orNull(
  list(hasFields({ ...fields(integer, 'p c'), ...fields(text, 'cn d'), l: orNull(text), o1: prices, o2: prices })),
);
const badges = {
  ...fields(integer, 'id leagueId video lineup intelligence planCnt'),
  ...fields(text, 'leagueName matchTime show color homeName'),
  ...fields(orNull(text), 'leagueColor homeLogo liveLogos'),
  oddsList: odds,
};
/**
 * Each side joined to each of the eight names, from `homeOne` to `awayTimeOut`.
 */
const board = ['home', 'away'].flatMap(side =>
  ['One', 'Two', 'Three', 'Four', 'Ot', 'Score', 'Foul', 'TimeOut'].map(name => side + name),
);
/**
 * A shape must name every field of its row, since `misfits` also reports those a row has beyond
 * it. A new field in a row therefore needs its check here.
 */
const shapes = {
  football: {
    ...badges,
    ...fields(text, 'status matchDate guestName'),
    ...fields(integer, 'anchors neutrality'),
    ...fields(orNull(text), 'dcMatchNo jcMatchNo sfcMatchNo rounds locationCn homeRanking guestRanking guestLogo'),
    ...fields(
      orNull(integer),
      'homeCorner homeRed homeYellow homeScore90 homeScoreHalf homeScoreOt homeScorePk guestCorner guestRed guestYellow guestScore90 guestScoreHalf guestScoreOt guestScorePk fjLiveId',
    ),
    majorEventList: list(hasFields({ ...fields(integer, 'isHome kind'), ...fields(text, 'name time') })),
  },
  basketball: {
    ...badges,
    ...fields(integer, 'statusId needPeriod periodCount homeTeamId awayTeamId'),
    ...fields(text, 'matchHour matchWeek awayName homeInfoRecentRecord awayInfoRecentRecord'),
    ...fields(orNull(text), 'jcNo matchPursueScore matchScore homeScore awayScore homePosition awayPosition awayLogo'),
    appMatchScore: orNull(hasFields(fields(orNull(text), board.join(' '))) as never),
  },
};

// The lower bound keeps an empty list from passing. The set names each misfit once, however many
// rows share it.
test.each(['football', 'basketball'] as const)('types every field of the %s rows strictly', sport => {
  const { rows } = makeWorld();
  expect(rows(sport).length).toBeGreaterThan(100);
  expect([...new Set(rows(sport).flatMap(row => misfits(shapes[sport], row)))]).toEqual([]);
});

/** Whatever a cell can show, by a name for each state. */
const states: Record<'football' | 'basketball', (row: Row) => unknown[]> = {
  // A count of 137 gives "plans 3 digits" and none gives "plans 0". Conditions that fail leave
  // values such as null or 0 among the names, which match nothing expected.
  football: row => [
    `status ${row.status}`,
    `plans ${row.planCnt && `${String(row.planCnt).length} digits`}`,
    `intelligence ${row.intelligence}`,
    `video ${row.video} ${Boolean(row.liveLogos)}`,
    row.lineup && 'lineup',
    row.neutrality && `neutral ${Boolean(row.locationCn)}`,
    row.jcMatchNo && 'jc',
    row.dcMatchNo && 'dc',
    row.sfcMatchNo && 'sfc',
    row.homeRed && 'red card',
    row.status === '7' && row.homeScorePk !== null && 'shoot-out',
    row.status === '7' && row.homeScoreOt !== null && row.homeScorePk === null && 'extra time',
    ...(row.majorEventList as Event[]).map(({ isHome, kind }) => `event ${isHome} ${kind}`),
    `odds ${[...new Set((row.oddsList as Odds[] | null)?.map(({ p }) => p))]}`,
  ],
  // The odds are joined by commas in the order they first appear, so [2001, 2002, 2001] gives
  // "odds 2001,2002", and a row without odds gives "odds " alone.
  basketball: row => [
    `status ${row.statusId}`,
    `plans ${row.planCnt && `${String(row.planCnt).length} digits`}`,
    `intelligence ${row.intelligence}`,
    `video ${row.video} ${Boolean(row.liveLogos)}`,
    row.jcNo && 'jc',
    row.statusId === 10 && row.needPeriod > row.periodCount && 'overtime',
    `odds ${[...new Set((row.oddsList as Odds[] | null)?.map(({ p }) => p))]}`,
  ],
};
/**
 * Split at commas, so a state with a comma in its own name, as the odds have, cannot stand here.
 */
const common = 'plans 0,plans 1 digits,intelligence 1,intelligence 0,video 0 false,video 1 true,video 1 false,jc'.split(
  ',',
);
const expected = {
  football: [
    ...common,
    ...[1, 2, 3, 4, 7, 8, 9, 10, 11, 12].map(status => `status ${status}`),
    ...[1, 2, 3, 7, 8, 9, 13, 14, 21, 37, 110, 111].map(kind => `event 1 ${kind}`),
    ...[
      'plans 3 digits',
      'lineup',
      'neutral true',
      'neutral false',
      'dc',
      'sfc',
      'red card',
      'shoot-out',
      'extra time',
    ],
    ...['odds 1001', 'odds 1001,1006', 'odds 1001,1006,1007'],
  ],
  basketball: [
    ...common,
    ...[1, 2, 4, 6, 8, 10, 11, 12, 13, 14, 15].map(status => `status ${status}`),
    ...['overtime', 'odds 2001', 'odds 2001,2002', 'odds 2001,2002,2003'],
  ],
};

test.each([
  ['football', 3],
  ['football', 12],
  ['football', 20],
  ['basketball', 3],
  ['basketball', 12],
  ['basketball', 20],
] as const)('shows every state of a %s cell at %i o’clock', (sport, oclock) => {
  // Counted from midnight of the same local day, so that thin hours of the night are tried as well
  // as busy ones.
  const { rows, pass } = makeWorld(startOf(dayOf(evening)) + oclock * hour);
  const seen = new Set(rows(sport).flatMap(states[sport]));
  // These states must all be on show at the very first look, before the clock moves.
  expect(expected[sport].filter(state => !seen.has(state))).toEqual([]);

  // The short phases of a match come round within the hour.
  for (let i = 0; i < 60; i++) {
    pass(minute);
    for (const state of rows(sport).flatMap(states[sport])) seen.add(state);
  }
  // Phases too short to be found at every moment. They are left out of `expected` and need to turn
  // up only once in the 61 looks.
  const short = sport === 'football' ? [5, 6] : [3, 5, 7, 9];
  expect(short.filter(status => !seen.has(`status ${status}`))).toEqual([]);
});

test('counts goals up only, and tells each in the row, the events and the live alert alike', () => {
  const { world, pass, matches } = makeWorld();
  // Counts the goals of one side from the events, to be held against the score in the row.
  const goals = (row: Row, isHome: number) =>
    (row.majorEventList as Event[]).filter(event => event.isHome === isHome && [1, 7, 8].includes(event.kind)).length;
  const known = new Map<Match, [number, number]>();
  const faults: unknown[] = [];
  let count = 0;

  // Two hours in steps of half a minute.
  for (let i = 0; i < 240; i++) {
    const now = pass(minute / 2);
    // The last alert of a match tells its present score.
    const alerts = world.liveEvents(now - minute / 2, now).filter(({ eventType }) => eventType === 8201);
    // Events come sorted by time and a map keeps the last value of a key, so of two goals in one
    // step the later alert stays.
    const told = new Map(alerts.map(({ data }) => [(data as Row).matchVtlId, data as Row]));
    count += alerts.length;

    for (const match of matches('football')) {
      const row = match.row(now) as Row;
      // The score of extra time takes the place of the one after 90 minutes and is not added to
      // it. Null counts as 0.
      const [home, guest] = [row.homeScoreOt ?? row.homeScore90 ?? 0, row.guestScoreOt ?? row.guestScore90 ?? 0];
      // A match seen for the first time is compared with itself, so goals from before do not count
      // as a jump.
      const [homeBefore, guestBefore] = known.get(match) ?? [home, guest];
      const alert = told.get(row.id);
      // Without an alert the score must stand as it stood, which catches a goal that nobody
      // announced.
      const announced = alert ? [alert.topTeamScore, alert.footTeamScore] : [homeBefore, guestBefore];
      const isRight =
        `${home}:${guest}` === announced.join(':') &&
        home === goals(row, 1) &&
        guest === goals(row, 0) &&
        // During extra time, too, the row tells the running score.
        (row.status === '7' || `${row.homeScore90 ?? 0}:${row.guestScore90 ?? 0}` === `${home}:${guest}`) &&
        home >= homeBefore &&
        guest >= guestBefore;
      if (!isRight) faults.push({ announced, row });
      known.set(match, [home, guest]);
    }
  }
  expect(faults).toEqual([]);
  // The 7200 seconds shared among the goals: one every 20 to 30 seconds over all matches, so 241
  // to 359 alerts pass.
  expect((240 * 30) / count).toBeGreaterThan(20);
  expect((240 * 30) / count).toBeLessThan(30);
});

test('adds the periods of a basketball match up to its totals, and ends none level', () => {
  const { rows } = makeWorld();
  for (const row of rows('basketball')) {
    if (!row.appMatchScore) continue;
    const points = (side: string) =>
      ['One', 'Two', 'Three', 'Four', 'Ot'].reduce((sum, name) => sum + Number(row.appMatchScore[side + name]), 0);
    // A period that is null adds 0, and the row writes its totals as text.
    expect([row.homeScore, row.awayScore]).toEqual([String(points('home')), String(points('away'))]);
    expect(Number(row.matchScore)).toBe(points('home') + points('away'));
    if (row.statusId === 10) expect(row.homeScore).not.toBe(row.awayScore);
  }
});

test('is the same world for the same seed, whatever was asked before', () => {
  // This world is asked five hours early and then moved to the same evening, so anything it keeps
  // from the first answer would show in the second.
  const one = makeWorld(evening - 5 * hour);
  one.rows('football');
  one.pass(5 * hour);
  const rows = JSON.stringify(one.rows('football'));
  expect(JSON.stringify(makeWorld().rows('football'))).toBe(rows);
  expect(JSON.stringify(makeWorld(evening, { seed: 2 }).rows('football'))).not.toBe(rows);
});

test('never lets a team play twice at once', () => {
  const { matches } = makeWorld();
  for (const sport of ['football', 'basketball'] as const) {
    const playing = matches(sport).filter(match => match.isPlaying(evening));
    // A team in two matches would stand twice in the list but once in the set.
    const teams = playing.flatMap(({ fixture: { home, away } }) => [home.name, away.name]);
    expect(new Set(teams).size).toBe(teams.length);
  }
});

test.each(['football', 'basketball'] as const)('lists %s on every day of a week each way', sport => {
  const { world } = makeWorld();
  const today = dayOf(evening);
  // Thirteen days: six back, today, and six ahead, all as listed at the same moment.
  for (let day = today - 6; day <= today + 6; day++) {
    expect(world[sport].listed(startOf(day), startOf(day + 1), evening).length).toBeGreaterThan(10);
  }
});
