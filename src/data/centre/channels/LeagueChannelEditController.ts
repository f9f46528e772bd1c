import { computed } from 'mobx';
import { User } from '../../../account/User';
import { Failure } from '../../../core/Failure';
import { invalidate } from '../../../core/Load';
import { Loaded } from '../../../core/Loaded';
import { ToastUtils } from '../../../core/ToastUtils';
import { afterSaving, ChannelEditor } from '../../../kit/channels/ChannelEditor';
import { onEvent } from '../../../platform/analytics';
import type { LeagueChannelEntity } from '../../LeagueChannelEntity';
import type { ChannelAreaEntity } from '../ChannelAreaEntity';
import { DataCentreApi } from '../DataCentreApi';
import { LeagueBrowserController } from '../leagues/LeagueBrowserController';

const eventId = 'sjpd_pdbj_pdbj';

/** The leagues among the user's tabs while they look after them. Guests see those that everybody begins with. */
export class LeagueChannelEditController extends ChannelEditor<LeagueChannelEntity> {
  readonly channels = new Loaded(
    afterSaving(how => DataCentreApi.myChannels(this.sportIndex, how)),
    { personal: true },
  );
  readonly browser: LeagueBrowserController;

  constructor(
    private readonly sportIndex: number,
    areas: Loaded<readonly ChannelAreaEntity[]>,
  ) {
    super('更改失败');
    this.browser = new LeagueBrowserController(areas);
  }

  @computed private get ids(): ReadonlySet<number | null> {
    return new Set(this.mine.map(({ leagueId }) => leagueId));
  }

  isMine = ({ leagueId }: LeagueChannelEntity) => this.ids.has(leagueId);

  /** The taps on 编辑 and 完成. */
  switch = () => {
    onEvent(eventId, { [eventId]: this.editable ? '2' : '1' });
    return this.editable ? this.finish() : this.begin();
  };

  begin = () => this.#change(this.edit);

  addLeague = (league: LeagueChannelEntity) => this.#change(() => this.isMine(league) || this.add(league));

  removeLeague(league: LeagueChannelEntity) {
    if (this.mine.length > 1) this.remove(league);
    else ToastUtils.show('我的频道至少保留一个赛事');
  }

  protected get saved() {
    return this.channels.value;
  }

  protected async send(leagues: readonly LeagueChannelEntity[]) {
    let answer = await DataCentreApi.updateChannel(leagues, this.sportIndex, { quiet: true });
    if (answer instanceof Failure) answer = await DataCentreApi.updateChannel(leagues, this.sportIndex);
    // The tabs behind are out of date.
    if (answer === true) invalidate();
    return answer;
  }

  /** Only somebody who is logged in has leagues of their own, and only what is known of them can be changed. */
  async #change(change: () => unknown) {
    if (!User.isLogin) await User.doLogin();
    else if (this.saved || (await ToastUtils.tellFailure('加载失败，请稍后再试', this.channels.look))) change();
  }
}
