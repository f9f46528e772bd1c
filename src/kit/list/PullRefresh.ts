import { loads } from '../../core/Load';
import { log } from '../../core/log';
import { ToastUtils } from '../../core/ToastUtils';
import { refreshed } from './refreshed';

/** How far the list must be pulled to refresh; its header stays so high until the refresh has ended. */
const trigger = 106;

export const texts = { dragging: '下拉刷新', armed: '松开刷新', processing: '正在刷新', processed: '刷新完成' };

/** Draws the pull and the refresh of a list. It bypasses React, so that the content keeps up with the finger. */
export class PullRefresh {
  #offset = 0;
  #running: Promise<void> | null = null;

  constructor(
    private readonly scroller: HTMLElement,
    private readonly header: HTMLElement,
    /** Moves down with the header, unless there is none. */
    private readonly content: HTMLElement | null,
    private readonly refresh: () => Promise<unknown>,
    /** Told each time how far the list is pulled, and in how many milliseconds it gets there. */
    private readonly onPull: (distance: number, duration: number) => void,
  ) {}

  ready = () => !this.#running && this.scroller.scrollTop <= 0;

  move = (offset: number) => {
    this.#show(offset >= trigger ? 'armed' : 'dragging');
    this.#moveTo(offset, 0);
  };

  release = () => {
    if (this.#offset >= trigger) {
      void this.run();
      return;
    }
    const { dataset } = this.header.firstElementChild as HTMLElement;
    dataset.playing &&= 'false';
    this.#moveTo(0, 200);
  };

  /** Refreshes the list; a second call waits for the refresh under way. */
  run() {
    this.#running ??= this.#run().finally(() => (this.#running = null));
    return this.#running;
  }

  async #run() {
    this.#show('processing');
    // Further down, nobody would see the header: only the rows would move.
    this.#moveTo(this.scroller.scrollTop > 0 ? 0 : trigger, 200);
    const user = loads.user();
    const done = await this.refresh().catch(error => {
      log('refresh', error);
      return false;
    });
    this.#show('processed');
    this.#moveTo(0, 250);
    if (done !== false) refreshed.send();
    // Whose login has ended meanwhile is asked for it.
    else if (loads.user() === user) ToastUtils.show('刷新失败，请稍后再试');
  }

  #show(mode: keyof typeof texts) {
    const [ball, text] = this.header.children as unknown as [HTMLElement, HTMLElement];
    if (text.textContent === texts[mode]) return;
    text.textContent = texts[mode];
    if (mode !== 'dragging') ball.dataset.playing = String(mode !== 'processed');
  }

  #moveTo(offset: number, duration: number) {
    this.#offset = offset;
    // What moves by itself in the list waits meanwhile.
    this.scroller.toggleAttribute('data-pulled', offset > 0);
    // Not the whole header: the many parts of the animation would need new styles.
    (this.header.lastElementChild as HTMLElement).style.visibility = offset ? 'visible' : 'hidden';
    for (const part of [this.header, this.content]) {
      if (!part) continue;
      part.style.transitionDuration = `${duration}ms`;
      // In layers of their own, they move without being painted again.
      part.style.willChange = offset ? 'transform' : '';
      part.style.transform = `translateY(${offset}px)`;
    }
    this.onPull(offset, duration);
  }
}
