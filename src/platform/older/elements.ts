// Chromium 102
import 'wicg-inert';
import { give } from './give';

// Chromium 95
give(window, {
  reportError: (error: unknown) =>
    void setTimeout(() => {
      throw error;
    }),
});

// Chromium 100 and 103
give(AbortSignal.prototype, {
  throwIfAborted() {
    if (this.aborted) throw this.reason ?? new DOMException('It has ended', 'AbortError');
  },
});
give(AbortSignal, {
  timeout(time: number) {
    const ending = new AbortController();
    setTimeout(() => ending.abort(new DOMException('The time is over', 'TimeoutError')), time);
    return ending.signal;
  },
});

// Chromium 105
give(Element.prototype, {
  checkVisibility() {
    return this.getClientRects().length > 0;
  },
});
