import { action, observable, reaction, when } from 'mobx';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import type { MatchDetailController } from '../detail/MatchDetailController';
import type { MatchInfoEntity } from '../detail/MatchInfoEntity';
import { ZqDetailApi } from '../detail/ZqDetailApi';
import { keepKnown, mergeTextLive } from './mergeTextLive';
import { ZqTechnicEntity } from './ZqTechnicEntity';
import type { ZqTextLiveEntity } from './ZqTextLiveEntity';

/** The parts of the tab 赛况, by their place. */
export const parts = { text: 0, events: 1, technic: 2 };

/** What happens in a football match. */
export class ZqLiveController extends Controller {
  readonly text = new Loaded<readonly ZqTextLiveEntity[]>(how => this.#getText(how));
  readonly events = new Loaded(how => ZqDetailApi.getZqMatchEvent(this.match.id, how));
  readonly technic = new Loaded<ZqTechnicEntity>(how => this.#getTechnic(how));
  /** None until it is known what there is to tell. */
  @observable accessor part: number | null = null;

  constructor(private readonly match: MatchDetailController<MatchInfoEntity>) {
    super();
  }

  override onInit() {
    const { signal } = this;
    for (const load of this.#all) void load.look();
    when(
      () => this.part !== null || this.#firstPart !== null,
      // Whoever has chosen meanwhile stays there.
      () => this.part === null && this.show(this.#firstPart!),
      { signal },
    );
    // Nothing is asked for after the match, but its last minute still counts.
    const finish = (isPlaying: boolean) => {
      if (!isPlaying) for (const load of this.#all) void load.reload({ quiet: true });
    };
    reaction(() => this.isPlaying, finish, { signal });
  }

  get #all() {
    return [this.technic, this.events, this.text];
  }

  get isPlaying() {
    return this.match.head.value?.state === 'inMatch';
  }

  reload = async () => (await Promise.all(this.#all.map(load => load.reload()))).every(Boolean);

  @action show(part: number) {
    this.part = part;
  }

  /** What a match opens on; null as long as that depends on what is being loaded. */
  get #firstPart() {
    const { text, events } = this;
    if (this.isPlaying && text.phase === 'loading') return null;
    if (this.isPlaying && text.value?.length) return parts.text;
    if (events.phase === 'loading') return null;
    return events.value?.length ? parts.events : parts.technic;
  }

  /** Asks only for what is new, unless the user wants everything anew. */
  async #getText(how: How): Promise<readonly ZqTextLiveEntity[] | Failure> {
    const held = this.text.value;
    const from = how.quiet && held ? (held[0]?.id ?? 1) : 0;
    const lines = await ZqDetailApi.getZqMatchTextLive(this.match.id, from, how);
    if (lines instanceof Failure) return lines;
    const known = this.text.value ?? [];
    return from ? mergeTextLive(known, lines) : keepKnown(known, lines);
  }

  /** The most important figures outlive an answer without them. */
  async #getTechnic(how: How): Promise<ZqTechnicEntity | Failure> {
    const technic = (await ZqDetailApi.getZqMatchTech(this.match.id, how)) ?? new ZqTechnicEntity();
    if (technic instanceof Failure) return technic;
    const rows = [...(this.technic.value?.topDetail ?? []), ...(technic.topDetail ?? [])];
    technic.topDetail = [...new Map(rows.map(row => [row.kind, row])).values()];
    return technic;
  }

  /** One of the most important figures. */
  figure(kind: number) {
    return this.technic.value?.topDetail?.find(row => row.kind === kind);
  }
}
