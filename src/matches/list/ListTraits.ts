import type { ListKind, MatchSport } from '../sports/MatchSport';

/** What tells a tab of match lists from the others. */
export interface ListTraits {
  readonly sport: MatchSport;
  readonly kind: ListKind;
  readonly names: {
    /** A text, or the address of a picture. */
    label: string;
    /** What a picture says. */
    alt?: string;
    /** Names it to the filter page. */
    tag: string;
    /** Names a hot list to the server. */
    hotId?: string;
  };
}
