import type { Team } from '../match/leagues.ts';
import type { Fixture } from '../match/Match.ts';
import { Random } from '../world/Random.ts';
import { clubColor, crest } from './crest.ts';
import { font, svg } from './svg.ts';

/** The view from a seat, as a phone takes it: the grass or wood below the lights, and the scarf of the home side. */
export function upright({ id, home, seed }: Fixture, ground: string) {
  const random = new Random(seed, id, 'upright');
  const color = clubColor(new Random(seed, home.id));
  const crowd = Array.from({ length: 260 }, () => {
    const [x, y] = [random.below(720), 330 + random.below(190)];
    const shade = random.pick([color, '#f4f1ea', '#ffd9a0', '#7fb4ff', '#3a4566']);
    return `<circle cx="${x}" cy="${y}" r="${random.between(4, 7)}" fill="${shade}" opacity=".85"/>`;
  }).join('');
  return svg(
    720,
    1000,
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#0b1630"/><stop offset="1" stop-color="#34497d"/></linearGradient>
    <rect width="720" height="1000" fill="url(#sky)"/>
    <g fill="#fffbe8">${[90, 630].map(x => `<rect x="${x - 45}" y="120" width="90" height="44" rx="6"/><rect x="${x - 5}" y="160" width="10" height="180" fill="#141a33"/>`).join('')}</g>
    <rect y="320" width="720" height="210" fill="#1d2640"/>${crowd}
    <path d="M0 530H720V860H0z" fill="${ground}"/><path d="M0 600H720M360 530V860" stroke="#ffffff90" stroke-width="4"/>
    <ellipse cx="360" cy="700" rx="120" ry="52" fill="none" stroke="#ffffff90" stroke-width="4"/>
    <rect y="850" width="720" height="150" fill="${color}"/>
    ${badge(home, seed)}
    <text x="210" y="942" font-size="48" font-weight="800" fill="#fff" ${font}>${home.name}</text>`,
  );
}

const badge = (team: Team, seed: number) =>
  crest(team, new Random(seed, team.id)).replace('width="100" height="100"', 'x="60" y="862" width="124" height="124"');
