import { LeagueEntity, type LeagueListEntity } from '../LeagueEntity';
import type { FilterKind, MatchRow, MatchSport } from '../sports/MatchSport';
import { type Badge, type FilterChoice, leaguesOf } from './FilterChoice';

type Test = (match: MatchRow) => boolean;

const everyMatch: Test = () => true;

/** The matches that a filter lets through, in their order. */
export function filterMatches<M extends MatchRow>(matches: readonly M[], choice: FilterChoice, sport: MatchSport) {
  const known = sport.leagues();
  const ofKind = testKind(matches, sport.filterKinds[choice.kind]!, sport, known);
  const ofLeague = testLeague(choice, known);
  const ofBadge = badges[choice.badge ?? 'none'];
  return matches.filter(match => ofKind(match) && ofLeague(match) && ofBadge(match));
}

/** The leagues of the matches that a kind of the filter offers, each with its matches and whether they are shown. */
export function listLeagues(matches: readonly MatchRow[], choice: FilterChoice, sport: MatchSport) {
  const known = sport.leagues();
  const ofKind = testKind(matches, sport.filterKinds[choice.kind]!, sport, known);
  const ofLeague = testLeague(choice, known);
  const leagues = new Map<number, LeagueEntity>();
  for (const match of matches) {
    const { leagueId, leagueName } = match;
    if (leagueId === null || !ofKind(match)) continue;
    let league = leagues.get(leagueId);
    if (!league) {
      league = new LeagueEntity({ leagueId, leagueName });
      league.selected = ofLeague(match);
      leagues.set(leagueId, league);
    }
    league.count++;
  }
  return [...leagues.values()];
}

/** A badge that the server leaves open does not hide the match. */
const badges: Readonly<Record<Badge | 'none', Test>> = {
  qingbao: match => match.intelligence !== 0,
  guandian: match => match.planCnt !== 0,
  none: everyMatch,
};

/** A match without a league is not hidden for its league. */
const inLeagues =
  (ids: ReadonlySet<number | null>): Test =>
  ({ leagueId }) =>
    leagueId === null || ids.has(leagueId);

export const idsOf = (leagues: readonly LeagueEntity[] | null | undefined) =>
  new Set(leagues?.map(league => league.leagueId));

/** While the server has not told the hot and first-level leagues, they hide nothing. */
function testKind(
  matches: readonly MatchRow[],
  { number, hot }: FilterKind,
  { wholeLeagues }: MatchSport,
  known: LeagueListEntity | null,
): Test {
  if (hot && known?.hotList) return inLeagues(idsOf(known.hotList));
  if (!number) return everyMatch;
  const hasNumber: Test = match => number(match) !== null;
  return wholeLeagues ? inLeagues(new Set(matches.filter(hasNumber).map(match => match.leagueId))) : hasNumber;
}

function testLeague(choice: FilterChoice, known: LeagueListEntity | null): Test {
  const leagues = leaguesOf(choice);
  const hidden = new Set(leagues.hidden);
  const firstLevel = leagues.oneLevel ? known?.level1List : null;
  const isShown = firstLevel ? inLeagues(new Set([...idsOf(firstLevel), ...leagues.shown])) : everyMatch;
  return match => isShown(match) && !hidden.has(match.leagueId!);
}
