import { action, computed, observable, when } from 'mobx';
import { Controller } from '../../core/Container';
import { nothingIfRefused } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import type { MatchDetailController } from '../detail/MatchDetailController';
import { ZqDetailApi } from '../detail/ZqDetailApi';
import { markPlayers } from './markPlayers';
import { ZqLineupApi } from './ZqLineupApi';

/** The lineups that a match shows: 上场 and 本场, by their place. */
const [previous, current] = [0, 1];

/** Who plays in a football match, or played in the last one of each side, and what they did. */
export class ZqLineupController extends Controller {
  readonly lineups = new Loaded(how => nothingIfRefused(ZqLineupApi.getZqMatchLineup(this.match.id, how)));
  readonly events = new Loaded(how => ZqDetailApi.getZqMatchEvent(this.match.id, how));
  @observable accessor lineupIndex = current;

  constructor(private readonly match: MatchDetailController) {
    super();
  }

  override onInit() {
    when(
      () => this.lineups.phase === 'ready',
      () => this.lineupChoice(this.#has(current) || !this.#has(previous) ? current : previous),
      { signal: this.signal },
    );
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
    this.lineupIndex = index;
  }

  reload = async () => (await Promise.all([this.lineups.reload(), this.events.reload()])).every(Boolean);
}
