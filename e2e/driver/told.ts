declare global {
  interface Window {
    /** What the app has told since the last touch. */
    told: string[];
  }
}

/** Runs in each page from its start. A toast is gone after a second, in which a busy machine may not look once. */
export function noteTold() {
  window.told = [];
  addEventListener('pointerdown', () => (window.told = []), { capture: true });
  new MutationObserver(changes => {
    for (const { target } of changes) {
      const element = target instanceof Element ? target : target.parentElement;
      const text = element?.closest('[role=status]')?.textContent;
      if (text) window.told.push(text);
    }
  }).observe(document, { subtree: true, childList: true, characterData: true });
}
