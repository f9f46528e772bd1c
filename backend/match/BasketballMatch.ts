/*
 * Works out a basketball match from its fixture. The periods are played at once in the
 * constructor, while lineups and actions are made when first asked for and then kept. The methods
 * that take a time cut this finished course at that time, so one match can answer for any moment,
 * in any order.
 */
import { minute } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { absencesAt } from './absences.ts';
import { type BasketballPeriod, playBasketball, pointsOf } from './basketballCourse.ts';
import { type Action, playGame } from './basketballGame.ts';
import { type BasketballLineup, rotate } from './basketballRotation.ts';
import { basketballRow, finished, notBegun, overtime } from './basketballRow.ts';
import { regularPeriods } from './basketballScore.ts';
import { fateAt, fateOf } from './fates.ts';
import type { Team } from './leagues.ts';
import { type Fixture, Match, type Score } from './Match.ts';
import { basketballPlaces, squadOf } from './squads.ts';

const otherCauses = [
  { kind: 'suspended', reason: '联盟禁赛' },
  { kind: 'other', reason: '个人原因' },
] as const;

/**
 * What `status` returns instead of its usual numbers as soon as `fateAt` reports a fate.
 */
export const basketballFates = { interrupted: 11, cancelled: 12, postponed: 13, abandoned: 14, undecided: 15 };

export class BasketballMatch extends Match {
  readonly length: number;
  readonly weight = 0.12;
  readonly periods: readonly BasketballPeriod[];
  readonly regular: number;
  #lineups: readonly [BasketballLineup, BasketballLineup] | undefined;
  #actions: readonly Action[] | undefined;

  constructor(fixture: Fixture) {
    super(fixture);
    const fate = fateOf(fixture);
    this.periods = playBasketball(fixture);
    this.regular = regularPeriods(fixture);
    // A fate sets the length by its own minutes, though the periods are still played to their end.
    // Without one, there has to be at least one period.
    this.length = fate ? fate.minutes * minute : this.periods.at(-1)!.end;
  }

  /** The guests' lineup and that of the home side. */
  get lineups() {
    this.#lineups ??= [this.#lineup(this.fixture.away), this.#lineup(this.fixture.home)];
    return this.#lineups;
  }

  #lineup(team: Team) {
    const { seed, id, kickOff } = this.fixture;
    const { players } = squadOf(team, basketballPlaces, seed, kickOff);
    const random = new Random(seed, id, team.id, 'lineup');
    // The ids of match and team are part of the seed, so a lineup comes out the same each time,
    // yet differs between the two sides.
    return rotate(players, absencesAt(players, kickOff, seed, otherCauses), this.periods, random);
  }

  /** What has happened so far, and who did it. */
  actions(now: number) {
    this.#actions ??= playGame(this);
    return this.#actions.filter(({ at }) => at <= this.elapsed(now));
  }

  status(now: number) {
    const elapsed = now - this.fixture.kickOff;
    // The fate has to come first: such a match has a length too, perhaps 0, and would count as
    // finished below.
    const fate = fateAt(this.fixture, now);
    if (fate) return basketballFates[fate.kind];
    if (elapsed < 0) return notBegun;
    if (elapsed >= this.length) return finished;
    if (elapsed >= this.periods[this.regular - 1]!.end) return overtime;
    const period = this.periods.findLastIndex(({ from }) => elapsed >= from);
    // Even numbers are periods and odd ones the breaks after them: the second period (index 1)
    // gives 4, the break after it 5. The first period has to start at 0, or no index is found.
    return 2 + period * 2 + (elapsed < this.periods[period]!.end ? 0 : 1);
  }

  /** The periods that have begun so far. */
  begun(now: number) {
    return this.periods.filter(({ from }) => from <= this.elapsed(now));
  }

  score(now: number): Score {
    const thrown = this.begun(now).flatMap(({ baskets }) => baskets);
    // Home comes first here, unlike in `lineups`. A period that has begun holds later baskets too,
    // so the time is passed on to leave them out.
    return [pointsOf(thrown, true, this.elapsed(now)), pointsOf(thrown, false, this.elapsed(now))];
  }

  turns(now: number) {
    // The end of a period counts only if the match goes on after it, which leaves out the final
    // one.
    return this.periods.map(({ end }) => this.fixture.kickOff + end).filter(time => time <= now && !this.isOver(time));
  }

  protected makeRow = (now: number) => basketballRow(this, now);

  liveEvents(from: number, to: number) {
    const { id, home, away } = this.fixture;
    const time = this.end;
    // `from` is excluded and `to` included, so calls for adjoining spans report the end once.
    if (this.isVoid || time <= from || time > to) return [];
    const [homeScore, awayScore] = this.score(time);
    const data = {
      firstTag: '赛果',
      footTeamName: home.name,
      footTeamScore: String(homeScore),
      secTag: '完场',
      topTeamName: away.name,
      topTeamScore: String(awayScore),
      matchVtlId: id,
    };
    return [{ eventType: 8101, time, data }];
  }
}
