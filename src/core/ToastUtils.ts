import { action, observableRef } from 'mobx';
import { Failure } from './Failure';
import { onAbort } from './onAbort';
import type { Page } from './Page';
import { pages } from './pages';

interface OverlayItem {
  /** Null for a loading indicator without a text. */
  text: string | null;
  loading: boolean;
  /** Whether a tap anywhere closes it. */
  dismissible: boolean;
  /** The page that waits: what opens above it, such as the question whether to leave, stays within reach. */
  page?: Page | undefined;
}

/** What lies over every page and takes all touches: one toast or loading indicator at a time. */
class Overlay {
  @observableRef accessor item: OverlayItem | null = null;
  #timer: ReturnType<typeof setTimeout> | undefined;

  @action show(item: OverlayItem, seconds?: number) {
    // The server may send an empty text.
    if (item.text?.trim() === '') return;
    clearTimeout(this.#timer);
    this.item = item;
    if (seconds) this.#timer = setTimeout(() => this.close(item), seconds * 1000);
  }

  /** Closes an item, unless another has taken its place. */
  @action close(item: OverlayItem) {
    if (this.item === item) this.item = null;
  }
}

export const overlay = new Overlay();

/** What there is to say when no reply has come. */
export const offline = '网络异常，请稍后再试';

export const ToastUtils = {
  show(text: string) {
    overlay.show({ text, loading: false, dismissible: false }, 1);
  },

  /** Shows a text that a tap closes. */
  showDismiss(text: string, seconds = 1) {
    overlay.show({ text, loading: false, dismissible: true }, seconds);
  },

  /**
   * Shows a text when the action fails or gives nothing, unless the server has told the user more meanwhile, or the app
   * asks for what was missing. Another one may be for a reply that got lost: then nobody knows.
   */
  async tellFailure<T>(text: string, action: () => Promise<T>, lost = text) {
    const before = overlay.item;
    const result = await action();
    const isFailure = result instanceof Failure ? !result.isHandled : !result;
    const said = result instanceof Failure && result.code === null ? lost : text;
    if (isFailure && (!overlay.item || overlay.item === before)) ToastUtils.show(said);
    return result;
  },

  /** Shows the loading indicator and returns what closes it again. Whoever leaves the page waits no longer, either. */
  loading(text: string | null = null) {
    const { top: page } = pages;
    const item = { text, loading: true, dismissible: false, page };
    const close = () => overlay.close(item);
    overlay.show(item);
    const stay = page && onAbort(page.signal, close);
    return () => {
      stay?.();
      close();
    };
  },
};
