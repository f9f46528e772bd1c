import type { Fixtures } from './Fixtures.ts';
import type { League } from './leagues.ts';

/** The hot leagues of a sport and those of the first level, which the filters treat on their own. */
export function leagueLists({ leagues }: Fixtures) {
  const first = leagues.filter(({ level }) => level === 'first');
  const hot = [...first, ...leagues.filter(({ level }) => level === 'second').slice(0, 2)];
  const write = ({ id, name }: League) => ({
    leagueId: id,
    leagueName: name,
    hot: Number(hot.some(league => league.id === id)),
  });
  return { hotList: hot.map(write), level1List: first.map(write) };
}
