import type { Figure } from '../../match/Figures.ts';
import type { Team } from '../../match/leagues.ts';
import { step } from '../../match/Match.ts';
import type { Season } from '../../match/Season.ts';
import { basketballPlaces, squadOf } from '../../match/squads.ts';
import { type Call, type Params, Refusal } from '../../world/Call.ts';
import { figuresIn } from '../figuresIn.ts';
import { average } from '../rankings.ts';
import { leagueOf, seasonsOf } from '../seasons.ts';
import { partsOfScopes } from './basketballSeasons.ts';
import { findTeam } from './teamFacts.ts';

/** The team, the season and the part of it that a call is about. */
function readQuestion(params: Params, call: Call) {
  const { basketball } = call.world;
  const { team } = findTeam(basketball, params.integer('vtlTeamId'), call);
  const league = leagueOf(basketball, params.integer('leagueId'));
  const season = seasonsOf(basketball, league, call.now).find(({ year }) => year === params.integer('seasonId'));
  const part = partsOfScopes[params.integer('scopeId')];
  if (!season || !part) throw new Refusal(400, '参数错误：scopeId');
  return { team, season, part };
}

const percentOf = ({ sums }: Figure, name: string) => {
  const [scored, total] = [sums[`${name}Scored`] ?? 0, sums[`${name}Total`] ?? 0];
  return total ? `${((scored / total) * 100).toFixed(1)}%` : null;
};

const averages = ['points', 'rebounds', 'assists', 'turnovers', 'steals', 'blocks'];

type Averages = Readonly<Record<string, number | string | null>>;

/** What somebody reaches in a match on average. */
const writeAverages = (figure: Figure): Averages => ({
  ...Object.fromEntries(averages.map(name => [name, Number(average(name)(figure))])),
  threePointsAccuracy: percentOf(figure, 'threePoints'),
  fieldGoalsAccuracy: percentOf(figure, 'fieldGoals'),
  freeThrowsAccuracy: percentOf(figure, 'freeThrows'),
});

/** How a team stands in a part of a season, and what it reaches in a match, with its place among the others. */
export function basketballStatistics(params: Params, call: Call) {
  const { team, season, part } = readQuestion(params, call);
  const group = season.groups[(params.integerOrNull('stageId') ?? 0) - 1];
  const all = figuresIn(season, call.world.basketball, call.now)
    .in(part)
    .filter(figure => !figure.player && (!group || group.teams.includes(figure.team)))
    .map(figure => ({ team: figure.team, averages: writeAverages(figure) }));
  const own = all.find(row => row.team === team)?.averages;
  return {
    teamRank: part === 'table' || part === 'knockOut' ? recordOf(team, season, part, call) : null,
    teamData: own && {
      teamVtlId: String(team.id),
      ...own,
      // Small leagues rank nobody.
      ...(season.league.level !== 'small' &&
        rankAmong(
          own,
          all.map(({ averages }) => averages),
        )),
    },
  };
}

/** The place in each average, as the rankings of the league count it. */
function rankAmong(own: Averages, all: readonly Averages[]) {
  const numberIn = (averages: Averages, name: string) => Number.parseFloat(String(averages[name]));
  return Object.fromEntries(
    Object.keys(own).map(name => [
      `${name}Rank`,
      String(1 + all.filter(other => numberIn(other, name) > numberIn(own, name)).length),
    ]),
  );
}

function recordOf(team: Team, season: Season, part: string, { world: { basketball }, now }: Call) {
  // Like the tables, it takes in results every five minutes.
  const figures = figuresIn(season, basketball, Math.floor(now / step) * step);
  const write = (name: string) => {
    const { played = 0, won = 0 } = figures.in(name).find(row => !row.player && row.team === team)?.sums ?? {};
    return `${won}/${played - won}`;
  };
  const rank = part === 'table' ? season.tables.standingOf(team, now)?.rank : undefined;
  return {
    teamRank: rank === undefined ? null : String(rank),
    victoryOrDefeatTotal: write(part),
    victoryOrDefeatHome: write(`${part} home`),
    victoryOrDefeatAway: write(`${part} away`),
  };
}

/** What the players of a team reach in a match, the best scorer first; those who have not played come last. */
export function basketballSquad(params: Params, call: Call) {
  const { team, season, part } = readQuestion(params, call);
  const { basketball, seed } = call.world;
  const figures = figuresIn(season, basketball, call.now)
    .in(part)
    .filter(figure => figure.player && figure.team === team)
    .sort((a, b) => Number(average('points')(b)) - Number(average('points')(a)));
  const { players } = squadOf(team, basketballPlaces, seed, Math.min(call.now, season.end));
  const others = players.filter(({ id }) => !figures.some(({ player }) => player!.id === id));
  return [...figures.map(figure => figure.player!), ...others].map((player, i) => ({
    teamVtlId: team.id,
    scope: params.integer('scopeId'),
    nameZhShort: player.name,
    logo: player.profile.photo,
    shirtNumber: player.profile.number,
    position: player.position,
    ...(figures[i] && writeAverages(figures[i])),
  }));
}
