/*
 * Draws the things people might photograph at a match, each from the fixture alone. Colours,
 * crests and crowd come from generators seeded by the fixture, and numbers on tickets and shirts
 * from its own number. The sport decides on ground, ball, cut of the shirt and the order of teams
 * on a ticket. One view serves two of the photos, and one scarf is used both in that view and by
 * itself.
 */
import type { Team } from '../match/leagues.ts';
import type { Fixture } from '../match/Match.ts';
import { shortTime } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { clubColor, crestAt } from './crest.ts';
import { isFootball, sidesOf } from './meeting.ts';
import { ball, basketball, font, svg } from './svg.ts';

/**
 * Grass for football, wood for whatever isn't football.
 */
const groundOf = (fixture: Fixture) => (isFootball(fixture) ? '#2e8b4a' : '#c58a4e');

/**
 * A new generator for each call, so a team has the same colour throughout a match, also on its
 * meeting card. A shared one would make the colour depend on what was drawn before.
 */
const colorOf = (team: Team, seed: number) => clubColor(new Random(seed, team.id));

/** A text of up to so many pixels, centered. */
const words = (text: string, x: number, y: number, size: number, width: number, look = '') =>
  `<text x="${x}" y="${y}" font-size="${Math.min(size, width / [...text].length)}" text-anchor="middle" ${look} ${font}>${text}</text>`;

/** A scarf 700 long, its middle at the origin. */
function scarf(team: Team, seed: number) {
  const color = colorOf(team, seed);
  // The sign of x sends the threads outwards, from 350 to 384 and from -350 to -384. The 14
  // threads lie between -78 and 78, within the height of 170.
  const fringe = (x: number) =>
    Array.from({ length: 14 }, (_, i) => `M${x} ${-78 + i * 12}h${Math.sign(x) * 34}`).join('');
  // The name is centered at 50 and gets 400, so it keeps between crest and right stripe. Five
  // characters stay at size 52; ten shrink to 400 / 10 = 40.
  return `<path d="${fringe(-350)}${fringe(350)}" stroke="${color}" stroke-width="7" stroke-linecap="round"/>
    <rect x="-350" y="-85" width="700" height="170" rx="6" fill="${color}"/>
    <path d="M-350 -66H350M-350 66H350" stroke="#fff" stroke-width="9" opacity=".85"/>
    <path d="M-300 -85V85M300 -85V85" stroke="#fff" stroke-width="22" opacity=".85"/>
    ${crestAt(team, seed, -220, 0, 100)}${words(team.name, 50, 18, 52, 400, 'font-weight="800" fill="#fff"')}`;
}

/** The view from a seat: the grass or wood below the lights, and the scarf of the home side over the heads in front. */
function view(fixture: Fixture) {
  const { id, home, seed } = fixture;
  // The seed makes the crowd the same whenever the picture is drawn, and the same in both photos
  // that use this view.
  const random = new Random(seed, id, 'upright');
  const shades = [colorOf(home, seed), '#f4f1ea', '#ffd9a0', '#7fb4ff', '#3a4566'];
  const crowd = Array.from({ length: 260 }, () => {
    // The dots keep to the stand behind them, which spans 320 to 530, even with a radius of 7.
    const [x, y] = [random.below(720), 330 + random.below(190)];
    return `<circle cx="${x}" cy="${y}" r="${random.between(4, 7)}" fill="${random.pick(shades)}" opacity=".85"/>`;
  }).join('');
  // Painted before the stand, which begins at 320 and so hides the feet of the poles at 360.
  const lights = [90, 630].map(
    x => `<circle cx="${x}" cy="230" r="150" fill="url(#glow)"/><path d="M${x} 250V360" stroke="#141a33" stroke-width="10"/>
      <rect x="${x - 50}" y="205" width="100" height="50" rx="7" fill="#fffbe8"/>`,
  );
  // Every second head sits 16 lower, so the row looks less even. The shoulders run past the lower
  // edge at 1000 and are cut off there.
  const heads = [40, 190, 350, 520, 680].map(
    (x, i) =>
      `<circle cx="${x}" cy="${925 + (i % 2) * 16}" r="52"/><path d="M${x - 90} 1010Q${x} 900 ${x + 90} 1010z"/>`,
  );
  // From far to near: sky, lights, stand, ground, scarf and at last the heads, which must cover
  // the lower part of what is held up behind them.
  return `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#0b1630"/><stop offset="1" stop-color="#34497d"/></linearGradient>
    <radialGradient id="glow"><stop stop-color="#fff6d8" stop-opacity=".6"/><stop offset="1" stop-color="#fff6d8" stop-opacity="0"/></radialGradient>
    <rect width="720" height="1000" fill="url(#sky)"/>${lights.join('')}
    <rect y="320" width="720" height="210" fill="#1d2640"/>${crowd}
    <path d="M0 530H720V1000H0z" fill="${groundOf(fixture)}"/>
    <path d="M0 566H720M360 566V1000M230 566L180 620H540L490 566" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="4"/>
    <g transform="translate(360 800) rotate(-3) scale(.88)">${scarf(home, seed)}</g><g fill="#141a2e">${heads.join('')}</g>`;
}

