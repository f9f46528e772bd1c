import { Controller } from '../../../core/Container';
import type { Failure } from '../../../core/Failure';
import type { How } from '../../../core/Load';
import { Loaded } from '../../../core/Loaded';
import type { Scope } from '../seasons/LqTeamSeasonEntity';
import { SeasonChoice } from '../seasons/SeasonChoice';
import { type SeasonPart, TeamApi } from '../TeamApi';
import { LqTeamStatisticsEntity } from './LqTeamStatisticsEntity';

/** Scopes without a ranking. */
const unranked: readonly (number | null)[] = [6, 7];

/** A card with figures of a team, each with a choice of its own. */
export interface StatsCard {
  choice: SeasonChoice;
  figures: Loaded<LqTeamStatisticsEntity>;
}

/** How a basketball team stands, and what it reaches in a match. */
export class LqTeamStatsController extends Controller {
  readonly seasons = new Loaded(how => TeamApi.getLqTeamDataYear(this.teamId, how));
  readonly ranking = this.#makeCard(({ scopeId }) => !unranked.includes(scopeId));
  readonly data = this.#makeCard();
  /** Both cards mostly begin with the same question. */
  #asked: { about: string; answer: Promise<LqTeamStatisticsEntity | Failure | null> } | null = null;

  constructor(private readonly teamId: number) {
    super();
  }

  #makeCard(offers?: (scope: Scope) => boolean): StatsCard {
    const figures = new Loaded(async how => {
      const { part } = choice;
      return (part && (await this.#ask(part, how))) ?? new LqTeamStatisticsEntity();
    });
    const choice = new SeasonChoice(
      () => this.seasons.value ?? [],
      () => figures.reload(),
      offers,
    );
    return { choice, figures };
  }

  async #ask(part: SeasonPart, how: How) {
    const about = JSON.stringify(part);
    if (this.#asked?.about !== about)
      this.#asked = { about, answer: TeamApi.getLqTeamStatistics(this.teamId, part, how) };
    const { answer } = this.#asked;
    try {
      return await answer;
    } finally {
      this.#asked = null;
    }
  }
}
