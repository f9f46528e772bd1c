import { action, computed, observable } from 'mobx';
import type { Side } from '../detail/DetailSport';

/** A past or coming match, as the tables of both sports know it. */
export interface ListedMatch {
  readonly matchId: number | null;
  readonly leagueId: number | null;
  readonly leagueName: string | null;
  readonly matchTime: string | null;
  readonly homeId: number | null;
  readonly homeName: string | null;
  readonly guestId: number | null;
  readonly guestName: string | null;
}

/** The match whose page this is. */
type CurrentMatch = Pick<ListedMatch, 'homeId' | 'guestId' | 'leagueId'>;

/** The meetings of both teams, or the last matches of one. */
export type PastKind = 'vs' | Side;

export const counts = [6, 10, 20];

/** The three lists of a match, from where its data have them. */
export const pastLists = <Row extends ListedMatch>(
  current: () => CurrentMatch | null,
  source: (kind: PastKind) => readonly Row[] | null | undefined,
) => {
  const list = (kind: PastKind) => new PastMatches(kind, current, () => source(kind) ?? null);
  return { vs: list('vs'), home: list('home'), guest: list('guest') };
};

/** A list of past matches, of which the user sees those that pass the filters. */
export class PastMatches<Row extends ListedMatch> {
  /** Only those with the same team at home, or the same one away, as in the current match. */
  @observable accessor sameHome = false;
  @observable accessor sameLeague = false;
  /** How many at most, by the place among the counts. */
  @observable accessor countIndex = 1;
  /** Whether the opening odds (0) or the final ones (1) are shown. */
  @observable accessor oddsIndex = 0;

  constructor(
    readonly kind: PastKind,
    private readonly current: () => CurrentMatch | null,
    private readonly source: () => readonly Row[] | null,
  ) {}

  /** How many there are without the filters; null if the server tells of none at all. */
  get total() {
    return this.source()?.length ?? null;
  }

  @computed get rows(): readonly Row[] {
    return (this.source() ?? []).filter(row => this.#passes(row)).slice(0, counts[this.countIndex]);
  }

  /** The team whose wins and losses count. */
  get teamId() {
    const current = this.current();
    return (this.kind === 'guest' ? current?.guestId : current?.homeId) ?? null;
  }

  @action toggle(filter: 'sameHome' | 'sameLeague') {
    this[filter] = !this[filter];
  }

  @action choose(choice: 'countIndex' | 'oddsIndex', index: number) {
    this[choice] = index;
  }

  #passes({ homeId, guestId, leagueId }: Row) {
    const { kind, sameHome, sameLeague } = this;
    const current = this.current();
    return (
      (!sameLeague || leagueId === (current?.leagueId ?? null)) &&
      (!sameHome || kind === 'guest' || homeId === (current?.homeId ?? null)) &&
      (!sameHome || kind === 'home' || guestId === (current?.guestId ?? null))
    );
  }
}
