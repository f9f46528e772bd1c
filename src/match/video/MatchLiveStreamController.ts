import { action, observable, observableRef, runInAction, when } from 'mobx';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import { ToastUtils } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { openOutside } from '../../platform/browser';
import { VideoPlayer } from '../../platform/VideoPlayer';
import { LiveRoomEntity } from './LiveRoomEntity';
import { LiveSourceSheet } from './LiveSourceSheet';
import type { MatchVideoEntity } from './MatchVideoEntity';
import { VideoApi } from './VideoApi';

export interface Shown {
  matchId: number;
  sportsId: number;
  /** From whose live room the page was opened. */
  expertId: string | undefined;
  /** Whether the user is told that another one plays in the place of this expert. */
  tellsOfOther: boolean;
  /** Whether a stream starts by itself; null until that is known. */
  startsItself(): boolean | null;
}

const failed = '视频加载失败，请稍后重试';

/** The live video of a match. Once it has started, it takes the place of the page's header. */
export class MatchLiveStreamController extends Controller {
  /** What plays; null before anything does. */
  @observableRef accessor room: LiveRoomEntity | null = null;
  @observable accessor isFullScreen = false;
  /** Whether a video that starts by itself is still on its way. */
  @observable accessor isStarting = false;
  /** Whether the page has been scrolled. What starts by itself waits then: it would push aside what the user reads. */
  @observable accessor isScrolled = false;
  player!: VideoPlayer;
  #sources: readonly MatchVideoEntity[] = [];
  #source: MatchVideoEntity | null = null;
  /** Counts the choices: only the latest one plays. */
  #choices = 0;

  constructor(private readonly match: Shown) {
    super();
  }

  override onInit() {
    const { signal } = this;
    when(
      () => this.match.startsItself() !== null,
      () => this.match.startsItself() && void this.#start(),
      { signal },
    );
  }

  @action async #start() {
    this.isStarting = true;
    await this.playLive();
    runInAction(() => (this.isStarting = false));
  }

  async getVideo() {
    const { matchId, sportsId, expertId } = this.match;
    const sources = await VideoApi.getVideoList(matchId, sportsId, expertId, { quiet: false });
    if (!(sources instanceof Failure)) this.#sources = sources;
    return sources;
  }

  /** Starts what a tap would play: the expert for whom the user has come, or else the first source. */
  async playLive() {
    await this.getVideo();
    const { expertId, tellsOfOther } = this.match;
    const sources = this.#sources.filter(source => source.isPlayable);
    const wanted = expertId ? sources.find(source => source.expertId === expertId) : undefined;
    const source = wanted ?? sources[0];
    if (!source || this.room || this.signal.aborted) return;
    if (expertId && !wanted && tellsOfOther) void ConfirmDialog.single('专家暂未开始直播，已为您推荐其他直播。');
    await this.#open(source);
  }

  /** Lets the user choose a source. */
  readonly changeLive = oneAtATime(async () => {
    if (!this.#sources.length) {
      const sources = await this.getVideo();
      // What the server refuses it tells itself.
      if (sources instanceof Failure && sources.code === null) ToastUtils.show(failed);
      if (!this.#sources.length) return;
    }
    // Others may come while the user chooses.
    const sources = this.#sources;
    const source = sources[(await LiveSourceSheet.show(sources, this.isFullScreen)) ?? -1];
    if (!source) return;
    if (source.isWebPage) openOutside(source.url ?? '');
    else if (!source.isPlayable) ToastUtils.show('暂无版权，请选择其他直播源');
    else if (source !== this.#source || this.player.status === 'error') await this.#open(source, true);
  });

  /** Starts the stream anew, and first asks for a room that could not be found. */
  readonly doRefresh = () => {
    if (this.room?.url) this.player.open(this.room.url);
    else if (this.#source) void this.#open(this.#source, true);
  };

  readonly togglePlay = () => {
    if (this.player.status === 'started') this.player.pause();
    else if (this.player.status === 'paused') void this.player.play();
    else this.doRefresh();
  };

  @action turn(isFullScreen: boolean) {
    this.isFullScreen = isFullScreen;
  }

  async #open(source: MatchVideoEntity, byUser = false) {
    const choice = ++this.#choices;
    const room = await this.#getRoom(source);
    if (choice !== this.#choices || this.signal.aborted) return;
    if (!(room instanceof Failure)) {
      const show = () => choice === this.#choices && this.#show(source, room);
      when(() => byUser || !this.isScrolled, show, { signal: this.signal });
    } else if (this.room?.url) ToastUtils.show(failed);
    else if (byUser) this.#show(source, new LiveRoomEntity());
  }

  async #getRoom({ roomId, expertId, url }: MatchVideoEntity) {
    return roomId ? VideoApi.getLiveDetail(expertId, roomId, { quiet: false }) : new LiveRoomEntity({ url });
  }

  @action #show(source: MatchVideoEntity, room: LiveRoomEntity) {
    const { matchId, sportsId } = this.match;
    this.#source = source;
    this.room = new LiveRoomEntity({ ...room, matchId, sportsId });
    this.player ??= new VideoPlayer(this.signal);
    this.player.open(room.url ?? '');
  }
}
