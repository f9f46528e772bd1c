/*
 * Plays through whole seasons and checks that everything told about the same matches agrees: rows
 * with tables, events with line-ups, box scores with totals, and ties with the round that follows.
 * The tests share one world whose clock stands still, and pass the time they ask about themselves,
 * often four hours after a kick-off to read a result. Seasons are reached by the name of a league
 * and a year, and their fixtures lead to matches by id. One test also writes to the shared world,
 * as it logs in an account and buys with it.
 */
import { expect, test } from 'vitest';
import { Backend } from '../Backend.ts';
import type { BasketballMatch } from '../match/BasketballMatch.ts';
import { boxScore, totalsOf } from '../match/basketballBox.ts';
import type { Fixtures } from '../match/Fixtures.ts';
import type { FootballMatch } from '../match/FootballMatch.ts';
import { fateOf } from '../match/fates.ts';
import { kinds as events, goalKinds, redKinds } from '../match/footballCourse.ts';
import { comingMatches, pastMatches, pastMeetings } from '../match/histories.ts';
import type { Team } from '../match/leagues.ts';
import type { Match } from '../match/Match.ts';
import { worldRanking } from '../match/worldRanking.ts';
import { coinsOf } from '../payments/Ledger.ts';
import { scenes, shopOf } from '../payments/Shop.ts';
import { plansOf } from '../plans/Plans.ts';
import { termsOf } from '../plans/terms.ts';
import { hour } from './calendar.ts';
import { World } from './World.ts';

// biome-ignore lint/suspicious/noExplicitAny: the world's own test checks the types
type Row = Record<string, any>;

const now = new Date(2026, 2, 5, 20, 30).getTime();
const { world } = new Backend({ now: () => now });

/**
 * What the two sports tell differently, brought to one form. `points` are for a win, a draw and a
 * loss in that order, so a lost basketball match still gives 1, and `rest` is in hours.
 */
const sports = {
  football: {
    league: '星海超',
    points: [3, 1, 0],
    isFinished: (row: Row) => row.status === '7',
    // The score of extra time already holds the goals of the 90 minutes, so it replaces them.
    score: (row: Row) => [row.homeScoreOt ?? row.homeScore90, row.guestScoreOt ?? row.guestScore90],
    ranks: (row: Row) => [row.homeRanking, row.guestRanking],
    rest: 40,
  },
  basketball: {
    league: '星海职篮',
    points: [2, 1, 1],
    isFinished: (row: Row) => row.statusId === 10,
    score: (row: Row) => [Number(row.homeScore), Number(row.awayScore)],
    ranks: (row: Row) => [row.homePosition, row.awayPosition],
    rest: 20,
  },
} as const;
const kinds = ['football', 'basketball'] as const;

const seasonOf = (fixtures: Fixtures, name: string, year: number) =>
  fixtures.season(fixtures.leagues.find(league => league.name === name)!, year);

/** Every match of a season but those of playoffs, by time. */
const matchesOf = (fixtures: Fixtures, name: string, year: number) => {
  const season = seasonOf(fixtures, name, year);
  const rounds = Array.from({ length: season.roundCount }, (_, round) => season.round(round));
  // A cup keeps its knock-out rounds, while a league loses its playoffs, which its table does not
  // count.
  const regular = rounds.flat().filter(({ part }) => season.league.cup || part !== 'knockOut');
  const matches = regular.map(({ id }) => fixtures.find(id)!);
  // Sorts the new array made just above, so the season's own rounds keep their order.
  return { season, matches: matches.sort((a, b) => a.fixture.kickOff - b.fixture.kickOff) };
};

