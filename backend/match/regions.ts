import { lengthenTown, type Origin, towns } from '../world/names.ts';
import { Random } from '../world/Random.ts';

/** A part of the world with leagues of its own. */
export interface Region {
  name: string;
  english: string;
  origin: Origin;
  color: string;
  /** When its large matches begin, in the time of the app's users. */
  hour: number;
  /** How the short names of its leagues begin, if not with its own one. */
  short?: string;
  /**
   * The kinds of its leagues that go by their whole names even in lists; where it is missing, no league has another name.
   * One of each sport: the others would look the same where they are cut.
   */
  whole?: readonly string[];
}

/** In pairs: the first ones play their football on Tuesday, the last ones on Sunday. */
export const regions: readonly Region[] = [
  { name: '驼铃', english: 'Tuoling', origin: 'home', color: '#7D5A3C', hour: 14 },
  { name: '火山', english: 'Vulkania', origin: 'abroad', color: '#B03A2E', hour: 4 },
  { name: '金穗', english: 'Jinsui', origin: 'home', color: '#B7860B', hour: 14 },
  { name: '琥珀', english: 'Ambria', origin: 'abroad', color: '#A0621B', hour: 18 },
  { name: '白帆', english: 'Baifan', origin: 'home', color: '#C2408F', hour: 16 },
  {
    name: '阿尔瓦尼亚',
    short: '阿尔',
    english: 'Alvania',
    origin: 'abroad',
    color: '#2E7D32',
    hour: 18,
    whole: ['U21', '职篮'],
  },
  { name: '江湾', english: 'Jiangwan', origin: 'home', color: '#D35400', hour: 14 },
  { name: '极光', english: 'Auroria', origin: 'abroad', color: '#3B5BA5', hour: 4 },
  { name: '环湖', english: 'Huanhu', origin: 'home', color: '#16808C', hour: 14, whole: ['杯', '女职篮'] },
  { name: '星海', english: 'Stellamar', origin: 'abroad', color: '#C0392B', hour: 18 },
  { name: '云岭', english: 'Yunling', origin: 'home', color: '#0E8A5F', hour: 14 },
  { name: '北境', english: 'Northmark', origin: 'abroad', color: '#1F5FBF', hour: 18 },
];

/** The 48 towns of each region, the same in every sport. */
export function townsOfRegions(seed: number) {
  const random = new Random(seed, 'towns');
  const left = { home: random.shuffle(towns.home), abroad: random.shuffle(towns.abroad) };
  return regions.map(({ origin }) =>
    left[origin].splice(0, 48).map(town => lengthenTown(town, new Random(seed, town, 'long name'), origin)),
  );
}

const wholeNames = new Map([
  ['超', '足球超级联赛'],
  ['甲', '足球甲级联赛'],
  ['乙', '足球乙级联赛'],
  ['杯', '足球协会杯'],
  ['女甲', '女子足球甲级联赛'],
  ['女乙', '女子足球乙级联赛'],
  ['预备', '足球预备队联赛'],
  ['职篮', '职业篮球联赛'],
  ['女篮', '女子篮球联赛'],
  ['女职篮', '女子职业篮球超级联赛'],
]);

/** What a region's league is called: "阿尔超" in lists, and "阿尔瓦尼亚足球超级联赛" where there is room. */
export function nameLeague({ name, short = name, whole }: Region, kind: string) {
  const fullName = whole && name + (wholeNames.get(kind) ?? kind.replace(/^U(\d+)$/, '$1岁以下青年联赛'));
  return { name: fullName && whole.includes(kind) ? fullName : short + kind, fullName };
}
