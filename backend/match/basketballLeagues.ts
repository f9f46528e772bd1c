/*
 * Enters the basketball competitions into the book. The regional leagues come first, since the cup
 * of champions is made from those abroad. Then follow the cups of nations, the small leagues and a
 * league apart for women. The men's first cup has to be added before the last one, which is given
 * its result.
 */
import type { LeagueBook, SmallLeague } from './LeagueBook.ts';
import { nameLeague, regions } from './regions.ts';

const small: readonly SmallLeague[] = [
  { name: '青年', suffix: 'U19', under: 19 },
  { name: '高校', suffix: '大学', halves: true },
  { name: '女篮', suffix: '女篮' },
  { name: '街区', suffix: '街区' },
  { name: '周末', suffix: '业余' },
];

/** Each region has a league, in winter or in summer; the best of those abroad meet in a cup. Tuesdays are for women. */
export function addBasketballLeagues(book: LeagueBook) {
  const leagues = regions.map((region, i) => {
    const { origin, hour, color } = region;
    // Two neighbouring regions share level and season: regions 2 and 3 are pair 1, second level
    // from week 14, while 4 and 5 are pair 2, first level from week 40.
    const pair = Math.floor(i / 2);
    const plan = {
      regions: [region],
      level: pair < 2 ? 'second' : 'first',
      ...nameLeague(region, '职篮'),
      origin,
      hour,
      color,
      weekdays: origin === 'home' ? [2, 4, 6] : [0, 3, 5],
      firstWeek: pair % 2 ? 14 : 40,
      groups: 1,
      meetings: 4,
      knockOuts: [3, 5, 5, 7],
      up: 4,
    } as const;
    // The book's own league is kept, not the plan, because addChampions below needs it.
    return book.add(plan, book.townsOf(region));
  });

  const abroad = leagues.filter(({ origin }) => origin === 'abroad');
  const cup = {
    level: 'first',
    cup: true,
    origin: 'abroad',
    hour: 0,
    firstWeek: 20,
    every: 4,
    knockOuts: [3, 3, 3],
  } as const;
  book.addChampions({ ...cup, name: '洲际篮球杯', color: '#8E44AD', weekdays: [2] }, abroad);
  const nations = { hour: 17, firstWeek: 1, every: 4 };
  const men = book.addNations({ ...nations, name: '男篮环球杯', color: '#A8323E', weekdays: [3] });
  book.addNations({ ...nations, name: '女篮环球杯', color: '#B5487E', suffix: '女篮', weekdays: [4] });
  book.addSmall(56, small, [0, 2, 4]);
  book.addApart('女职篮', '女篮', 1);
  // firstWeek stands after the spread and replaces its 1, so this cup starts two weeks after the
  // other men's cup on the same weekday.
  book.addNations({ ...nations, name: '男篮挑战赛', color: '#7A5C1E', weekdays: [3], firstWeek: 3 }, men);
}
