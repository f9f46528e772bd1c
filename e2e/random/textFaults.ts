import type { Fault } from './Fault.ts';

/** Runs in the page: texts that leave their card or the screen, and texts that are cut although there is room beside them. */
export function textFaults(): Fault[] {
  /** Between two things in a line: so much is no waste. */
  const space = 24;
  const page = Array.from(document.querySelectorAll('section[data-phase=open]:not([inert])')).at(-1);
  if (!page) return [];

  const isSeen = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest('[aria-hidden=true], [inert], .sr-only');
  const isCard = ({ display, backgroundColor, backgroundImage, borderTopWidth }: CSSStyleDeclaration) =>
    display !== 'inline' &&
    (!/, 0\)$|transparent/.test(backgroundColor) || backgroundImage !== 'none' || borderTopWidth !== '0px');

  /** The lines of a text, without what its font leaves free above and below. */
  function linesOf(text: Text) {
    const range = document.createRange();
    range.selectNodeContents(text);
    const size = Number.parseFloat(getComputedStyle(text.parentElement!).fontSize);
    return Array.from(range.getClientRects(), ({ x, y, width, height }) => {
      const free = Math.max(0, (height - size) / 2);
      return new DOMRect(x, y + free, width, height - 2 * free);
    }).filter(({ width, top, bottom }) => width > 0 && bottom > 0 && top < innerHeight);
  }

  /** How much room there is between a text and what stands beside it, but for the space that things need. */
  function roomBeside(text: Element) {
    const box = text.getBoundingClientRect();
    let [start, end] = [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY];
    for (let at = text; at !== page; at = at.parentElement!) {
      const around = at.parentElement!;
      for (const other of around.children) {
        const { left, right, top, bottom } = other.getBoundingClientRect();
        if (bottom <= box.top || top >= box.bottom || !isSeen(other)) continue;
        if (right <= box.left + 2) start = Math.max(start, right);
        if (left >= box.right - 2) end = Math.min(end, left);
      }
      const style = getComputedStyle(around);
      const isColumn = style.display === 'grid';
      if (around.clientWidth < innerWidth * 0.6 && !isCard(style) && !isColumn) continue;
      const { left, right } = (isColumn ? at : around).getBoundingClientRect();
      start = Math.max(start, left + Number.parseFloat(style.paddingLeft));
      end = Math.min(end, right - Number.parseFloat(style.paddingRight));
      break;
    }
    return Math.max(box.left - start, end - box.right) - space;
  }

  /** What is wrong with a line that is wider than the box that cuts it. */
  function judgeCut(line: DOMRect, around: Element, missing: number) {
    const { overflowX, textOverflow } = getComputedStyle(around);
    const { left, right } = around.getBoundingClientRect();
    if (/auto|scroll/.test(overflowX) || line.left >= right || line.right <= left) return null;
    if (textOverflow !== 'ellipsis') return 'is cut off';
    return roomBeside(around) >= Math.min(missing, line.height) ? 'is cut beside free room' : null;
  }

  /** What is wrong with a line of text; null for most of them. */
  function judge(line: DOMRect, parent: Element) {
    /** Until the first card around it. What is placed or turned on purpose may leave that. */
    let mayLeave = false;
    for (let around = parent; around !== page!.parentElement; around = around.parentElement!) {
      const style = getComputedStyle(around);
      const box = around.getBoundingClientRect();
      const beside = Math.max(box.left - line.left, line.right - box.right);
      const above = Math.max(box.top - line.top, line.bottom - box.bottom);
      if (style.overflowX !== 'visible' && beside > 1) return judgeCut(line, around, beside);
      if (style.overflowY !== 'visible' && above > 0) {
        const part = above / line.height;
        const slides = /auto|scroll/.test(style.overflowY) || parent.closest('.fold-still');
        return part > 0.3 && part < 0.7 && !slides ? 'is cut off' : null;
      }
      mayLeave ||= style.rotate !== 'none' || /matrix\(-?0\./.test(style.transform);
      if (!mayLeave && isCard(style)) {
        if (Math.max(beside, above) > 2) return 'leaves its card';
        mayLeave = true;
      }
      mayLeave ||= /absolute|fixed/.test(style.position);
    }
    return line.left < -1 || line.right > innerWidth + 1 ? 'leaves the screen' : null;
  }

  const faults: Fault[] = [];
  const texts = document.createTreeWalker(page, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { data, parentElement: parent } = texts.currentNode as Text;
    if (!data.trim() || !isSeen(parent!)) continue;
    for (const line of linesOf(texts.currentNode as Text)) {
      const what = judge(line, parent!);
      if (!what) continue;
      const { x, y, width, height } = line;
      const around = [parent!.parentElement!.parentElement, parent!.parentElement, parent];
      faults.push({
        what: `${what}: ${data.trim().slice(0, 40)}`,
        where: around.map(element => `${element?.localName}.${element?.className}`.slice(0, 80)).join(' > '),
        box: { x, y, width, height },
      });
    }
  }
  return faults;
}
