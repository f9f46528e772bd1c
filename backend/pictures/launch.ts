/*
 * Builds one tall SVG from strings: crowd, lamps, grass and net are made first, then set between
 * fixed shapes in the order they are painted. Only the crowd uses random numbers, so the rest is
 * the same in each picture.
 */
import type { Random } from '../world/Random.ts';
import { ball, font, svg } from './svg.ts';

/**
 * Stand, crowd and grass follow this line, but the goal, its net and the lamps have numbers of
 * their own that fit 980. Move them together.
 */
const horizon = 980;

/**
 * The launch ad: a ball on its way into the goal of a full stadium in the evening. Short screens cut off up to 220 above
 * and below, long ones as much on both sides: the words stay clear of that.
 */
export function launch(random: Random) {
  // Each dot draws x, depth, colour, radius and opacity in this order; a changed order gives
  // another crowd from the same numbers.
  const crowd = Array.from({ length: 900 }, () => {
    const [x, depth] = [random.below(1080), random.next()];
    // The crowd rises towards the sides as the rim of the stand does: at full depth it reaches y
    // 770 in the middle (x 540), where the rim is at 730, and about 619 at x 0, where the rim is
    // at 560.
    const y = horizon - 40 - depth * (170 + Math.abs(x - 540) * 0.28);
    const color = random.pick(['#ffd9a0', '#ff9f6b', '#f4f1ea', '#7fb4ff', '#e0402d']);
    return `<circle cx="${x}" cy="${y.toFixed(0)}" r="${(2.4 + random.next() * 2.6).toFixed(1)}" fill="${color}" opacity="${(0.35 + random.next() * 0.55).toFixed(2)}"/>`;
  }).join('');

  const lamps = [172, 908]
    .map(
      x => `<circle cx="${x}" cy="420" r="330" fill="url(#glow)"/>
      <path d="M${x - 7} 440H${x + 7}L${x + 12} 800H${x - 12}Z" fill="#141a33"/>
      <rect x="${x - 74}" y="368" width="148" height="84" rx="10" fill="#141a33"/>
      ${[0, 1, 2, 3, 4, 5, 6, 7].map(i => `<circle cx="${x - 51 + (i % 4) * 34}" cy="${392 + (i >> 2) * 36}" r="13" fill="#fffbe8"/>`).join('')}`,
    )
    .join('');

  // The power makes the stripes grow towards the viewer: the first is about 27 high, the last
  // about 218, ending at 1880, just past the foot of the picture. The extra 1 lets neighbours
  // overlap, so no seam shows.
  const grass = Array.from({ length: 7 }, (_, i) => {
    const y = (row: number) => horizon + 900 * (row / 7) ** 1.8;
    return `<rect y="${y(i).toFixed(0)}" width="1080" height="${(y(i + 1) - y(i) + 1).toFixed(0)}" fill="${i % 2 ? '#1f8f55' : '#19804a'}"/>`;
  }).join('');

  // The strings run from 330 to 750 at the top but from 350 to about 731 at the ground, which
  // makes the net lean back.
  const net = [
    ...Array.from({ length: 15 }, (_, i) => `M${330 + i * 30} 820L${350 + i * 27.2} 1010`),
    ...Array.from({ length: 7 }, (_, i) => `M330 ${835 + i * 27}H750`),
  ].join('');

  // Later shapes cover earlier ones: the stand hides the feet of the lamps, and the shade lies
  // over grass and trail but under ball and words, which stay bright.
  return svg(
    1080,
    1860,
    `<defs>
      <linearGradient id="sky" x2="0" y2="1"><stop offset="0" stop-color="#0d1638"/><stop offset=".5" stop-color="#3a2a6b"/><stop offset=".8" stop-color="#c2493f"/><stop offset="1" stop-color="#ffb25e"/></linearGradient>
      <radialGradient id="glow"><stop offset="0" stop-color="#fff6d8" stop-opacity=".75"/><stop offset="1" stop-color="#fff6d8" stop-opacity="0"/></radialGradient>
      <linearGradient id="shade" x2="0" y2="1"><stop offset="0" stop-color="#06301b" stop-opacity="0"/><stop offset="1" stop-color="#06301b" stop-opacity=".75"/></linearGradient>
      <linearGradient id="trail" x1="0" y1="1" x2="1" y2="0"><stop offset="0" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#fff" stop-opacity=".55"/></linearGradient>
    </defs>
    <rect width="1080" height="${horizon + 10}" fill="url(#sky)"/>
    ${lamps}
    <path d="M0 ${horizon}V560Q540 900 1080 560V${horizon}Z" fill="#1a1f3f"/>
    ${crowd}
    <rect y="${horizon - 40}" width="1080" height="44" fill="#10152d"/>
    <g font-size="26" font-weight="700" fill="#fff" opacity=".85" ${font}>
      <text x="112" y="${horizon - 10}">MORVANE</text><text x="808" y="${horizon - 10}">MORVANE</text>
    </g>
    ${grass}
    <path d="M120 1160L250 1010H830L960 1160Z" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="7"/>
    <path d="M0 1010H1080" stroke="#fff" stroke-opacity=".8" stroke-width="6"/>
    <path d="${net}" stroke="#fff" stroke-opacity=".45" stroke-width="2.5"/>
    <path d="M326 1012V818H754V1012" fill="none" stroke="#fff" stroke-width="12" stroke-linejoin="round"/>
    <path d="M-60 1800Q330 1640 610 1210L770 1330Q470 1740 -60 1900Z" fill="url(#trail)"/>
    <rect y="1200" width="1080" height="660" fill="url(#shade)"/>
    <g transform="translate(700 1250) rotate(24) scale(1.35)">${ball}</g>
    <g text-anchor="middle" fill="#fff" ${font}>
      <text x="540" y="370" font-size="84" font-weight="800" letter-spacing="8">每一粒进球</text>
      <text x="540" y="465" font-size="54" font-weight="500" letter-spacing="14">都在这一刻</text>
      <text x="540" y="1560" font-size="40" opacity=".9" letter-spacing="4">足球 · 篮球 · 实时比分</text>
    </g>`,
  );
}
