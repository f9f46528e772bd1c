import { action, observable } from 'mobx';
import { leagueFollows, teamFollows } from '../../../account/follows/SportFollows';
import { oneAtATime } from '../../../core/oneAtATime';
import { ToastUtils } from '../../../core/ToastUtils';
import { openLeague, openTeam } from '../../../sport/openMatch';
import type { Sport } from '../../../sport/Sport';
import { FollowedPart } from './FollowedPart';

/** What a user follows in a sport, while they look at it or put it into order. */
export class DataFocusController {
  readonly parts: readonly FollowedPart[];
  @observable accessor index = 0;
  @observable accessor editing = false;

  constructor({ id }: Sport) {
    this.parts = [
      new FollowedPart('赛事', leagueFollows(id), league => openLeague(id, league)),
      new FollowedPart('球队', teamFollows(id), team => openTeam(id, team)),
    ];
  }

  get part() {
    return this.parts[this.index]!;
  }

  @action show = (index: number) => {
    this.index = index;
  };

  @action edit = () => {
    this.editing = true;
  };

  /** Saves the order on show, and the other one if the user has changed it. They go on if that fails. */
  finish = oneAtATime(async () => {
    const parts = this.parts.filter(part => part.rows.length && (part === this.part || part.isMoved));
    this.#endEditing();
    if (!parts.length) return;
    const save = async () => !(await Promise.all(parts.map(part => part.save()))).includes(false);
    if (await ToastUtils.tellFailure('更改失败', save)) ToastUtils.show('更改成功');
    else this.edit();
  });

  @action #endEditing() {
    this.editing = false;
  }
}