test.each(kinds)('counts a season of %s in its tables as the lists have told it', kind => {
  const { league, points, isFinished, score, ranks } = sports[kind];
  const { season, matches } = matchesOf(world[kind], league, 2024);
  // Six counters for each team: won, drawn, lost, scored, conceded and points. `told` lists the
  // table's figures in the same order, so the two maps can be compared whole.
  const counts = new Map<Team, number[]>(season.teams.map(team => [team, [0, 0, 0, 0, 0, 0]]));
  // A football match of 2:1 gives the home team outcome 0: one win, 2 scored, 1 conceded, 3
  // points. The second call, with the scores turned round, gives the away team outcome 2 and no
  // points.
  const count = (team: Team, scored: number, conceded: number) => {
    const outcome = scored > conceded ? 0 : scored === conceded ? 1 : 2;
    const row = counts.get(team)!;
    for (const [place, value] of [
      [outcome, 1],
      [3, scored],
      [4, conceded],
      [5, points[outcome]],
    ] as const) {
      row[place]! += value;
    }
  };
  const told = (time: number) =>
    new Map(
      season.tables
        .at(time)[0]!
        .rows.map(({ team, won, drawn, lost, scored, conceded, points }) => [
          team,
          [won, drawn, lost, scored, conceded, points],
        ]),
    );

  let unplayed = 0;
  for (const [i, match] of matches.entries()) {
    const { home, away, kickOff } = match.fixture;
    const row = match.row(kickOff + 4 * hour) as Row;
    const table = season.tables.at(kickOff)[0]!.rows;
    // The row is read four hours after the kick-off, yet its ranks must be those from before the
    // match, written as text.
    expect(ranks(row)).toEqual([home, away].map(side => String(table.find(({ team }) => team === side)!.rank)));
    // A match that did not come to its end, such as one called off, must leave the table as it
    // was.
    if (isFinished(row)) {
      const [homeScore, awayScore] = score(row) as [number, number];
      count(home, homeScore, awayScore);
      count(away, awayScore, homeScore);
    } else unplayed++;
    // Between two days all of them are over.
    const next = matches[i + 1]?.fixture.kickOff ?? Number.POSITIVE_INFINITY;
    // Compared only where more than six hours lie between two kick-offs. With another match two
    // hours later, the table could already hold a result that has not been counted here. After the
    // last match the gap is infinite, so the comparison is made.
    if (next > kickOff + 6 * hour) expect(told(kickOff + 5 * hour)).toEqual(counts);
  }
  // Fewer than one match in twenty may stay unplayed, or the counts above would prove little.
  expect(unplayed).toBeLessThan(matches.length / 20);
  expect(told(Number.POSITIVE_INFINITY)).toEqual(counts);
  const ranked = season.tables.at(Number.POSITIVE_INFINITY)[0]!.rows;
  // Football ranks by points, basketball by the share of matches won.
  const decisive = ranked.map(({ points, won, played }) => (kind === 'football' ? points : won / played));
  expect(decisive).toEqual(decisive.toSorted((a, b) => b - a));
  // Long before the season the table already has its teams, with nothing played.
  expect(season.tables.at(0)[0]!.rows.every(({ played }) => played === 0)).toBe(true);
});

test.each(['星海超', '云岭杯'])('lets only those act in the matches of %s who are on the pitch', name => {
  const faults: unknown[] = [];
  const { season } = matchesOf(world.football, name, 2024);
  // Those sent off in the round before. They may stand neither among the starters nor on the
  // bench.
  let banned = new Set<number>();
  for (let round = 0; round < season.roundCount; round++) {
    const sentOff = new Set<number>();
    for (const { id, kickOff, home } of season.round(round)) {
      const match = world.football.find(id) as FootballMatch;
      // Place 0 is the away team and place 1 the home team, so that `isHome` can serve as the
      // index. The sets change with each event and hold who is on the pitch at that moment.
      const playing = match.lineups.map(({ starters }) => new Set(starters));
      const benches = match.lineups.map(({ bench }) => new Set(bench));
      if ([...playing, ...benches].some(players => [...players].some(({ id }) => banned.has(id)))) faults.push({ id });

      const booked = new Set();
      // The other way round from the line-ups: home first, as `score` gives it.
      const goals = [0, 0];
      let last: unknown;
      for (const { kind, isHome, player, other } of match.events(kickOff + 4 * hour)) {
        // An own goal belongs to the side that gains by it, but the player stands in the other
        // team. In a substitution `player` leaves the bench and `other` the pitch, and `delete`
        // tells whether each was there. Elsewhere `other` is an opponent on the pitch. An assist
        // may not come from the player of the event before, and a second yellow card needs a
        // first.
        const side = kind === events.ownGoal ? 1 - isHome : isHome;
        const isRight =
          (kind === events.substitution ? benches[side]!.delete(player) : playing[side]!.has(player)) &&
          (kind === events.substitution ? playing[side]!.delete(other!) : !other || playing[1 - side]!.has(other)) &&
          (kind !== events.assist || player !== last) &&
          (kind !== events.yellow || !booked.has(player)) &&
          (kind !== events.secondYellow || booked.has(player));
        if (!isRight) faults.push({ id, kind, player: player.name });

        // He joins only after the check, which has already taken him off the bench, so he cannot
        // come on twice.
        if (kind === events.substitution) playing[side]!.add(player);
        if (kind === events.yellow) booked.add(player);
        if (goalKinds.includes(kind)) goals[1 - isHome]! += 1;
        if (redKinds.includes(kind)) {
          // Whoever is sent off is on the pitch no more, so any later event of his is a fault.
          playing[side]!.delete(player);
          sentOff.add(player.id);
        }
        last = player;
      }
      const row = match.row(kickOff + 4 * hour) as Row;
      // Arrays are compared as text, [2, 1] as "2,1", because two arrays are never equal by `!==`.
      if (match.length && String(goals) !== String(sports.football.score(row))) faults.push({ id, home, goals });
    }
    // Replaced and not added to, so a ban lasts for one round.
    banned = sentOff;
  }
  expect(faults).toEqual([]);
});

