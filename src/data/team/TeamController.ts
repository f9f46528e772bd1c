import { action, computed, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { useFound } from '../../core/PageStackView';
import { TeamScheduleController } from './schedule/TeamScheduleController';
import type { TeamProfile } from './TeamProfile';
import type { TeamSport } from './TeamSport';

/** The place of 赛程, which every team opens on. */
const matches = 1;

/** A team on its page: what is known of it, and which of its tabs is on show. */
export class TeamController<Profile extends TeamProfile = TeamProfile> extends Controller {
  readonly profile: Loaded<Profile>;
  readonly schedule: TeamScheduleController;
  @observable accessor index = matches;

  constructor(
    readonly sport: TeamSport<Profile>,
    readonly id: number,
  ) {
    super();
    this.profile = new Loaded(how => sport.getProfile(id, how));
    this.schedule = new TeamScheduleController(sport, id, this.profile);
  }

  override onInit() {
    // The server answers while the page is drawn.
    void this.profile.look();
    void this.schedule.look();
  }

  @computed get tabs() {
    return this.sport.tabsOf(this.profile.value);
  }

  /** Whether the profile says that the user follows the team. */
  get isFollowed() {
    return this.profile.value?.isFocus === 1 && this.profile.isTheirs;
  }

  @action show(index: number) {
    this.index = index;
  }

  /** After a follow, or its end. */
  followed = () => {
    void this.profile.reload({ quiet: true });
    if (this.sport.followShowsMatches) this.show(matches);
  };
}

/** The team whose page the component is part of. */
export const useTeam = <Profile extends TeamProfile>() => useFound(TeamController<Profile>);
