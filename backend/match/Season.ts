import { dayOf, hour, startOf } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { Fixtures } from './Fixtures.ts';
import { fateOf } from './fates.ts';
import { groupRoundsOf, type League, leagueSize, roundsOf, type Team } from './leagues.ts';
import { type Fixture, type Score, step } from './Match.ts';
import { Recent } from './Recent.ts';
import { type Pair, roundRobin } from './roundRobin.ts';
import { type Standing, Tallies, type Venue } from './standings.ts';

/** Teams that all meet each other. That of a league has no name. */
interface Group {
  name: string | null;
  teams: readonly Team[];
}

export interface Table extends Group {
  rows: readonly Standing[];
}

export interface Result {
  fixture: Fixture;
  score: Score;
}

/** No match takes longer. */
const longest = 4 * hour;

/** The best third of a cup's teams waits for the second round. */
const seeded = leagueSize / 3;

/** By the matches of a round. */
const stages: Record<number, string> = { 8: '1/8决赛', 4: '1/4决赛', 2: '半决赛', 1: '决赛' };

/** One season of a league or cup: who meets whom, and how the tables stand. */
export class Season {
  readonly league: League;
  /** In which it begins. */
  readonly year: number;
  /** The best of the season before come first. */
  readonly teams: readonly Team[];
  readonly groups: readonly Group[];
  readonly #fixtures: Fixtures;
  /** For each round, the turn of the round robin that it counts as; friendlies and knock-outs have none. */
  readonly #turns: readonly (number | undefined)[];
  /** The teams of each group, or of the first round, in the order in which they were drawn. */
  readonly #draws: readonly (readonly Team[])[];
  readonly #strengths: ReadonlyMap<Team, number>;
  readonly #knockOuts: (readonly Fixture[])[] = [];
  /** The results of so many rounds, which nobody needs to count again. */
  #counted: { rounds: number; tallies: Tallies };
  #finalOrder: readonly Team[] | undefined;
  /** Lists ask for the present and for the latest kick-offs. */
  readonly #standings = new Recent<number, ReadonlyMap<Team, Standing>>(30);
  readonly #latest = new Recent<number, readonly Result[]>(3);

  constructor(league: League, year: number, fixtures: Fixtures) {
    const { seed } = fixtures;
    const random = new Random(seed, league.id, year, 'draw');
    const strength = ({ id }: Team) =>
      new Random(seed, id, 'strength').next() * 0.7 + new Random(seed, id, year, 'form').next() * 0.3;
    this.league = league;
    this.year = year;
    this.#fixtures = fixtures;
    this.#turns = this.#countTurns();
    this.teams = league.teamsIn(year);
    this.groups = drawGroups(this.teams, league.groups, random);
    this.#draws = league.groups
      ? this.groups.map(({ teams }) => random.shuffle(teams))
      : [random.shuffle(this.teams.slice(seeded))];
    this.#counted = { rounds: 0, tallies: new Tallies(this.teams) };
    this.#strengths = new Map(this.teams.map(team => [team, strength(team)]));
  }

  /** Such as "2025-2026", or "2025" when it ends in the same year. */
  get name() {
    const { firstWeek, weekdays, every = 1 } = this.league;
    const weeks = firstWeek + (this.roundCount / weekdays.length) * every;
    return weeks > 52 ? `${this.year}-${this.year + 1}` : String(this.year);
  }

  get roundCount() {
    return roundsOf(this.league);
  }

  /** The matches of a round, which counts from 0 here. */
  round(round: number) {
    if (!this.#isKnockOut(round)) return this.#draw(round);
    this.#knockOuts[round] ??= this.#draw(round);
    return this.#knockOuts[round];
  }

  #countTurns() {
    const { timetable } = this.#fixtures;
    const turns = groupRoundsOf(this.league);
    let turn = 0;
    return Array.from({ length: this.roundCount }, (_, round) =>
      turn === turns || timetable.isFriendly(timetable.dateOf(this.league, this.year, round)) ? undefined : turn++,
    );
  }