test('lets the players of a basketball season score the points of their teams', () => {
  const { matches } = matchesOf(world.basketball, sports.basketball.league, 2024);
  for (const match of matches as BasketballMatch[]) {
    const time = match.fixture.kickOff + 4 * hour;
    // Side 0 is the away team here as well.
    const [away, home] = ([0, 1] as const).map(side => totalsOf(boxScore(match, side, time)));
    const row = match.row(time) as Row;
    if (!match.isFinished(time)) continue;
    expect([home!.points, away!.points]).toEqual(sports.basketball.score(row));
    // Five players share 48 minutes, which makes 240. An overtime of 5 minutes adds 25, which
    // makes 265.
    expect(home!.minutes).toBe(row.needPeriod > 4 ? 265 : 240);
  }
});

test.each([...kinds, 'small'] as const)(
  'lets each pair of a %s league meet at home and away, once in a round',
  kind => {
    const fixtures = world[kind === 'small' ? 'football' : kind];
    const { season, matches } = matchesOf(fixtures, kind === 'small' ? '云岭U19' : sports[kind].league, 2024);
    // Matches that need a winner are no part of the meetings of a league.
    const league = matches.filter(({ fixture }) => !fixture.needsWinner);
    const pairs = new Map<string, number>();
    for (const { fixture } of league) {
      // The order matters: the same two teams make another key when the other one is at home.
      const pair = `${fixture.home.id} ${fixture.away.id}`;
      pairs.set(pair, (pairs.get(pair) ?? 0) + 1);
    }
    // Each of 24 teams receives the 23 others, 552 pairs in all. Each pair must come equally
    // often, so four meetings mean two at either ground.
    expect(pairs.size).toBe(24 * 23);
    expect([...new Set(pairs.values())]).toEqual([season.league.meetings / 2]);
    for (let round = 0; round < season.roundCount && season.round(round)[0]!.part !== 'knockOut'; round++) {
      // A round that left a team out would give fewer than 24.
      expect(new Set(season.round(round).flatMap(({ home, away }) => [home, away])).size).toBe(24);
    }
  },
);

test.each(kinds)('gives every team of %s some rest between its matches in all leagues and cups', kind => {
  const fixtures = world[kind];
  const faults: unknown[] = [];
  for (const { clubs } of fixtures.leagues) {
    for (const team of clubs.slice(0, 3)) {
      // The last 365 days over all competitions, since two leagues or cups could each be well
      // spaced and still clash.
      const all = fixtures.fixturesOf(team, now - 365 * 24 * hour, now, now);
      expect(all.length).toBeGreaterThan(9);
      for (const [i, fixture] of all.entries()) {
        // The first match has none before it, and 0 makes its rest long enough.
        const before = all[i - 1]?.kickOff ?? 0;
        if (fixture.kickOff - before < sports[kind].rest * hour) faults.push([team.name, fixture.id, all[i - 1]!.id]);
      }
    }
  }
  expect(faults).toEqual([]);
});

/** The goals or points of a team in a match, with those of the shoot-out if there was one. */
const scored = (row: Row, side: 'home' | 'away') => {
  const name = side === 'home' ? 'home' : 'guest';
  if ('statusId' in row) return Number(row[`${side}Score`]);
  // The shoot-out counts in hundredths, so it settles a level score without outweighing a goal:
  // 1:1 with 4:3 becomes 1.04 against 1.03.
  return (row[`${name}ScoreOt`] ?? row[`${name}Score90`]) + (row[`${name}ScorePk`] ?? 0) / 100;
};

