export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;

export const font = `font-family="PingFang SC, Noto Sans CJK SC, Noto Sans SC, sans-serif"`;

/** The corners of a regular shape, for `points`. */
export const corners = (count: number, x: number, y: number, radius: number, turn = 0) =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + turn) / count) * 2 * Math.PI - Math.PI / 2;
    return `${(x + radius * Math.cos(angle)).toFixed(1)},${(y + radius * Math.sin(angle)).toFixed(1)}`;
  }).join(' ');

/** The same for a star of five, whose inner corners lie on a circle of their own. */
export function star(x: number, y: number, outer: number, inner: number) {
  const between = corners(5, x, y, inner, 0.5).split(' ');
  return corners(5, x, y, outer)
    .split(' ')
    .map((corner, i) => `${corner} ${between[i]}`)
    .join(' ');
}

/** The ground of a wide picture, from one colour to the other. */
export const ground = (from: string, to: string) =>
  `<linearGradient id="ground" x2="1" y2=".6"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><rect width="100%" height="100%" fill="url(#ground)"/>`;

/** A basketball of radius 100 around the origin. */
export const basketball = `
  <defs><radialGradient id="ball" cx=".36" cy=".3" r=".8"><stop offset="0" stop-color="#ffb066"/><stop offset=".65" stop-color="#ee7f2d"/><stop offset="1" stop-color="#a84c12"/></radialGradient></defs>
  <circle r="100" fill="url(#ball)"/>
  <path d="M0 -100V100M-100 0H100M-72 -69A100 100 0 0 1 -72 69M72 -69A100 100 0 0 0 72 69" fill="none" stroke="#3b2113" stroke-width="6"/>`;

/** A football of radius 100 around the origin. */
export const ball = `
  <defs>
    <radialGradient id="ball" cx=".36" cy=".3" r=".8"><stop offset="0" stop-color="#fff"/><stop offset=".65" stop-color="#e8ecf3"/><stop offset="1" stop-color="#8b95a8"/></radialGradient>
    <clipPath id="round"><circle r="100"/></clipPath>
  </defs>
  <circle r="100" fill="url(#ball)"/>
  <g clip-path="url(#round)" fill="#1d2433" stroke="#1d2433" stroke-width="4" stroke-linejoin="round">
    <polygon points="${corners(5, 0, 0, 32)}"/>
    ${[0, 1, 2, 3, 4]
      .map(i => {
        const angle = (i / 5) * 2 * Math.PI - Math.PI / 2;
        const [x, y] = [Math.cos(angle), Math.sin(angle)];
        return `<path d="M${x * 32} ${y * 32}L${x * 62} ${y * 62}"/><polygon points="${corners(5, x * 92, y * 92, 34, i + 2.5)}"/>`;
      })
      .join('')}
  </g>`;
