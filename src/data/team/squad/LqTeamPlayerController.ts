/*
 * Loads the seasons of a basketball team, then its players for the part chosen among them. The
 * seasons must come first: without them the part is null, and players gives an empty list without
 * asking the server.
 */
import { Controller } from '../../../core/Container';
import { Loaded } from '../../../core/Loaded';
import { SeasonChoice } from '../seasons/SeasonChoice';
import { TeamApi } from '../TeamApi';
import type { LqTeamPlayerEntity } from './LqTeamPlayerEntity';

/** The players of a basketball team in a part of a season. */
export class LqTeamPlayerController extends Controller {
  readonly seasons = new Loaded(how => TeamApi.getLqTeamLineupYear(this.teamId, how));
  readonly choice = new SeasonChoice(
    () => this.seasons.value ?? [],
    () => this.players.reload(),
  );
  /**
   * Reads the part when the load starts, so a reload after a choice asks for the new one.
   */
  readonly players: Loaded<readonly LqTeamPlayerEntity[]> = new Loaded(async how => {
    const { part } = this.choice;
    return part ? TeamApi.getLqTeamLineup(this.teamId, part, how) : [];
  });

  constructor(private readonly teamId: number) {
    super();
  }
}
