import type { Team } from '../match/leagues.ts';
import type { Fixture } from '../match/Match.ts';
import { Random } from '../world/Random.ts';
import { clubColor, crest } from './crest.ts';
import { font, svg } from './svg.ts';

/** Who plays whom: the badges of both teams on their colours. Live rooms lay a mark over the upper edge. */
export function meeting({ league, seed }: Fixture, teams: readonly [Team, Team]) {
  const side = (team: Team, x: number) => {
    // Each badge clips itself by a shape, whose names must differ in one drawing.
    const badge = crest(team, new Random(seed, team.id)).replaceAll('shape', `shape${team.id}`);
    return badge.replace('width="100" height="100"', `x="${x}" y="80" width="150" height="150"`);
  };
  const [left, right] = teams.map(team => clubColor(new Random(seed, team.id)));
  return svg(
    686,
    292,
    `<rect width="686" height="292" fill="${left}"/><path d="M390 0H686V292H296z" fill="${right}"/>
    <rect width="686" height="292" fill="#0b1630" opacity=".35"/>
    ${side(teams[0], 90)}${side(teams[1], 446)}
    <g fill="#fff" text-anchor="middle" ${font}><text x="343" y="256" font-size="44" font-weight="800" font-style="italic">VS</text>
    <text x="343" y="66" font-size="24" opacity=".9">${league.name}</text></g>`,
  );
}