  #isKnockOut(round: number) {
    return Boolean(this.league.knockOuts) && this.#turns[round] === undefined;
  }

  /** Whether it is known by then who plays: a season is drawn after the last one, and a knock-out after the round before. */
  isDrawn(round: number, now: number) {
    const dayOfRound = (round: number) => this.#fixtures.timetable.dateOf(this.league, this.year, round).day;
    const isFirst = round === 0 || !this.#isKnockOut(round);
    return now >= startOf(isFirst ? dayOfRound(0) - 28 : dayOfRound(round - 1) + 1);
  }

  /** The tables as they stand at a time, from the matches that are over by then; a cup without groups has none. */
  tables(now: number, venue: Venue = 'all'): Table[] {
    const tallies = this.#tallyAt(Math.floor(now / step) * step);
    const { points } = this.#fixtures.sport;
    return this.groups.map(group => ({ ...group, rows: tallies.rank(group.teams, points, venue) }));
  }

  /** The teams of a league after its last match, the champion first. */
  get finalOrder() {
    this.#finalOrder ??= this.tables(Number.POSITIVE_INFINITY)[0]!.rows.map(({ team }) => team);
    return this.#finalOrder;
  }

  /** How a team stands in its table. Lists, headers and tables agree, for all count up to the last five minutes. */
  standingOf(team: Team, now: number) {
    const standings = this.#standings.get(
      Math.floor(now / step),
      () => new Map(this.tables(now).flatMap(({ rows }) => rows.map(row => [row.team, row]))),
    );
    return standings.get(team);
  }

  /** How the matches have ended that are over by a time, but for those that something kept from it. */
  results(now: number): Result[] {
    return Array.from({ length: this.#roundsUntil(now) }, (_, round) => this.#resultsOf(round))
      .flat()
      .filter(({ fixture }) => this.#isOver(fixture, now));
  }

  #tallyAt(now: number) {
    // What began two days ago is over.
    const settled = this.#roundsUntil(now - 48 * hour);
    let { rounds, tallies } = this.#counted;
    if (rounds > settled) [rounds, tallies] = [0, new Tallies(this.teams)];
    for (; rounds < settled; rounds++) {
      if (this.#turns[rounds] === undefined) continue;
      for (const { fixture, score } of this.#resultsOf(rounds)) tallies.add(fixture, score);
    }
    this.#counted = { rounds, tallies };

    const present = new Tallies(this.teams, tallies);
    for (const last = this.#roundsUntil(now); rounds < last; rounds++) {
      if (this.#turns[rounds] === undefined) continue;
      const results = this.#latest.get(rounds, () => this.#resultsOf(rounds));
      for (const { fixture, score } of results) if (this.#isOver(fixture, now)) present.add(fixture, score);
    }
    return present;
  }

  /** How many rounds take place up to the day of a time. */
  #roundsUntil(time: number) {
    if (time === Number.POSITIVE_INFINITY) return this.roundCount;
    return this.#fixtures.timetable.roundsUntil(this.league, this.year, dayOf(time));
  }

  #resultsOf(round: number): Result[] {
    const played = this.round(round).filter(fixture => !fateOf(fixture));
    return played.map(fixture => ({ fixture, score: this.#fixtures.sport.scoreOf(fixture) }));
  }

  #isOver({ id, kickOff }: Fixture, now: number) {
    return kickOff + longest <= now || (kickOff < now && this.#fixtures.find(id)!.isOver(now));
  }

  #draw(round: number): Fixture[] {
    const { league, groups } = this;
    const { seed, sport, timetable } = this.#fixtures;
    const date = timetable.dateOf(league, this.year, round);
    const midnight = startOf(date.day);
    const first = timetable.numberOf(date);
    const turn = this.#turns[round];
    const needsWinner = turn === undefined;
    const pairs = this.#isKnockOut(round)
      ? this.#knockOut(round)
      : // Friendlies bring others together than the rounds around them.
        this.#draws.flatMap(teams => roundRobin(teams, turn ?? round + 5));
    const stage = !league.cup ? '友谊赛' : round ? stages[pairs.length]! : '第一轮';

    return pairs.map(([home, away], nth) => ({
      id: (first + nth) * 10 + sport.id,
      number: first + nth,
      kickOff: midnight + timetable.stepOf(date, nth) * step,
      league,
      home,
      away,
      seed,
      season: this,
      round: (turn ?? round) + 1,
      stage: needsWinner ? stage : groups[Math.floor((nth * groups.length) / pairs.length)]!.name,
      needsWinner,
      homeChance: 0.52 + (this.#strengths.get(home)! - this.#strengths.get(away)!) * 0.3,
    }));
  }

  #knockOut(round: number): Pair[] {
    const teams = this.#survivors(round);
    return Array.from({ length: teams.length / 2 }, (_, i) => [teams[i * 2]!, teams[i * 2 + 1]!]);
  }

  /** Who plays in a knock-out round, each beside the next. */
  #survivors(round: number): readonly Team[] {
    if (round === 0) return this.#draws[0]!;
    if (this.#turns[round - 1] !== undefined) {
      const best = this.tables(Number.POSITIVE_INFINITY).map(({ rows }) => rows.map(({ team }) => team));
      return best.flatMap(([first], i) => [first!, best[i ^ 1]![1]!]);
    }
    const { homeWins } = this.#fixtures.sport;
    const winners = this.round(round - 1).map(fixture => (homeWins(fixture) ? fixture.home : fixture.away));
    const isSecond = round === 1 && !this.groups.length;
    return isSecond ? winners.flatMap((winner, i) => [winner, this.teams[i]!]) : winners;
  }
}

/** Takes as many teams at a time as there are groups, and gives one to each. */
function drawGroups(teams: readonly Team[], count: number, random: Random): Group[] {
  const pots = Array.from({ length: count && teams.length / count }, (_, i) =>
    random.shuffle(teams.slice(i * count, (i + 1) * count)),
  );
  return Array.from({ length: count }, (_, group) => ({
    name: count > 1 ? `${'ABCD'[group]}组` : null,
    teams: pots.map(pot => pot[group]!),
  }));
}
