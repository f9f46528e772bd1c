import type { ReactNode } from 'react';

export interface BracketSide {
  /** Empty while nobody knows who it will be. */
  name: string;
  /** What stands below the logo. */
  label: string;
  logo: string | null;
  onTap: () => void;
}

/** Two teams in a bracket, of whom one goes on, whatever their sport. */
export interface BracketTie {
  sides: readonly [home: BracketSide, away: BracketSide];
  /** Whether the home side has gone on; null while that is open. */
  homeWon: boolean | null;
  /** How it stands, or when it begins. Nothing before a match is known. */
  score: ReactNode;
  /** The same in white, for the final. Nothing before there is a result. */
  result: ReactNode;
  /** For a tap on the score. */
  onTap: () => void;
}

/** The ties of a round, with gaps where the server tells none. */
export type BracketRound = readonly (BracketTie | undefined)[];
