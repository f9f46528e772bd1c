import { action, computed, observable, reaction } from 'mobx';
import { Controller } from '../../core/Container';
import { nothingIfRefused } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import type { MatchDetailController } from '../detail/MatchDetailController';
import type { MatchInfoEntity } from '../detail/MatchInfoEntity';
import { ZqDetailApi } from '../detail/ZqDetailApi';
import { markPlayers } from './markPlayers';
import { ZqLineupApi } from './ZqLineupApi';

/** The lineups that a match shows: 上场 and 本场, by their place. */
const [previous, current] = [0, 1];

/** Who plays in a football match, or played in the last one of each side, and what they did. */
export class ZqLineupController extends Controller {
  readonly lineups = new Loaded(how => nothingIfRefused(ZqLineupApi.getZqMatchLineup(this.match.id, how)));
  readonly events = new Loaded(how => ZqDetailApi.getZqMatchEvent(this.match.id, how));
  @observable private accessor chosen: number | null = null;

  constructor(private readonly match: MatchDetailController<MatchInfoEntity>) {
    super();
  }

  override onInit() {
    // Nothing is asked for after the match, but its last minute still counts.
    const finish = (isOpen: boolean) => {
      if (!isOpen) for (const load of [this.lineups, this.events]) void load.reload({ quiet: true });
    };
    reaction(() => this.isOpen, finish, { signal: this.signal });
  }

  /** Whether the lineups may still come out, and the players do something. */
  get isOpen() {
    const state = this.match.head.value?.state;
    return state === 'notStart' || state === 'inMatch';
  }

  /** Until the user chooses, it is this match as soon as its lineups are out. */
  get lineupIndex() {
    return this.chosen ?? (this.#has(current) || !this.#has(previous) ? current : previous);
  }

  /** Only the home side counts. */
  #has(index: number) {
    return !!this.lineups.value?.[index]?.homeLineup?.length;
  }

  get data() {
    return this.lineups.value?.[this.lineupIndex] ?? null;
  }

  /** What the players of the lineup on show did. */
  @computed get marks() {
    const { data } = this;
    return markPlayers(
      data?.isPrevious ? [...(data.guestEvents ?? []), ...(data.homeEvents ?? [])] : (this.events.value ?? []),
    );
  }

  @action lineupChoice(index: number) {
    this.chosen = index;
  }

  reload = async () => (await Promise.all([this.lineups.reload(), this.events.reload()])).every(Boolean);
}
