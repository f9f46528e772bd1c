import { computed } from 'mobx';
import { Choice } from '../../../core/Choice';
import type { SeasonPart } from '../TeamApi';
import type { LqTeamSeasonEntity, Scope } from './LqTeamSeasonEntity';

/** The places of a season, of one of its leagues and of a scope of that, each in the server's list. */
interface Places {
  season: number;
  league: number;
  scope: number;
}

const inside = (place: number, list: readonly unknown[]) => (place < list.length ? place : 0);

/**
 * The part of a season whose figures a card shows. Another season keeps the places of league and scope, whatever stands
 * there now, or falls back to the first. When the figures don't come, the choice goes back to those on show.
 */
export class SeasonChoice {
  readonly #chosen: Choice<Places>;

  constructor(
    private readonly seasons: () => readonly LqTeamSeasonEntity[],
    load: () => Promise<boolean>,
    private readonly offers: (scope: Scope) => boolean = () => true,
  ) {
    this.#chosen = new Choice({ season: 0, league: 0, scope: 0 }, load);
  }

  @computed get options() {
    const { season, league, scope } = this.#chosen.value;
    const seasons = this.seasons();
    const seasonIndex = inside(season, seasons);
    const leagues = seasons[seasonIndex]?.leagueInfo ?? [];
    const leagueIndex = inside(league, leagues);
    const scopes = (leagues[leagueIndex]?.scope ?? []).filter(this.offers);
    return {
      seasons,
      leagues,
      scopes,
      places: { season: seasonIndex, league: leagueIndex, scope: inside(scope, scopes) },
    };
  }

  /** What the server is asked for; nothing in a season without leagues or scopes. */
  get part(): SeasonPart | null {
    const { seasons, leagues, scopes, places } = this.options;
    const scope = scopes[places.scope];
    if (!scope) return null;
    const { scopeId, stageId } = scope;
    return { seasonId: seasons[places.season]!.seasonId, leagueId: leagues[places.league]!.leagueId, scopeId, stageId };
  }

  /** Whether the figures on show are still those of another part. */
  get isAhead() {
    return this.#chosen.isAhead;
  }

  choose(kind: keyof Places, place: number) {
    if (this.options.places[kind] !== place) void this.#chosen.choose({ ...this.#chosen.value, [kind]: place });
  }
}
