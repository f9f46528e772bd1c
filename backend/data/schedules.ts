import type { Fixture } from '../match/Match.ts';
import type { Season } from '../match/Season.ts';
import type { Call } from '../world/Call.ts';
import { hour } from '../world/calendar.ts';
import { basketballGame } from './basketballGame.ts';
import { footballGame } from './footballGame.ts';

/** The matches of each round of a season, as far as they are drawn. */
const roundsOf = (season: Season, now: number) =>
  Array.from({ length: season.roundCount }, (_, round) => round)
    .filter(round => season.isDrawn(round, now))
    .map(round => season.round(round))
    // What a series doesn't need is not played.
    .filter(({ length }) => length);

export function titleOf({ league, stage, round, part, firstLeg, needsWinner }: Fixture) {
  if (part === 'table') return `${league.cup ? '小组赛' : ''}第${round}轮`;
  return `${stage}${firstLeg ? '次回合' : needsWinner ? '' : '首回合'}`;
}

/** The rounds of a football season. The one of today or the next one is current. */
export function footballSchedule(season: Season, call: Call) {
  const next = season.roundsUntil(call.now - 24 * hour);
  return roundsOf(season, call.now).map((fixtures, round) => ({
    round: titleOf(fixtures[0]!),
    isCurrent: round === next ? 1 : 0,
    list: fixtures.map(fixture => footballGame(fixture, call)),
  }));
}

/** The parts of a basketball season, as the server numbers them. */
export const parts = [
  { kind: 1, kindName: '常规赛', has: ({ league, part }: Fixture) => !league.cup && part === 'table' },
  { kind: 2, kindName: '季后赛', has: ({ league, part }: Fixture) => !league.cup && part === 'knockOut' },
  { kind: 3, kindName: '友谊赛', has: ({ part }: Fixture) => part === 'friendly' },
  { kind: 4, kindName: '小组赛', has: ({ league, part }: Fixture) => league.cup && part === 'table' },
  { kind: 5, kindName: '淘汰赛', has: ({ league, part }: Fixture) => league.cup && part === 'knockOut' },
];

/** The matches of a basketball season by its parts. The part with the next match is current, or the last one until that is drawn. */
export function basketballSchedule(season: Season, call: Call) {
  const { now, world } = call;
  const fixtures = roundsOf(season, now).flat();
  const next = fixtures.find(fixture => !world.basketball.isOver(fixture, now)) ?? fixtures.at(-1);
  return parts.flatMap(({ kind, kindName, has }) => {
    const own = fixtures.filter(has);
    if (!own.length) return [];
    return {
      kind,
      kindName,
      isCurrent: next && has(next) ? 1 : 0,
      matchLocation: next && has(next) ? own.indexOf(next) + 1 : null,
      appTeamMatchInfo: own.map(fixture => basketballGame(fixture, call)),
    };
  });
}
