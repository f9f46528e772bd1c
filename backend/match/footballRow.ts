import { writeTime } from '../world/calendar.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { goalKinds, kinds, redKinds, yellowKinds } from './footballCourse.ts';
import { footballPlays, makeOdds } from './odds.ts';
import { logoOf, lotteryNumber, makeSharedFields, writeNumber } from './sharedFields.ts';

const major: readonly number[] = [...goalKinds, ...redKinds, kinds.missedPenalty, kinds.video];

/** How the lists number the two halves of a substitution. */
const [on, off] = [110, 111];

/** The word and the colour of each status. While a half is played, the running minute takes the word's place. */
export const statuses: Record<string, readonly [word: string, color: string]> = {
  1: ['未', '#999999'],
  2: ['上半场', '#E0402D'],
  3: ['中场', '#4C84F7'],
  4: ['下半场', '#E0402D'],
  5: ['加时', '#E0402D'],
  6: ['点球', '#E0402D'],
  7: ['完场', '#666666'],
  8: ['取消', '#999999'],
  9: ['中断', '#E97E00'],
  10: ['腰斩', '#E97E00'],
  11: ['延期', '#999999'],
  12: ['待定', '#999999'],
};

/** The figures of one side, each under the side's name and its own; null as long as they do not exist. */
function figures(match: FootballMatch, now: number, side: 'home' | 'guest') {
  const { length } = match;
  const { periods, kicks } = match.course;
  const [first, last, extra] = periods;
  const isHome = side === 'home' ? 1 : 0;
  const elapsed = length ? Math.min(now - match.fixture.kickOff, length) : -1;
  const own = match.moments(now).filter(moment => moment.isHome === isHome);
  const count = (kinds: readonly number[], from = 0, until = length) =>
    elapsed < from ? null : own.filter(({ kind, at }) => kinds.includes(kind) && at < until).length;

  return {
    [`${side}Corner`]: count([kinds.corner]),
    [`${side}Red`]: count(redKinds),
    [`${side}Yellow`]: count(yellowKinds),
    // The running score, of which the end leaves the regular time.
    [`${side}Score90`]: count(goalKinds, 0, elapsed === length ? last!.end : length),
    [`${side}ScoreHalf`]: count(goalKinds, first!.end, first!.end),
    [`${side}ScoreOt`]: extra ? count(goalKinds, last!.end) : null,
    [`${side}ScorePk`]:
      kicks.length && elapsed >= extra!.end
        ? kicks.filter(kick => kick.isGoal && kick.isHome === isHome && kick.at <= elapsed).length
        : null,
  };
}

/** What the lists tell. Some matches also show the first event of every other kind. */
function majorEvents(match: FootballMatch, now: number) {
  const { number } = match.fixture;
  const told = number % 9 === 0 ? new Set<number>() : undefined;
  return match
    .events(now)
    .filter(({ kind }) => major.includes(kind) || (told && !told.has(kind) && told.add(kind)))
    .flatMap(({ isHome, kind, time, player, other }) =>
      kind === kinds.substitution
        ? [
            { isHome, kind: on, name: player.name, time },
            { isHome, kind: off, name: other!.name, time },
          ]
        : { isHome, kind, name: player.name, time },
    );
}

/** A match as the lists show it. */
export function footballRow(match: FootballMatch, now: number) {
  const { fixture } = match;
  const { number, kickOff, home, away } = fixture;
  const status = match.status(now);
  const [word, color] = statuses[status]!;

  const row = {
    anchors: 0,
    color,
    dcMatchNo: number % 5 === 0 ? writeNumber(number) : null,
    guestLogo: logoOf(away),
    guestName: away.name,
    guestRanking: match.standingOf(away, now)?.rank.toString() ?? null,
    homeRanking: match.standingOf(home, now)?.rank.toString() ?? null,
    jcMatchNo: lotteryNumber(fixture),
    lineup: match.hasLineup(now) ? 1 : 0,
    matchDate: writeTime(kickOff).slice(0, 10),
    rounds: fixture.part === 'table' ? String(fixture.round) : null,
    sfcMatchNo: number % 23 === 0 ? String(1 + ((number / 23) % 14)) : null,
    show: match.runningTime(now) ?? word,
    status,
    fjLiveId: null,
    locationCn: match.isNeutral && number % 2 ? match.venue : null,
    neutrality: match.isNeutral ? 1 : 0,
    oddsList: status === '1' ? makeOdds(fixture, footballPlays, now) : null,
    majorEventList: majorEvents(match, now),
  };
  // In a list of a thousand matches, spreading these would take most of the time.
  return Object.assign(row, makeSharedFields(fixture), figures(match, now, 'home'), figures(match, now, 'guest'));
}