// For each competition the number of its knock-out rounds and the numbers of matches that its ties
// are found to take.
test.each([
  ['football', '云岭杯', 5, [1, 2]],
  ['football', '北境杯', 5, [1, 2]],
  ['football', '南洲冠军杯', 3, [1, 2]],
  ['football', '环球杯', 3, [1]],
  ['basketball', '洲际篮球杯', 3, [2, 3]],
  ['basketball', '星海职篮', 4, [2, 3, 4, 5, 6]],
] as const)('in %s, lets the winner of each tie of %s go on', (kind, name, count, lengths) => {
  const fixtures = world[kind];
  const season = seasonOf(fixtures, name, 2024);
  const seen = new Set<number>();
  for (let knockOut = 0; knockOut < count; knockOut++) {
    // False for the last round, which nobody goes on from.
    const next = knockOut < count - 1 && season.ties(knockOut + 1).flatMap(({ teams }) => teams);
    for (const { teams, winner, fixtures: matches } of season.ties(knockOut)) {
      const totals = [0, 0];
      for (const { id, kickOff, home, away } of matches) {
        const row = fixtures.find(id)!.row(kickOff + 4 * hour) as Row;
        const [own, other] = [scored(row, 'home'), scored(row, 'away')];
        // In a series, matches count, and not what is scored in them.
        const isSeries = kind === 'basketball';
        // Added by team and not by side, since the teams may change grounds. With 2:1, then 0:1
        // and a shoot-out lost 3:4, the first team has 2.03 and the other 2.04. In a series of 4:2
        // the totals are just 4 and 2.
        totals[teams.indexOf(home)]! += isSeries ? Number(own > other) : own;
        totals[teams.indexOf(away)]! += isSeries ? Number(other > own) : other;
      }
      const loser = teams.find(team => team !== winner)!;
      expect(totals[teams.indexOf(winner)]).toBeGreaterThan(totals[teams.indexOf(loser)]!);
      // The winner must be in the next round and the loser must not.
      if (next) expect([next.includes(winner), next.includes(loser)]).toEqual([true, false]);
      seen.add(matches.length);
    }
  }
  // All lengths must really occur, so a series that never went beyond four matches would fail. The
  // sort is by text, which is right for single digits.
  expect([...seen].sort()).toEqual(lengths);
});

test('lets the best of each group play for a cup', () => {
  for (const name of ['南洲冠军杯', '环球杯']) {
    const season = seasonOf(world.football, name, 2024);
    const teams = season.ties(0).flatMap(({ teams }) => teams);
    for (const { rows } of season.tables.at(Number.POSITIVE_INFINITY)) {
      // Rows stand in the order of the table, so the first two of each group of six go on.
      expect(rows.map(({ team }) => teams.includes(team))).toEqual([true, true, false, false, false, false]);
    }
  }
});

test('moves the last of a league down and the first of the one below up', () => {
  // Each league gives two seasons, 2024 at place 0 and 2025 at place 1.
  const [upper, lower] = ['云岭超', '云岭甲'].map(name =>
    [2024, 2025].map(year => seasonOf(world.football, name, year)),
  );
  // Those who go up take the last three places of the upper league's teams, in the order they
  // finished. Those who go down take the first three of the lower one.
  expect(upper![1]!.teams.slice(-3)).toEqual(lower![0]!.tables.finalOrder.slice(0, 3));
  expect(lower![1]!.teams.slice(0, 3)).toEqual(upper![0]!.tables.finalOrder.slice(-3));
  // Twice 24 teams: nobody is lost or stands in both leagues.
  expect(new Set([...upper![1]!.teams, ...lower![1]!.teams]).size).toBe(48);
});

