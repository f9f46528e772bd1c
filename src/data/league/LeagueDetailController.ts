import { when } from 'mobx';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { toInt } from '../../core/text';
import type { LeagueChannelEntity } from '../LeagueChannelEntity';
import { LeagueItemEntity } from '../LeagueItemEntity';
import { rememberLeague } from '../recentLeagues';
import { basketballLeague } from './basketballLeague';
import { footballLeague } from './footballLeague';
import { LeagueApi } from './LeagueApi';
import { LeagueDataController } from './LeagueDataController';
import type { LeagueSport } from './LeagueSport';

/** A league on its page. */
export class LeagueDetailController extends Controller {
  readonly sport: LeagueSport;
  readonly channel: Loaded<LeagueChannelEntity | null>;
  readonly league: LeagueDataController;
  /** The tab that the page opens on, and goes back to with another season. */
  readonly #firstTab: number;

  constructor(leagueId: number, { type, index }: Readonly<Record<string, string>>) {
    super();
    this.sport = (toInt(type) ?? 0) === 0 ? footballLeague : basketballLeague;
    this.channel = new Loaded(async how => {
      const found = await LeagueApi.getChannel(leagueId, this.sport.index, how);
      return found instanceof Failure ? found : (found[0] ?? null);
    });
    this.#firstTab = toInt(index) ?? 0;
    this.league = new LeagueDataController(this.sport, () => this.channel.value, this.#firstTab);
  }

  override onInit() {
    // The server answers while the page is drawn.
    void this.channel.look();
    when(() => this.channel.value !== null, this.#begin, { signal: this.signal });
  }

  #begin = () => {
    // The table is asked for before the tabs are drawn.
    if (this.league.index === 0) void this.league.points.look();
    this.#remember();
  };

  #remember = () => {
    const { leagueId, leagueLogo, leagueName } = this.channel.value!;
    rememberLeague(
      new LeagueItemEntity({ id: leagueId, logo: leagueLogo, name: leagueName }),
      `${this.sport.key}Recent`,
    );
  };

  chooseSeason(index: number) {
    this.league.chooseSeason(index);
    this.league.show(this.#firstTab);
  }
}
