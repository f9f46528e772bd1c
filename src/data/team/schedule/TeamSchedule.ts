/** A year in which a team has played. */
export interface TeamYear {
  /** As the server names it. */
  readonly year: string;
  readonly isEmpty: boolean;
}

/** A match of a team, as a row of its schedule shows it. */
export interface TeamMatch {
  /** The match that a tap opens. */
  readonly opens: number | null;
  readonly when: string;
  /** Below the time. */
  readonly league: string;
  /** Who stands at the left and who at the right. */
  readonly sides: readonly [string, string];
  /** What stands between them: how it has ended, or why there is no result. */
  readonly score: string;
  /** How it went on after 90 minutes. */
  readonly note: string;
  /** How the team has fared. */
  readonly result: '胜' | '平' | '负' | null;
  readonly leagueId: number | null;
  /** The part of the season that it belongs to. */
  readonly kind?: number | null;
}

export interface TeamMonth {
  /** Such as "2024-05". */
  readonly month: string | null;
  readonly matches: readonly TeamMatch[];
}

/** What the matches of a year can be limited to. */
export interface ScheduleFilter {
  readonly id: number | null;
  /** Without one, it isn't offered. */
  readonly label: string | null;
}

/** The matches of a year. */
export interface TeamSchedule {
  /** The first one stands for all matches. */
  readonly filters: readonly ScheduleFilter[];
  readonly months: readonly TeamMonth[];
}

/** The league of a match, and the part of it that follows. */
export const placeOf = (league: string | null, part: string | null) => [league, part].filter(Boolean).join('\u2000');
