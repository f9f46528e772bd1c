import type { RouteName } from '../../core/Route';

/** What bets are placed on. */
export interface OddsPlay {
  name: string;
  /** As the server numbers it. */
  code: number;
  /** What stands over the three prices. Without a word for the middle one, the tab leaves it out. */
  heads: readonly [first: string, middle: string, last: string];
  /** Whether the company's line stands in the middle, in place of a price, or in a column of its own. */
  line?: 'middle' | 'own';
}

/** All that tells the odds of football from those of basketball. */
export interface OddsSport {
  /** Where its calls begin. */
  path: string;
  plays: readonly OddsPlay[];
  /** Names its ads, together with the place of the play type. */
  adKey: string;
  eventId: string;
  /** The page with the history of a company. */
  historyRoute: RouteName;
  /** Whether the heads stand alone where the server has told nothing. */
  showsHeads: boolean;
  /** Whether the history tells the line also while no bets are taken. */
  showsClosedLine: boolean;
  /** Whether the history marks what was asked before the match by a column with icons, too. */
  marksEarly: boolean;
  /** The columns of the line and of the Kelly indexes. */
  widths: { line: number; kelly: number };
}
