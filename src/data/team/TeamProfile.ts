/** A league or cup that a team has won, and in which seasons. */
export interface Honour {
  readonly leagueName: string | null;
  readonly season: readonly string[] | null;
  /** How many times. */
  readonly size: number | null;
}

/** What is known of a team of either sport. */
export interface TeamProfile {
  readonly logo: string | null;
  readonly name: string | null;
  readonly nameEn: string | null;
  readonly rankName: string | null;
  readonly rankedIn: string | null;
  /** How the last matches have ended, such as "胜 平 负". */
  readonly form: string | null;
  /** 1 if the user follows it. */
  readonly isFocus: number | null;
  /** What is told of it, each under its label. */
  readonly facts: readonly (readonly [label: string, value: string])[];
  /** None for no card. */
  readonly honours: readonly Honour[] | null;
  /** HTML. */
  readonly introduce: string | null;
  /** Whether nothing is told of it. */
  readonly isEmpty: boolean;
}

/** The lines of a profile whose value is known. */
export const factsOf = (facts: Readonly<Record<string, string | null>>) =>
  Object.entries(facts).filter((fact): fact is [string, string] => !!fact[1]);
