import { Accounts } from '../account/Accounts.ts';
import { Captchas } from '../account/Captchas.ts';
import { SmsCodes } from '../account/SmsCodes.ts';
import { SocialAccounts } from '../account/SocialAccounts.ts';
import { Uploads } from '../account/Uploads.ts';
import { Contest } from '../contest/Contest.ts';
import { Experts } from '../experts/Experts.ts';
import { Fixtures } from '../match/Fixtures.ts';
import { basketball, football } from '../match/sports.ts';
import { Comments } from '../news/Comments.ts';
import { Posts } from '../news/Posts.ts';
import { Cashier } from '../payments/Cashier.ts';
import { Shop } from '../payments/Shop.ts';
import { welcome } from '../payments/welcome.ts';
import { PlanForms } from '../plans/PlanForms.ts';
import { Plans } from '../plans/Plans.ts';
import { sellers } from '../sellers.ts';
import { hour, minute } from './calendar.ts';

export interface WorldOptions {
  /** Another seed gives other teams, matches and scores. */
  seed?: number | undefined;
  now?: (() => number) | undefined;
  /** About how many rows the football list of all matches has. */
  matches?: number | undefined;
  /** Takes what the server sends to phones. */
  sendSms?: ((phone: string, text: string) => void) | undefined;
}

/** One setting of a user or device, as it was stored. */
export interface Setting {
  config: string;
  type: number;
  typeName: string;
  time: number;
}

/** What all answers, live events and pictures are taken from. */
export class World {
  readonly seed: number;
  readonly now: () => number;
  readonly football: Fixtures;
  readonly basketball: Fixtures;
  readonly experts: Experts;
  readonly plans = new Plans(this);
  readonly planForms = new PlanForms(this);
  readonly contest = new Contest(this);
  readonly accounts = new Accounts(account => welcome(account, this));
  readonly socialAccounts = new SocialAccounts(this.accounts);
  readonly shop = new Shop(sellers);
  readonly cashier = new Cashier(this);
  readonly captchas = new Captchas();
  readonly uploads = new Uploads();
  readonly posts = new Posts();
  readonly comments = new Comments(this);
  readonly smsCodes: SmsCodes;
  readonly sendSms: (phone: string, text: string) => void;
  /** The names of the popups, ads and updates that the server has on offer. */
  readonly offers = new Set<string>();
  /** By owner, then by type. */
  readonly settings = new Map<string, Map<number, Setting>>();

  constructor({ seed = 1, now = Date.now, matches = 200, sendSms = () => {} }: WorldOptions = {}) {
    this.seed = seed;
    this.now = now;
    this.experts = new Experts(this);
    this.smsCodes = new SmsCodes(now);
    this.sendSms = sendSms;
    this.football = new Fixtures(football, seed, matches);
    this.basketball = new Fixtures(basketball, seed, matches / 2);
  }

  /** All goals, red cards and basketball results after `from`, up to and including `to`, in their order. */
  liveEvents(from: number, to: number) {
    return [this.football, this.basketball]
      .flatMap(fixtures => fixtures.listed(from - 4 * hour, to + minute, to))
      .flatMap(match => match.liveEvents(from, to))
      .sort((a, b) => a.time - b.time);
  }
}
