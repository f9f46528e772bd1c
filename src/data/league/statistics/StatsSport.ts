import type { ReactNode } from 'react';
import type { Type } from '../../../core/record';

/** A row of a ranking. */
export interface StatsRow {
  index: string | null;
  /** One for each title in the header. */
  values: readonly string[] | null;
}

export interface Stats<Row extends StatsRow> {
  header: readonly string[] | null;
  data: { all: readonly Row[] | null } | null;
}

/** What tells the rankings of teams and players in either sport from each other. */
export interface StatsSport<Row extends StatsRow = StatsRow> {
  ranked: 'team' | 'player';
  /** As calls number the sport. */
  sportIndex: 0 | 1;
  type: Type<Stats<Row>>;
  /** Whether every column shows, or only the last one. */
  showsAll: boolean;
  /** How wide the column of a title is. */
  widthOf(title: string): number;
  /** Who it is, between the place and the values. */
  Name(props: { row: Row }): ReactNode;
  /** What a tap on the title of the values tells. */
  note?: string;
  /** Counts the taps on the menu. */
  eventId?: string;
  /** What a tap on a row opens. */
  open?(row: Row): void;
  /** Says that there is nobody, where the list isn't just blank. */
  tellsEmpty: boolean;
}
