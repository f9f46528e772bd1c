import type { LeagueBook, SmallLeague } from './LeagueBook.ts';
import type { League } from './leagues.ts';
import { nameLeague, regions } from './regions.ts';

const small: readonly SmallLeague[] = [
  { name: '预备', suffix: '预备队' },
  { name: '后备', suffix: '二队' },
  { name: 'U21', suffix: 'U21', under: 21 },
  { name: 'U20', suffix: 'U20', under: 20 },
  { name: '女甲', suffix: '女足' },
  { name: '女乙', suffix: '女足' },
  { name: 'U19', suffix: 'U19', under: 19 },
  { name: 'U18', suffix: 'U18', under: 18 },
  { name: '学院', suffix: '学院' },
  { name: '高校', suffix: '大学' },
  { name: '周末', suffix: '业余' },
  { name: '假日', suffix: '业余' },
  { name: 'U17', suffix: 'U17', under: 17 },
  { name: 'U16', suffix: 'U16', under: 16 },
  { name: '城市', suffix: '城市队' },
  { name: '乡镇', suffix: '乡镇队' },
  { name: '社区', suffix: '社区' },
  { name: '街坊', suffix: '街坊' },
  { name: '职工', suffix: '职工' },
  { name: '企业', suffix: '企业队' },
  { name: 'U15', suffix: 'U15', under: 15 },
];

const roundRobin = { groups: 1, meetings: 2 } as const;

/** The last of a league change places with the first of the one below. */
const movers = 3;

/** Every twenty years the leagues begin anew, so that a season follows from twenty others at most. */
const isAnew = (year: number) => year % 20 === 0;

/**
 * Each region has two leagues and a cup; the best of its neighbours meet in another one. Half of the regions rest in
 * January, the other half in July, at home as well as abroad. Mondays are left for clubs that take part in nothing else.
 */
export function addFootballLeagues(book: LeagueBook) {
  const highest = regions.map((region, i) => {
    const { origin, hour, color } = region;
    const pair = Math.floor(i / 2);
    const weekday = 1 + pair;
    const beginsInFebruary = (i + pair) % 2 === 0;
    const plan = {
      regions: [region],
      origin,
      hour,
      color,
      weekdays: [weekday],
      firstWeek: beginsInFebruary ? 5 : 31,
      trades: true,
      ...roundRobin,
    };
    const { final } = book;

    const upper: League = book.add(
      {
        ...plan,
        level: 'first',
        ...nameLeague(region, '超'),
        up: 4,
        down: movers,
        teamsIn: year =>
          isAnew(year)
            ? upper.clubs
            : [...final(upper, year - 1).slice(0, -movers), ...final(lower, year - 1).slice(0, movers)],
      },
      book.townsOf(region, 0),
    );
    const lower: League = book.add(
      {
        ...plan,
        level: 'second',
        ...nameLeague(region, '甲'),
        up: movers,
        teamsIn: year =>
          isAnew(year)
            ? lower.clubs
            : [...final(upper, year - 1).slice(-movers), ...final(lower, year - 1).slice(movers)],
      },
      book.townsOf(region, 1),
    );
    book.add({
      ...plan,
      level: 'second',
      ...nameLeague(region, '杯'),
      cup: true,
      groups: 0,
      // In every other region, only the first round and the final are played in a single match.
      knockOuts: i % 2 ? [1, 2, 2, 2, 1] : [1, 1, 1, 2, 1],
      weekdays: [(weekday + 3) % 7 || 1],
      firstWeek: beginsInFebruary ? 10 : 34,
      every: 8,
      teamsIn: year => [...upper.teamsIn(year).slice(0, 16), ...lower.teamsIn(year).slice(0, 8)],
    });
    return upper;
  });

  // Two days after the last of their leagues, and two before the first.
  const cup = {
    level: 'first',
    cup: true,
    origin: 'abroad',
    hour: 0,
    firstWeek: 32,
    every: 4,
    knockOuts: [2, 2, 1],
  } as const;
  book.addChampions({ ...cup, name: '北洲冠军杯', color: '#2E6F8E', weekdays: [6] }, highest.slice(0, 6));
  book.addChampions({ ...cup, name: '南洲冠军杯', color: '#8E44AD', weekdays: [2] }, highest.slice(6));
  const nations = { hour: 17, firstWeek: 1, every: 4 };
  book.addNations({ ...nations, name: '环球杯', color: '#A8323E', weekdays: [3] });
  book.addNations({ ...nations, name: '女足环球杯', color: '#B5487E', suffix: '女足', weekdays: [4] });
  book.addSmall(252, small, [0, 3]);
  book.addApart('乙', '工人', 0);
}
