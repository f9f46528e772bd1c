import type { Team } from '../match/leagues.ts';
import type { Fixture } from '../match/Match.ts';
import { football } from '../match/sports.ts';
import { Random } from '../world/Random.ts';
import { face } from './avatar.ts';
import { clubColor, crestAt } from './crest.ts';
import { font, svg } from './svg.ts';

/** As cards show it, and as a slide, whose title lies over the lower third. */
const formats = {
  card: { width: 686, height: 292, middle: 146 },
  slide: { width: 718, height: 240, middle: 92 },
};

const size = 130;

export const isFootball = ({ id }: Fixture) => id % 10 === football.id;

/** Both teams as pages show them: in basketball the guests come first. */
export const sidesOf = (fixture: Fixture): readonly [left: Team, right: Team] =>
  isFootball(fixture) ? [fixture.home, fixture.away] : [fixture.away, fixture.home];

export interface MeetingLook {
  format?: keyof typeof formats;
  /** The random numbers of the face of somebody who talks about it. */
  host?: Random;
  /** Leaves the middle to the button that starts a video. */
  isVideo?: boolean;
}

/**
 * Who plays whom: the badges of both teams on their colours. They stand close together, for lists cut off the sides, some
 * of them up to 147 from each.
 */
export function meeting(fixture: Fixture, { format = 'card', host, isVideo }: MeetingLook = {}) {
  const { seed } = fixture;
  const { width, height, middle } = formats[format];
  const center = width / 2;
  const [left, right] = sidesOf(fixture);
  const colorOf = (team: Team) => clubColor(new Random(seed, team.id));
  const side = (team: Team, x: number) =>
    `<circle cx="${x}" cy="${middle}" r="150" fill="url(#light)"/>${crestAt(team, seed, x, middle, size)}`;
  return svg(
    width,
    height,
    `<radialGradient id="light"><stop stop-color="#fff" stop-opacity=".3"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <linearGradient id="dusk" x2="0" y2="1"><stop stop-color="#0b1630" stop-opacity=".2"/><stop offset="1" stop-color="#0b1630" stop-opacity=".6"/></linearGradient>
    <rect width="${width}" height="${height}" fill="${colorOf(left)}"/><path d="M${center + 47} 0H${width}V${height}H${center - 47}z" fill="${colorOf(right)}"/>
    <rect width="${width}" height="${height}" fill="url(#dusk)"/>
    <path d="M${center + 47} 0L${center - 47} ${height}" stroke="#fff" stroke-opacity=".35" stroke-width="3"/>
    ${side(left, center - 126)}${side(right, center + 126)}
    ${isVideo ? '' : `<text x="${center - 2}" y="${middle + (host ? -34 : 16)}" font-size="46" font-weight="800" font-style="italic" text-anchor="middle" fill="#fff" ${font}>VS</text>`}
    ${host ? face(host, center, middle + 52, 52) : ''}`,
  );
}
