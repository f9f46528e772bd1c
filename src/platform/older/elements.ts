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

// Chromium 102. See the styles, too.
if (!('inert' in HTMLElement.prototype)) {
  Object.defineProperty(HTMLElement.prototype, 'inert', {
    get() {
      return this.hasAttribute('inert');
    },
    set(value) {
      this.toggleAttribute('inert', value);
    },
  });
}

// Safari calls it an error when a size changes while it tells of others. It then tells of that one a frame later.
addEventListener('error', event => {
  if (!event.message?.startsWith('ResizeObserver loop')) return;
  event.preventDefault();
  event.stopImmediatePropagation();
});
