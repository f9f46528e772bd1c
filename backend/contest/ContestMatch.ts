import type { FootballMatch } from '../match/FootballMatch.ts';
import { fateAt } from '../match/fates.ts';
import { scoreOf } from '../plans/matches.ts';
import { type Offer, offersOf } from '../plans/offers.ts';
import { type Play, playOf } from '../plans/plays.ts';
import { dayOf, minute, startOf } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';

/** A play, its line, and what each of its options pays. */
export interface Question extends Offer {
  play: Play;
}

/** What somebody guesses in a match: the keys of the options, by the code of their play. */
export type Picks = ReadonlyMap<number, readonly string[]>;

/** How many days before the match it is announced. Its prices don't move any more. */
const ahead = 2;

/** How long after the end of a match its guesses are paid. */
const settling = 30 * minute;

/** A match that users guess. */
export class ContestMatch {
  readonly match: FootballMatch;
  readonly day: number;
  /** Who wins, mostly after a goal that one side is given, and how many goals fall. */
  readonly questions: readonly Question[];

  constructor(match: FootballMatch) {
    const { id, seed, kickOff } = match.fixture;
    this.match = match;
    this.day = dayOf(kickOff);
    const winner = new Random(seed, id, 'contest').chance(0.4) ? 1001 : 1002;
    this.questions = [winner, 1004].map(playOf).map(play => {
      const [offer] = offersOf(match, play, this.announcedAt);
      return { play, ...offer! };
    });
  }

  get id() {
    return this.match.fixture.id;
  }

  get announcedAt() {
    return startOf(this.day - ahead);
  }

  /** The goals that the home side is given; below 0, those that it gives. */
  get line() {
    return Number(this.questions[0]!.line);
  }

  get isVoid() {
    return this.match.isVoid;
  }

  get settledAt() {
    return this.match.end + settling;
  }

  /** Whether it is known that there will be no result. */
  isOff(now: number) {
    return fateAt(this.match.fixture, now) !== undefined;
  }

  isOpen(now: number) {
    return now < this.match.fixture.kickOff && !this.isOff(now);
  }

  /** The score that decides, as soon as it stands. */
  score(now: number) {
    return this.match.isFinished(now) ? scoreOf(this.match) : undefined;
  }

  /** The option that comes true; nothing when the match is not played to its end. */
  outcome({ play, line }: Question) {
    return this.isVoid ? undefined : play.outcome(scoreOf(this.match), Number(line));
  }

  /** What a guess brings, in tickets and in points alike: ten times the odds of each hit. */
  reward(picks: Picks) {
    const hits = this.questions.flatMap(question => {
      const key = this.outcome(question);
      return key && picks.get(question.play.code)?.includes(key) ? Number(question.prices.get(key)) : [];
    });
    return Math.round(hits.reduce((sum, odds) => sum + odds * 10, 0));
  }
}
