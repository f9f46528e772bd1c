import { dayOf, startOf } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { Fixtures } from './Fixtures.ts';
import { fateOf } from './fates.ts';
import { firstEntrants, goOn, playTie, qualified, type Tie } from './knockOut.ts';
import { groupRoundsOf, type League, roundsOf, type Team } from './leagues.ts';
import { type Fixture, type Score, step } from './Match.ts';
import { Recent } from './Recent.ts';
import { roundRobin } from './roundRobin.ts';
import { Tables } from './Tables.ts';

/** Teams that all meet each other. That of a league has no name. */
export interface Group {
  name: string | null;
  teams: readonly Team[];
}

export interface Result {
  fixture: Fixture;
  score: Score;
}

/** By the matches of a round. */
const stages: Record<number, string> = { 8: '1/8决赛', 4: '1/4决赛', 2: '半决赛', 1: '决赛' };

/** The year whose seasons tell how all are named. */
const namedYear = 2025;

/** One season of a league or cup: who meets whom, and when. Its rounds count from 0. */
export class Season {
  readonly league: League;
  /** In which it begins. */
  readonly year: number;
  /** The best of the season before come first. */
  readonly teams: readonly Team[];
  readonly groups: readonly Group[];
  readonly tables: Tables;
  readonly #fixtures: Fixtures;
  /** For each round, the turn of the round robin that it counts as; friendlies and knock-outs have none. */
  readonly #turns: readonly (number | undefined)[];
  /** The teams of each group, or of the first knock-out, in the order in which they were drawn. */
  readonly #draws: readonly (readonly Team[])[];
  readonly #strengths: ReadonlyMap<Team, number>;
  readonly #ties: (readonly Tie[])[] = [];
  /** Each match of a round asks for the whole of it, and for the one before. */
  readonly #rounds = new Recent<number, readonly Fixture[]>(3);

  constructor(league: League, year: number, fixtures: Fixtures) {
    const { seed } = fixtures;
    const random = new Random(seed, league.id, year, 'draw');
    this.league = league;
    this.year = year;
    this.#fixtures = fixtures;
    this.#turns = this.#countTurns();
    this.teams = league.teamsIn(year);
    this.groups = drawGroups(this.teams, league.groups, random);
    const draws = league.groups ? this.groups.map(({ teams }) => teams) : [firstEntrants(this.teams)];
    this.#draws = draws.map(teams => random.shuffle(teams));
    this.tables = new Tables(this, fixtures);

    const strength = ({ id }: Team) =>
      new Random(seed, id, 'strength').next() * 0.7 + new Random(seed, id, year, 'form').next() * 0.3;
    this.#strengths = new Map(this.teams.map(team => [team, strength(team)]));
  }

