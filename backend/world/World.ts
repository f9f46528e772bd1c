import { type Account, Accounts } from '../account/Accounts.ts';
import { type Fixtures, sharedFixtures } from '../match/Fixtures.ts';
import { basketball, football } from '../match/sports.ts';
import { hour, minute } from './calendar.ts';

export interface WorldOptions {
  /** Another seed gives other teams, matches and scores. */
  seed?: number | undefined;
  now?: (() => number) | undefined;
  /** About how many rows the football list of all matches has. */
  matches?: number | undefined;
  /** Takes what the server sends to phones. */
  sendSms?: ((phone: string, text: string) => void) | undefined;
  /** Gives a new account what it begins with. */
  welcome?: ((account: Account, world: World) => void) | undefined;
}

/** What all answers, live events and pictures are taken from. What a room has of its own in it, the room keeps. */
export class World {
  readonly seed: number;
  readonly now: () => number;
  readonly football: Fixtures;
  readonly basketball: Fixtures;
  readonly accounts: Accounts;
  readonly sendSms: (phone: string, text: string) => void;

  constructor({ seed = 1, now = Date.now, matches = 200, sendSms = () => {}, welcome = () => {} }: WorldOptions = {}) {
    this.seed = seed;
    this.now = now;
    this.sendSms = sendSms;
    this.accounts = new Accounts(account => welcome(account, this));
    this.football = sharedFixtures(football, seed, matches);
    this.basketball = sharedFixtures(basketball, seed, matches / 2);
  }

  /** All goals, red cards and basketball results after `from`, up to and including `to`, in their order. */
  liveEvents(from: number, to: number) {
    return [this.football, this.basketball]
      .flatMap(fixtures => fixtures.listed(from - 4 * hour, to + minute, to))
      .flatMap(match => match.liveEvents(from, to))
      .sort((a, b) => a.time - b.time);
  }
}
