/**
 * Sets paragraphs of HTML apart that were written on lines of their own, and pictures from what follows them. The others
 * stay as close as they are.
 */
export function partLines(html: string, gap: number) {
  const spacer = `<div style="height: ${gap}px"></div>`;
  return html
    .replaceAll('<p>&nbsp;</p>', spacer)
    .replace(/<\/p>[.\n](?=<p>)/g, `</p>${spacer}`)
    .replace(/\/>(?=<p>|<img)/g, `/>${spacer}`);
}