  /**
   * Such as "2025-2026", or "2025" when it ends in the same year. The dates of a league move by a day or two each year: one
   * season tells for all others how they are named.
   */
  get name() {
    const [first, last] = [0, this.roundCount - 1].map(
      round => new Date(startOf(this.#dayOf(round, namedYear))).getFullYear() + this.year - namedYear,
    );
    return first === last ? String(first) : `${first}-${last}`;
  }

  get roundCount() {
    return roundsOf(this.league);
  }

  /** When its first and its last day begin. */
  get begin() {
    return startOf(this.#dayOf(0));
  }

  get end() {
    return startOf(this.#dayOf(this.roundCount - 1));
  }

  /** How much of it is over by a time, from 0 to 1. */
  share(now: number) {
    const day = startOf(this.#dayOf(this.roundCount - 1) + 1);
    return Math.max(0, Math.min((now - this.begin) / (day - this.begin), 1));
  }

  #dayOf(round: number, year = this.year) {
    return this.#fixtures.timetable.dateOf(this.league, year, round).day;
  }

  /** The match of a team in the round before, if it had one. */
  before({ number }: Fixture, team: Team) {
    const { round } = this.#fixtures.timetable.find(number)!;
    return round ? this.round(round - 1).find(({ home, away }) => home === team || away === team) : undefined;
  }

  round(round: number) {
    return this.#rounds.get(round, () => this.#draw(round));
  }

  /** Who meets in a round of a cup or of playoffs, which count from 0. */
  ties(knockOut: number): readonly Tie[] {
    this.#ties[knockOut] ??= this.#play(knockOut);
    return this.#ties[knockOut];
  }

  /** How the matches of a round end, but for those that something keeps from it. */
  resultsOf(round: number): Result[] {
    const played = this.round(round).filter(fixture => !fateOf(fixture));
    return played.map(fixture => ({ fixture, score: this.#fixtures.sport.scoreOf(fixture) }));
  }

  /** Whether a round counts in the tables. */
  isCounted(round: number) {
    return this.#turns[round] !== undefined;
  }

  /** How many rounds take place up to the day of a time. */
  roundsUntil(time: number) {
    if (time === Number.POSITIVE_INFINITY) return this.roundCount;
    return this.#fixtures.timetable.roundsUntil(this.league, this.year, dayOf(time));
  }

  /**
   * Whether it is known by then who plays: a season is drawn after the last one, and a tie after those before it. The last
   * matches of a series are only played if they are needed.
   */
  isDrawn(round: number, now: number) {
    const { match, most } = this.#knockOutOf(round) ?? { match: 0, most: 0 };
    const isCertain = match < Math.max(2, most / 2);
    const before = round - 1 - (isCertain ? match : 0);
    const isLater = most > 0 && before >= 0;
    return now >= startOf(isLater ? this.#dayOf(before) + 1 : this.#dayOf(0) - 28);
  }

  #countTurns() {
    const { timetable } = this.#fixtures;
    const turns = groupRoundsOf(this.league);
    let turn = 0;
    return Array.from({ length: this.roundCount }, (_, round) =>
      turn === turns || timetable.isFriendly(timetable.dateOf(this.league, this.year, round)) ? undefined : turn++,
    );
  }

  /** Which of the knock-outs a round belongs to, which match of its ties it brings, and how many there may be. */
  #knockOutOf(round: number) {
    const { knockOuts = [] } = this.league;
    let match = round - groupRoundsOf(this.league);
    for (const [knockOut, most] of knockOuts.entries()) {
      if (match < 0) return undefined;
      if (match < most) return { knockOut, match, most };
      match -= most;
    }
    return undefined;
  }

  #draw(round: number): readonly Fixture[] {
    const tie = this.#knockOutOf(round);
    if (tie) return this.ties(tie.knockOut).flatMap(({ fixtures }) => fixtures[tie.match] ?? []);
    const turn = this.#turns[round];
    // Friendlies bring others together than the rounds around them.
    const pairs = this.#draws.flatMap(teams => roundRobin(teams, turn ?? round + 5));
    return pairs.map((pair, nth) => {
      const group = this.groups[Math.floor((nth * this.groups.length) / pairs.length)]!.name;
      return turn === undefined
        ? this.#makeFixture(round, nth, pair, { part: 'friendly', stage: '友谊赛', needsWinner: true })
        : this.#makeFixture(round, nth, pair, { part: 'table', stage: group, round: turn + 1 });
    });
  }

  #play(knockOut: number) {
    const { knockOuts, cup, groups } = this.league;
    const most = knockOuts![knockOut]!;
    const first = groupRoundsOf(this.league) + knockOuts!.slice(0, knockOut).reduce((sum, matches) => sum + matches, 0);
    const teams = knockOut ? goOn(this, knockOut) : groups ? qualified(this) : this.#draws[0]!;
    const stage = cup && first === 0 ? '第一轮' : stages[teams.length / 2]!;
    return Array.from({ length: teams.length / 2 }, (_, nth) =>
      playTie(
        [teams[nth * 2]!, teams[nth * 2 + 1]!],
        most,
        (match, pair, before) =>
          this.#makeFixture(first + match, nth, pair, {
            part: 'knockOut',
            stage,
            needsWinner: most !== 2 || match === 1,
            firstLeg: most === 2 ? (before[0] ?? null) : null,
          }),
        this.#fixtures.sport.homeWins,
      ),
    );
  }

  #makeFixture(
    round: number,
    nth: number,
    [home, away]: readonly [Team, Team],
    played: Pick<Fixture, 'part' | 'stage'> & Partial<Fixture>,
  ): Fixture {
    const { seed, sport, timetable } = this.#fixtures;
    const date = timetable.dateOf(this.league, this.year, round);
    const number = timetable.numberOf(date) + nth;
    return {
      id: number * 10 + sport.id,
      number,
      kickOff: startOf(date.day) + timetable.stepOf(date, nth) * step,
      league: this.league,
      home,
      away,
      seed,
      season: this,
      round: round + 1,
      needsWinner: false,
      firstLeg: null,
      homeChance: 0.52 + (this.#strengths.get(home)! - this.#strengths.get(away)!) * 0.3,
      ...played,
    };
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
