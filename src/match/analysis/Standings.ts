import { action, observable } from 'mobx';
import type { Side } from '../detail/DetailSport';
import type { ZqMatchStandingEntity, ZqMatchStandingRowEntity } from './ZqMatchStandingEntity';

/** The kinds of tables: 杯赛 and 联赛. */
const [cup, league] = [0, 1];

/** The types of the rows in 全部, 主场 and 客场 of a league. */
const leagueTypes = [1, 3, 4];

/** The tables in which the teams of a football match stand. */
export class Standings {
  /** The kind that the user has chosen. */
  @observable private accessor chosenType: number | null = null;
  /** Which matches count in the league table of a side: 全部, 主场 or 客场. */
  @observable accessor homeLeagueType = 0;
  @observable accessor guestLeagueType = 0;

  constructor(
    private readonly standing: () => ZqMatchStandingEntity | null,
    /** Of the match. */
    private readonly leagueId: () => number | null,
  ) {}

  /** All that is told of a side in tables of one kind. */
  #rowsOf(type: number, side: Side) {
    const place = side === 'home' ? 1 : 2;
    const standing = this.standing();
    return (type === cup ? standing?.[`standingCupList${place}`] : standing?.[`standingList${place}`]) ?? [];
  }

  #has(type: number) {
    return this.#rowsOf(type, 'home').length + this.#rowsOf(type, 'guest').length > 0;
  }

  get isEmpty() {
    return !this.#has(cup) && !this.#has(league);
  }

  get hasBothTypes() {
    return this.#has(cup) && this.#has(league);
  }

  get isLeague() {
    return this.pointType === league;
  }

  /** That of the match itself, until the user chooses. */
  get pointType() {
    const leagueId = this.leagueId();
    const isOwn = (side: Side) => {
      const [first] = this.#rowsOf(cup, side);
      return first !== undefined && first.sourceleagueId === leagueId;
    };
    return this.chosenType ?? (isOwn('home') || isOwn('guest') || !this.#has(league) ? cup : league);
  }

  /** The table of a side that shows, with the row that names it: a league may have no matches at home yet. */
  tableOf(side: Side): { first: ZqMatchStandingRowEntity; rows: readonly ZqMatchStandingRowEntity[] } | null {
    const all = this.#rowsOf(this.pointType, side);
    if (!all.length) return null;
    const type = leagueTypes[this[`${side}LeagueType`]];
    return { first: all[0]!, rows: this.isLeague ? all.filter(row => row.type === type) : all };
  }

  @action changePointType(type: number) {
    this.chosenType = type;
  }

  @action changeLeagueType(type: number, side: Side) {
    this[`${side}LeagueType`] = type;
  }
}
