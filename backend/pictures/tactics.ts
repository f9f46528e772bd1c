import type { Team } from '../match/leagues.ts';
import { Random } from '../world/Random.ts';
import { clubColor, crestAt } from './crest.ts';
import { svg } from './svg.ts';

const board = { grass: '#1d6b46', wood: '#a8703a' };

/** The board on which a team has learnt its next move: its own players as discs, the others as crosses. */
export function tactics(team: Team, seed: number, ground: keyof typeof board) {
  const random = new Random(seed, team.id, 'tactics');
  const own = [250, 350, 450, 550].map(x => [x, random.between(40, 140)] as const);
  // On the other side of the way that the ball takes.
  const others = own.map(([x, y], i) => [x + 50, (y + (own[i + 1]?.[1] ?? y)) / 2 < 90 ? 134 : 46] as const);
  const runs = own.slice(0, 3).map(([x, y], i) => {
    const [toX, toY] = own[i + 1]!;
    return `<path d="M${x + 22} ${y}Q${(x + toX) / 2} ${y} ${toX - 26} ${toY}" marker-end="url(#end)"/>`;
  });
  return svg(
    690,
    180,
    `<marker id="end" viewBox="0 0 10 10" refX="5" refY="5" markerWidth="4.5" markerHeight="4.5" orient="auto"><path d="M0 0L10 5L0 10z" fill="#FFD564"/></marker>
    <rect width="690" height="180" fill="${board[ground]}"/>
    <g fill="none" stroke="#fff" stroke-opacity=".4" stroke-width="3"><path d="M170 16H674V164H170zM422 16V164M674 52H612V128H674"/><circle cx="422" cy="90" r="38"/></g>
    <path d="${others.map(([x, y]) => `M${x - 10} ${y - 10}l20 20M${x + 10} ${y - 10}l-20 20`).join('')}" stroke="#fff" stroke-width="6" stroke-linecap="round"/>
    <g fill="none" stroke="#FFD564" stroke-width="5" stroke-dasharray="12 9">${runs.join('')}</g>
    <g fill="${clubColor(new Random(seed, team.id))}" stroke="#fff" stroke-width="4">${own.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="16"/>`).join('')}</g>
    ${crestAt(team, seed, 86, 90, 120)}`,
  );
}
