/**
 * Before version 27, Safari lets the rows that somebody reads go up or down whenever something above them comes, grows or goes,
 * such as matches that end. So the list is scrolled by as much, unless it moves already.
 */
function keepStill(list: HTMLElement) {
  /** Where the rows at the upper edge of the screen are. At the start of the list there are none. */
  let places: readonly (readonly [row: Element, place: number])[] = [];
  let scrollTop = 0;

  const placeOf = (row: Element) => row.getBoundingClientRect().top - list.getBoundingClientRect().top;
  const hold = () => {
    const rows = Array.from(list.querySelectorAll('[data-row]'), row => [row, placeOf(row)] as const);
    const first = rows.findLastIndex(([, place]) => place < 0);
    places = first < 0 ? [] : rows.slice(first, first + 3);
    scrollTop = list.scrollTop;
  };
  const follow = () => {
    // It moves, or another page covers it.
    if (list.scrollTop !== scrollTop) return;
    const moves = places.flatMap(([row, place]) => (row.isConnected ? placeOf(row) - place : []));
    // One of them may have gone far by itself.
    const [move] = moves.sort((a, b) => Math.abs(a) - Math.abs(b));
    if (move) list.scrollTop += move;
    hold();
  };
  hold();
  list.addEventListener('scrollend', hold);
  new MutationObserver(follow).observe(list, { subtree: true, childList: true, characterData: true, attributes: true });
}

if (!CSS.supports('overflow-anchor: auto')) {
  const lists = new WeakSet<Element>();
  const find = ({ target }: Event) => {
    if (!(target instanceof HTMLElement) || !target.matches('[data-scroller]') || lists.has(target)) return;
    lists.add(target);
    keepStill(target);
  };
  addEventListener('scrollend', find, true);
}

export {};
