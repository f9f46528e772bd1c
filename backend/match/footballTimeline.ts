import type { FootballMatch } from './FootballMatch.ts';
import { kinds } from './footballCourse.ts';

/** A period is over (53), or the match (5). */
const marks = { period: 53, end: 5 };

/** How lineups number the corners of their players. */
const cornerOfPlayer = 49;

const periodNames = ['半场', '90分钟'];

/** The events so far as the timeline and the lineups take them, with a mark at the end of each period. */
export function footballTimeline(match: FootballMatch, now: number) {
  const { fixture, course } = match;
  const elapsed = match.elapsed(now);
  const score = (at: number) => match.score(fixture.kickOff + at).join('-');

  const events = match.events(now).flatMap(({ at, kind, isHome, time, player, other }) => {
    const event = {
      at,
      kind,
      isHome: isHome as number,
      eventTime: time as string | null,
      playerCh: (kind === kinds.substitution ? `↑${player.name}↓${other!.name}` : player.name) as string | null,
      playerId: String(player.id) as string | null,
      playerId2: other ? String(other.id) : null,
    };
    return kind === kinds.corner ? [event, { ...event, kind: cornerOfPlayer }] : event;
  });
  const ends = course.periods.flatMap(({ end }, i) => {
    const isLast = i === course.periods.length - 1;
    if (isLast ? !match.isFinished(now) : end > elapsed) return [];
    const text = `${isLast ? '结束' : periodNames[i]} ${score(end)}`;
    const mark = { at: end, isHome: 1, eventTime: null, playerCh: null, playerId: null, playerId2: null };
    return isLast ? { ...mark, kind: marks.end, allScore: text } : { ...mark, kind: marks.period, halfScore: text };
  });
  return [...events, ...ends].sort((a, b) => a.at - b.at).map(({ at: _, ...event }) => event);
}
