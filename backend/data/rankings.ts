import type { Figure, Figures } from '../match/Figures.ts';
import { logoOf } from '../match/sharedFields.ts';
import { type Params, Refusal } from '../world/Call.ts';

/** Something by which the teams or the players of a season are ranked. */
export interface Ranking {
  name: string;
  of: 'team' | 'player';
  /** What its columns tell. The last one decides the order. */
  columns: Readonly<Record<string, (figure: Figure) => number | string>>;
}

/** What somebody has done in all matches, and in one of them. */
export const total =
  (name: string) =>
  ({ sums }: Figure) =>
    sums[name] ?? 0;
export const average =
  (name: string) =>
  ({ sums }: Figure) =>
    ((sums[name] ?? 0) / (sums.played || 1)).toFixed(1);

/** More players than these nobody looks up. */
const most = 100;

export const kindsOf = (rankings: readonly Ranking[], of: Ranking['of']) => ({
  searchTypes: rankings.flatMap(({ name, of: own }, i) => (own === of ? { key: i + 1, value: name } : [])),
});

/** The ranking that a call is about, with those who have anything to show. Those who are level share their place. */
export function rank(rankings: readonly Ranking[], figures: Figures, params: Params) {
  const ranking = rankings[params.integer('searchType') - 1];
  if (!ranking) throw new Refusal(400, '参数错误：searchType');
  const columns = Object.values(ranking.columns);
  const rows = figures.all
    .filter(({ player }) => (ranking.of === 'player') === (player !== null))
    .map(figure => ({ figure, values: columns.map(write => String(write(figure))) }))
    .filter(({ values }) => Number(values.at(-1)) > 0)
    .sort((a, b) => Number(b.values.at(-1)) - Number(a.values.at(-1)))
    .slice(0, most);
  return {
    header: Object.keys(ranking.columns),
    data: {
      all: rows.map(({ figure, values }) => ({
        index: String(1 + rows.findIndex(row => row.values.at(-1) === values.at(-1))),
        values,
        ...describe(figure),
      })),
    },
  };
}

function describe(figure: Figure) {
  const { team, player } = figure;
  const own = { teamName: team.name, teamLogo: logoOf(team) };
  if (!player) return { ...own, vtlTeamId: team.id };
  const { name, photo } = player.profile;
  const perMatch = (name: string) => Number(average(name)(figure)).toFixed();
  return {
    ...own,
    playerName: name,
    playerLogo: photo,
    playerPosition: player.position,
    // Football has none of these.
    ...('points' in figure.sums && {
      playerPoints: perMatch('points'),
      playerRebounds: perMatch('rebounds'),
      playerAssists: perMatch('assists'),
    }),
  };
}