/**
 * Outlines around the origin. The white hems of the shirt photo repeat the neck and arm curves of
 * these paths, so a change here needs the same change there.
 */
const shirts = {
  sleeves: 'M-78 -190Q0 -130 78 -190L215 -120L165 5L118 -16V210H-118V-16L-165 5L-215 -120Z',
  vest: 'M-92 -190Q-70 -80 0 -80T92 -190L134 -180Q120 -60 158 -30V210H-158V-30Q-120 -60 -134 -180Z',
};

/** What people photograph around a match. Both sports have the same things. */
export const photos = {
  /** As a phone takes it when it is held upright. */
  upright: (fixture: Fixture) => svg(720, 1000, view(fixture)),

  // A square cut from the upright view: y 190 to 910 of its 1000 remain, which keeps the lamps and
  // leaves just the tops of the heads.
  seat: (fixture: Fixture) => svg(720, 720, `<g transform="translate(0 -190)">${view(fixture)}</g>`),

  // Football gets mown stripes 120 wide, basketball thin joints between boards 120 apart. The
  // ellipse is the ball's shadow and has to come before it.
  ball: (fixture: Fixture) =>
    svg(
      600,
      600,
      `<rect width="600" height="600" fill="${groundOf(fixture)}"/>
      <path d="${isFootball(fixture) ? 'M0 0H120V600H0zM240 0H360V600H240zM480 0H600V600H480z' : 'M0 96H600V100H0zM0 216H600V220H0zM0 336H600V340H0zM0 456H600V460H0z'}" fill="#000" opacity=".1"/>
      <path d="M-20 470Q300 250 620 400" fill="none" stroke="#fff" stroke-width="16" opacity=".85"/>
      <ellipse cx="318" cy="440" rx="150" ry="34" opacity=".3"/><g transform="translate(300 290) rotate(18) scale(1.55)">${isFootball(fixture) ? ball : basketball}</g>`,
    ),

  ticket(fixture: Fixture) {
    const { league, home, kickOff, seed, number } = fixture;
    // In basketball the guests stand on the left, but the head of the ticket keeps the colour of
    // the home side.
    const [left, right] = sidesOf(fixture);
    // The remainders plus 1 keep block within 1 to 12 and row within 1 to 31, never 0: number 40
    // gives block 5, row 10.
    return svg(
      600,
      600,
      `<rect width="600" height="600" fill="#33445f"/><circle cx="520" cy="70" r="210" fill="#fff" opacity=".06"/>
      <g transform="translate(300 300) rotate(-7)"><rect x="-232" y="-250" width="464" height="516" rx="18" opacity=".25"/>
      <rect x="-240" y="-262" width="480" height="516" rx="18" fill="#fdf8ea"/><path d="M-240 -168V-244A18 18 0 0 1 -222 -262H222A18 18 0 0 1 240 -244V-168Z" fill="${colorOf(home, seed)}"/>
      ${words(league.name, 0, -200, 42, 420, 'font-weight="700" fill="#fff"')}
      ${crestAt(left, seed, -110, -68, 140)}${crestAt(right, seed, 110, -68, 140)}${words('VS', 0, -50, 36, 100, 'font-weight="800" font-style="italic" fill="#8a8170"')}
      ${words(left.name, -110, 44, 28, 200, 'fill="#333"')}${words(right.name, 110, 44, 28, 200, 'fill="#333"')}
      ${words(shortTime(kickOff), 0, 104, 36, 480, 'font-weight="700" fill="#333"')}
      <path d="M-220 132H220" stroke="#c9bfa6" stroke-width="4" stroke-dasharray="2 12" stroke-linecap="round"/>
      <text x="-200" y="204" font-size="30" fill="#6b6352" ${font}>${(number % 12) + 1}区 ${(number % 31) + 1}排</text>
      <path d="M40 160V226M56 160V226M66 160V226M86 160V226M98 160V226M118 160V226M126 160V226M146 160V226M162 160V226M172 160V226M192 160V226" stroke="#333" stroke-width="6"/></g>`,
    );
  },

  // The shadow is the scarf's own rectangle 15 lower, inside the same group, so it turns and
  // shrinks with it. With its fringe the scarf is 768 * 0.72, about 553 long, and fits into 600.
  scarf: ({ home, seed }: Fixture) =>
    svg(
      600,
      600,
      `<rect width="600" height="600" fill="#e8dfd0"/><path d="M0 150H600M0 300H600M0 450H600" stroke="#d3c6b0" stroke-width="5"/>
      <g transform="translate(300 312) rotate(-16) scale(.72)"><rect x="-350" y="-70" width="700" height="170" rx="6" opacity=".2"/>${scarf(home, seed)}</g>`,
    ),

  shirt(fixture: Fixture) {
    const { home, seed, number } = fixture;
    const isSoccer = isFootball(fixture);
    const [shape, hems] = isSoccer
      ? [shirts.sleeves, 'M-78 -190Q0 -130 78 -190M-203 -86L-150 -22M203 -86L150 -22']
      : [shirts.vest, 'M-92 -190Q-70 -80 0 -80T92 -190M134 -180Q120 -60 158 -30M-134 -180Q-120 -60 -158 -30'];
    // The vest's neck reaches down to -80, so its crest sits in the middle at -30 and the number
    // moves down from 130 to 165. Numbers run from 1 to 23: a fixture numbered 40 gives 18.
    return svg(
      600,
      600,
      `<rect width="600" height="600" fill="#dfe5ec"/><path d="M0 480H600V600H0z" fill="#c6ced9"/>
      <path d="M300 96V62A22 22 0 1 1 322 40M300 96L400 140H200Z" fill="none" stroke="#8a94a3" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"/>
      <g transform="translate(300 318)"><path d="${shape}" opacity=".18" transform="translate(10 14)"/>
      <path d="${shape}" fill="${colorOf(home, seed)}" stroke="${colorOf(home, seed)}" stroke-width="14" stroke-linejoin="round"/>
      <path d="${hems}" fill="none" stroke="#fff" stroke-width="12" opacity=".85"/>
      ${crestAt(home, seed, isSoccer ? 63 : 0, isSoccer ? -77 : -30, 66)}${words(String((number % 23) + 1), 0, isSoccer ? 130 : 165, 170, 400, 'font-weight="800" fill="#fff"')}</g>`,
    );
  },
};

/**
 * Own keys only, so inherited names such as toString are refused. After this check a string may
 * index the photos.
 */
export const isPhoto = (kind: string): kind is keyof typeof photos => Object.hasOwn(photos, kind);
