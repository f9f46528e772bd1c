import type { Expert } from '../experts/Expert.ts';
import { soccer } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { hour, minute, startOf } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { Plan } from './Plan.ts';
import { type Play, playOf } from './plays.ts';

const step = 5 * minute;

/** The plays by sport; one that stands twice is picked twice as often. */
const soccerMenu = [1001, 1001, 1002, 1002, 1006, 1006, 1007, 1007, 1004, 1005, 1008].map(playOf);
const basketballMenu = [2001, 2002, 2002, 2003].map(playOf);

interface Task {
  seed: number;
  sportsId: number;
  day: number;
  /** All that can be written about. */
  matches: readonly Match[];
  /** The match that nearly everybody has an opinion on. */
  headline: Match | undefined;
}

/** The first-class match nearest to the evening. */
export function findHeadline(matches: readonly Match[], day: number) {
  const evening = startOf(day) + 20 * hour;
  const distance = ({ fixture }: Match) => Math.abs(fixture.kickOff - evening);
  return matches
    .filter(match => match.fixture.league.level === 'first' && !match.isVoid)
    .reduce<Match | undefined>((best, match) => (best && distance(best) <= distance(match) ? best : match), undefined);
}

/** What an expert publishes for the matches of a day. */
export function writePlans(expert: Expert, { seed, sportsId, day, matches, headline }: Task): Plan[] {
  const random = new Random(seed, expert.number, day, `plans ${sportsId}`);
  // Some write on the evening before, the others in the morning, if the match leaves them time.
  const isEarly = random.chance(0.35);
  const morning = startOf(day) + random.between(84, 144) * step;
  const evening = startOf(day) - random.between(12, 48) * step;
  const menu = sportsId === soccer ? soccerMenu : basketballMenu;
  const plans: Plan[] = [];
  const written = new Set<string>();

  function write(chosen: readonly Match[], play: Play) {
    const name = `${play.code} ${chosen.map(({ fixture }) => fixture.id)}`;
    if (written.has(name)) return;
    written.add(name);
    const begin = Math.min(...chosen.map(({ fixture }) => fixture.kickOff));
    const publishedAt = isEarly || morning > begin - hour ? evening : morning;
    const id = ((day * 1000 + expert.number) * 10 + plans.length) * 10 + sportsId;
    plans.push(new Plan({ id, expert, matches: chosen, play, publishedAt, seed }));
  }

  if (headline && random.chance(0.85)) {
    write([headline], random.pick(menu));
    if (random.chance(0.7)) write([headline], random.pick(menu));
  }
  for (let rest = random.between(0, expert.diligence); rest > 0; rest--) {
    const [first, ...others] = [random.pick(matches), random.pick(matches), random.pick(matches)];
    const more = random.chance(0.1) ? others.slice(0, random.between(1, 2)) : [];
    write([...new Set([first, ...more])], random.pick(menu));
  }
  return plans;
}
