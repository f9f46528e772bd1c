/** A server's colour, six hexadecimal digits or eight with the alpha first, as CSS writes it; nothing when unreadable. */
export function cssColor(text: string | null | undefined) {
  const [, alpha = '', rgb] = /^#?([\da-f]{2})?([\da-f]{6})$/i.exec(text ?? '') ?? [];
  return rgb && `#${rgb}${alpha}`;
}
