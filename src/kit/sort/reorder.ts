/**
 * The places 0 to `count` - 1 in their new order when what stands at `from` goes to `to`. What is fixed stays where it is,
 * and the others close up around it.
 */
export function reorder(count: number, from: number, to: number, isFixed: (place: number) => boolean = () => false) {
  const places = Array.from({ length: count }, (_, place) => place);
  if (isFixed(from) || isFixed(to)) return places;
  const movable = places.filter(place => !isFixed(place));
  const order = movable.filter(place => place !== from);
  order.splice(movable.indexOf(to), 0, from);
  return places.map(place => (isFixed(place) ? place : order.shift()!));
}
