/** Gives a page what Playwright and the journeys ask of it, and browsers before Chromium 126 lack. */
export async function helpOldBrowser(page) {
  if (Number.parseInt(page.context().browser().version(), 10) >= 126) return;
  await page.addInitScript(seeMore);
  // Playwright looks from a world of its own.
  const inspector = await page.context().newCDPSession(page);
  const expression = `(${seeMore})()`;
  inspector.on('Runtime.executionContextCreated', ({ context: { id: contextId } }) =>
    inspector.send('Runtime.evaluate', { contextId, expression }).catch(() => {}),
  );
  await inspector.send('Runtime.enable');
}

/** Whether a warning only tells that the browser is old. */
export const isOfAge = text => /interactive-widget|Synchronous XMLHttpRequest/.test(text);

/** Runs in the page. */
function seeMore() {
  URL.parse ??= (url, base) => new URL(url, base);
  // Before Chromium 121 it knows nothing of opacity.
  Element.prototype.checkVisibility = function (options = {}) {
    if (!this.getClientRects().length) return false;
    if (options.visibilityProperty && getComputedStyle(this).visibility !== 'visible') return false;
    for (let each = options.opacityProperty ? this : null; each; each = each.parentElement) {
      if (getComputedStyle(each).opacity === '0') return false;
    }
    return true;
  };
}
