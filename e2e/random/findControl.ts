import type { Page } from '@playwright/test';
import type { Random } from '../../backend/world/Random.ts';
import type { Point } from '../driver/touch.ts';

const tappable = 'button, a, input, textarea, label, img, iframe, [role]:not([role=status]), [data-row]';

/** Something that a finger can reach, chosen by its kind first: a list has many rows, but one button may lead on. */
export const findControl = (page: Page, random: Random, selector = tappable) =>
  page.evaluate(
    ({ selector, kind, which }) => {
      const controls = [...document.querySelectorAll<HTMLElement>(selector)].flatMap(element => {
        const { x, y, width, height } = element.getBoundingClientRect();
        const middle: Point = [x + width / 2, y + height / 2];
        const name = element.ariaLabel || element.textContent;
        const isOnTop = element.contains(document.elementFromPoint(...middle));
        return isOnTop ? { middle, name, kind: element.tagName + element.className } : [];
      });
      const choose = <T>(list: T[], part: number) => list[Math.floor(part * list.length)];
      const kinds = [...new Set(controls.map(control => control.kind))];
      const chosen = choose(kinds, kind);
      return choose(
        controls.filter(control => control.kind === chosen),
        which,
      );
    },
    { selector, kind: random.next(), which: random.next() },
  );
