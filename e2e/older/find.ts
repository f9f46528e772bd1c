export interface Place {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Runs in the page: where a text, or what has it as its name, shows to whoever looks at the screen. */
export function find(pattern: string): Place | null {
  const opacityOf = (element: Element | null): number =>
    element ? Number(getComputedStyle(element).opacity) * opacityOf(element.parentElement) : 1;

  /** Whether an element hides what lies below it. */
  const covers = (element: Element) => {
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    const isPainted = backgroundColor !== 'rgba(0, 0, 0, 0)' || backgroundImage !== 'none';
    return (isPainted || /^(IMG|VIDEO|IFRAME)$/.test(element.tagName)) && opacityOf(element) > 0;
  };

  const isSeen = (element: Element) => {
    const [place] = element.getClientRects();
    if (!place || opacityOf(element) < 0.5 || getComputedStyle(element).visibility !== 'visible') return false;
    const { left, top, width, height } = place;
    // An element that is cut off there isn't among them.
    const all = document.elementsFromPoint(left + width / 2, top + height / 2);
    const above = all.slice(0, all.indexOf(element));
    return all.includes(element) && !above.some(other => !element.contains(other) && covers(other));
  };

  const nameOf = (element: Element) => {
    const texts = Array.from(element.childNodes, node => (node instanceof Text ? node.data : ''));
    const named = ['aria-label', 'alt', 'title'].find(name => element.hasAttribute(name));
    return named ? element.getAttribute(named)! : texts.join('');
  };

  // What lets touches through is seen, too, and would else be missing among the elements at a point.
  const touchable = document.head.appendChild(document.createElement('style'));
  touchable.textContent = '* { pointer-events: auto !important }';
  try {
    const named = Array.from(document.querySelectorAll('body *')).filter(element =>
      new RegExp(pattern).test(nameOf(element).trim()),
    );
    const seen = named.filter(isSeen);
    // A button may bear the name of its sheet.
    const found = seen.find(element => element.closest('button')) ?? seen[0];
    if (!found) return null;
    const { left, top, width, height } = found.getClientRects()[0]!;
    return { left, top, width, height };
  } finally {
    touchable.remove();
  }
}
