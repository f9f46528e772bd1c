import { phone } from './phone';

/** How often the header is looked at while the page changes, in milliseconds. */
const pause = 250;

/** Whether a text of this colour stands on something dark. */
function isLight(color: string) {
  const numbers = (color.match(/[\d.]+/g) ?? []).map(Number);
  return color.startsWith('rgb') ? Math.min(...numbers.slice(0, 3)) > 150 : numbers[0]! > 0.7;
}

/**
 * Lets the icons of the status bar be as light or dark as the text of the header below them. Only a phone draws them over the
 * page.
 */
export function followHeader() {
  if (!phone) return;
  let isDark = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function look() {
    timer = undefined;
    // The corner belongs to the header itself. Further in there may be a tab with a colour of its own.
    const header = document.elementFromPoint(1, 1);
    // A toast, and what dims the page below a sheet, let it shine through. A notice or a picture that fills the screen doesn't.
    if (!header?.closest('[data-phase] > *, p')) return;
    const dark = isLight(getComputedStyle(header).color);
    if (dark === isDark) return;
    isDark = dark;
    void phone!.setBarOverDark({ dark });
  }
  const lookSoon = () => (timer ??= setTimeout(look, pause));
  new MutationObserver(lookSoon).observe(document.body, { childList: true, subtree: true });
  for (const change of ['scroll', 'transitionend', 'resize']) addEventListener(change, lookSoon, true);
}
