/** How wide a text of size 14 is, more or less: Chinese characters are square, others narrower. */
const widthOf = (text: string) => Array.from(text).reduce((width, sign) => width + signWidth(sign), 0);

const signWidth = (sign: string) => (sign > '\u2e7f' ? 14 : /[A-Z]/.test(sign) ? 10 : 8);

/**
 * How wide the name of a team may get. One of two lines would take all the room of its side and keep what stands beside it
 * at a distance, so it gets what half of it needs; with other signs in it, which can't be parted everywhere, a little more.
 */
export function nameWidth(name: string | null, room: number) {
  const width = widthOf(name ?? '');
  const [word] = /[^\u2e80-\uffff]+/.exec(name ?? '') ?? [''];
  if (width <= room || word.length > 3) return undefined;
  return Math.ceil(width / 28) * 14 + (word ? 14 : 1);
}
