import { groupRoundsOf, type Team } from '../../match/leagues.ts';
import type { Season } from '../../match/Season.ts';
import type { Call } from '../../world/Call.ts';
import { isWatched, seasonsOf } from '../seasons.ts';
import { findTeam } from './teamFacts.ts';

/** A part of a season for which figures are told. */
interface Scope {
  scopeId: number;
  scopeName: string;
  /** The group that the team is in, and its name. */
  stageId?: number;
  stageName?: string | null;
}

/** What the figures of its matches have in their name. */
export const partsOfScopes: Readonly<Record<number, string>> = {
  1: 'table',
  2: 'knockOut',
  4: 'table',
  5: 'knockOut',
  6: 'home',
  7: 'away',
};

const venues: readonly Scope[] = [
  { scopeId: 6, scopeName: '主场' },
  { scopeId: 7, scopeName: '客场' },
];

/** The parts of a season in which the team has played so far. Some leagues begin with the venues. */
function scopesOf(season: Season, team: Team, now: number): readonly Scope[] {
  const { league, groups } = season;
  const { cup, knockOuts, level } = league;
  const group = groups.findIndex(({ teams }) => teams.includes(team));
  const parts: Scope[] = cup
    ? [
        { scopeId: 4, scopeName: '小组赛', stageId: group + 1, stageName: groups[group]!.name },
        { scopeId: 5, scopeName: '淘汰赛' },
      ]
    : [
        { scopeId: 1, scopeName: '常规赛' },
        { scopeId: 2, scopeName: '季后赛' },
      ];
  const goesOn =
    knockOuts && season.isDrawn(groupRoundsOf(league), now) && season.ties(0).some(({ teams }) => teams.includes(team));
  const known = goesOn ? parts : parts.slice(0, 1);
  return level === 'second' ? [...venues, ...known] : [...known, ...venues];
}

/** The seasons of a basketball team, with the leagues and cups in which it plays and their parts. */
export function basketballSeasons(id: number, call: Call) {
  const { now, world } = call;
  const { basketball } = world;
  const { team, league } = findTeam(basketball, id, call);
  if (!isWatched(league)) return [];
  return seasonsOf(basketball, league, now).map(({ name, year }) => ({
    seasonYear: name,
    seasonId: year,
    leagueInfo: basketball
      .leaguesOf(team)
      .map(league => basketball.season(league, year))
      .filter(season => season.isDrawn(0, now) && season.teams.includes(team))
      .map(season => ({
        leagueId: season.league.id,
        leagueName: season.league.name,
        scope: scopesOf(season, team, now),
      })),
  }));
}