test.each(kinds)('finds every match of the %s lists again, in the histories of its teams too', kind => {
  const fixtures = world[kind];
  const ids = (matches: readonly Match[]) => matches.map(({ fixture }) => fixture.id);
  const fresh = new World({ now: () => now })[kind];
  for (const { fixture } of fixtures.current(now)) {
    const { id, home, away, kickOff, season } = fixture;
    // Teams are compared by id alone, as another world may have objects of its own for them.
    expect(fresh.find(id)!.fixture).toMatchObject({ id, kickOff, home: { id: home.id }, away: { id: away.id } });
    expect(fixtures.seasonsOf(home, now)).toContain(season);
    if (kickOff > now) {
      expect(ids(comingMatches(fixtures, home, now, now))).toContain(id);
    } else if (fixtures.find(id)!.isOver(now) && !fateOf(fixture)) {
      // Histories begin with the latest match, so one that is over must come first, unless a fate
      // kept it from its normal course.
      expect(ids(pastMatches(fixtures, away, now)).slice(0, 1)).toEqual([id]);
      // Asked with the teams turned round, since a meeting counts whoever was at home. Asked at
      // its own kick-off, a match is not yet part of the past.
      expect(ids(pastMeetings(fixtures, away, home, now))[0]).toBe(id);
      expect(ids(pastMeetings(fixtures, home, away, kickOff))).not.toContain(id);
    }
  }
  // Zero, negative, broken, small and huge numbers must all find nothing, and must not throw.
  for (const id of [0, -9, 1.5, 7, 2 ** 40]) expect(fixtures.find(id)).toBeUndefined();
});

test('lets the coins of a buyer add up over a season', () => {
  const { token } = world.accounts.logIn('13800000001');
  const me = world.accounts.find(token)!;
  let expected = coinsOf(me).balance;
  // Goes forward in time, from thirty weeks ago to one week ago, with one purchase in each.
  for (let week = 30; week > 0; week--) {
    const time = now - week * 7 * 24 * hour;
    shopOf(world).refund(me, time);
    shopOf(world).recharge(me, shopOf(world).number(time), time, 50);
    // The plan must not have begun yet, and must cost no more than the 50 just paid in.
    const plan = plansOf(world)
      .current(1, time)
      .find(plan => plan.begin > time && termsOf(plan).real > 0 && termsOf(plan).real <= 50)!;
    const { item, gold } = shopOf(world).buy({ world, me, now: time }, scenes.plan, String(plan.id), {});
    // Coins come back only for a purchase made under an activity whose plan ended with result 2.
    // The result is read at `now`, because the last call of `refund` below settles whatever is
    // still open.
    const isBack = item.activityId !== undefined && plan.result(now) === 2;
    expected += 50 - (isBack ? 0 : gold);
  }
  shopOf(world).refund(me, now);
  const { records, balance } = coinsOf(me);
  // Close and not equal, as sums of fractions are not exact. The records must add up to the same
  // balance, and at least one must be a refund, or that path would go untested.
  expect(balance).toBeCloseTo(expected);
  expect(records.reduce((sum, { coins }) => sum + coins, 0)).toBeCloseTo(balance);
  expect(records.some(({ memo }) => memo === '不中退款')).toBe(true);
});

test.each(kinds)('ranks the nations of %s anew after each of their days', kind => {
  const fixtures = world[kind];
  const season = fixtures.season(fixtures.leagues.find(({ nations }) => nations)!, 2026);
  // Rounds count from 0, so this is the second, and the teams already have results behind them.
  const { kickOff } = season.round(1)[0]!;
  const rank = (time: number) => worldRanking(fixtures, 'men', time);
  const [before, after] = [rank(kickOff), rank(kickOff + 12 * hour)];
  // The ranking stands still until the round is played.
  expect(rank(kickOff - 24 * hour)).toEqual(before);
  expect(after).toHaveLength(24);
  for (const { fixture, score } of season.resultsOf(1)) {
    const gained = [fixture.home, fixture.away].map(nation => {
      const pointsOf = (rows: typeof after) => rows.find(({ team }) => team === nation)!.points;
      return pointsOf(after) - pointsOf(before);
    });
    // Only the direction counts: after 2:0 the home nation must gain more than its opponent, and
    // after a draw both must gain the same.
    expect(Math.sign(gained[0]! - gained[1]!)).toBe(Math.sign(score[0] - score[1]));
  }
  // Whoever climbs pushes others down by as many places, so the changes cancel out.
  expect(after.reduce((sum, { rankChange }) => sum + rankChange, 0)).toBe(0);
  expect(after.map(({ points }) => points)).toEqual(after.map(({ points }) => points).sort((a, b) => b - a));
});

test.each(kinds)('names the seasons of each league of %s alike', kind => {
  const fixtures = world[kind];
  for (const league of fixtures.leagues) {
    const names = Array.from({ length: 10 }, (_, i) => fixtures.season(league, 2017 + i).name);
    // Ten different names of one length, so that none repeats and the years are written in the
    // same way.
    expect([new Set(names).size, new Set(names.map(({ length }) => length)).size]).toEqual([10, 1]);
  }
});
