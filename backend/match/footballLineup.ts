import { hour } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { type Absence, absencesAt } from './absences.ts';
import { fateOf } from './fates.ts';
import { sendingsOff } from './footballCourse.ts';
import type { Team } from './leagues.ts';
import type { Fixture, Side } from './Match.ts';
import type { Player } from './Player.ts';
import { footballPlaces, squadOf } from './squads.ts';

export interface FootballLineup {
  coach: string;
  /** The players of each line, from the back to the front, such as "433"; nothing when it is not known. */
  formation: string | null;
  /** The goalkeeper, then line by line. */
  starters: readonly Player[];
  bench: readonly Player[];
  absent: readonly Absence[];
  /** Who will see a red card at once, and who after two yellow ones, if anybody. */
  sentOff: readonly [Player | null, Player | null];
}

const formations = ['433', '442', '4231', '352', '4141', '343', '532', '41212', '3421', '4321'];

const otherCauses = [
  { kind: 'other', reason: '个人原因' },
  { kind: 'other', reason: '等待注册' },
] as const;

const sideOf = (fixture: Fixture, team: Team): Side => (fixture.home === team ? 1 : 0);

/** Who was sent off in the round before misses this match. */
function bansOf(fixture: Fixture, team: Team, players: readonly Player[]): Absence[] {
  const before = fixture.season.before(fixture, team);
  if (!before || fateOf(before) || !sendingsOff(before).includes(sideOf(before, team))) return [];
  const banned = lineUp(before, team).sentOff.map(player => player?.id);
  const since = before.kickOff + 2 * hour;
  return players
    .filter(({ id }) => banned.includes(id))
    .map(player => ({ player, kind: 'suspended', reason: '红牌停赛', since }));
}

/** Lets the best of a team play who can, with a change now and then. */
export function lineUp(fixture: Fixture, team: Team): FootballLineup {
  const { seed, id, kickOff } = fixture;
  const { coach, players } = squadOf(team, footballPlaces, seed, kickOff);
  const bans = bansOf(fixture, team, players);
  const others = absencesAt(players, kickOff, seed, otherCauses);
  const absent = [...bans, ...others.filter(({ player }) => !bans.some(ban => ban.player === player))];

  const random = new Random(seed, id, team.id, 'lineup');
  // A team mostly keeps to its own formation.
  const formation = random.chance(0.7) ? formations[team.id % formations.length]! : random.pick(formations);
  const missing = absent.map(({ player }) => player);
  const ready: Player[] = [];
  const resting: Player[] = [];
  for (const player of players) {
    if (!missing.includes(player)) (random.chance(0.15) ? resting : ready).push(player);
  }
  const left = [...ready, ...resting];

  /** Takes players of a position, and others where there are too few. */
  const take = (position: string, count: number) =>
    Array.from({ length: count }, () => {
      const fitting = left.findIndex(player => player.position === position);
      const index = fitting < 0 ? left.findIndex(player => player.position !== '守门员') : fitting;
      return left.splice(index, 1)[0]!;
    });

  const lines = [...formation].map(Number);
  const starters = [
    ...take('守门员', 1),
    ...lines.flatMap((count, i) => take(i === 0 ? '后卫' : i === lines.length - 1 ? '前锋' : '中场', count)),
  ];
  const bench = left.filter(({ position }) => position !== '守门员').slice(0, 8);
  const keeper = left.find(({ position }) => position === '守门员');
  if (keeper) bench.unshift(keeper);

  const [one, other] = random.shuffle(starters.slice(1));
  const [red, twoYellows] = sendingsOff(fixture).map(side => side === sideOf(fixture, team));
  return {
    coach,
    formation: random.chance(0.08) ? null : formation,
    starters,
    bench,
    absent,
    sentOff: [red ? one! : null, twoYellows ? other! : null],
  };
}

/** The oldest player of a team leads it. */
export const captainOf = ({ starters }: FootballLineup) =>
  starters.reduce((oldest, player) => ((player.profile.age ?? 0) > (oldest.profile.age ?? 0) ? player : oldest));
