import type { FootballMatch } from './FootballMatch.ts';
import { type PlayerFigures, teamFigures } from './footballFigures.ts';

/** A figure of one side, from those of its players. */
type Figure = (own: ReturnType<typeof teamFigures>, others: ReturnType<typeof teamFigures>) => number;

const sumOf =
  (name: keyof PlayerFigures): Figure =>
  own =>
    own(name);

const possession: Figure = (own, others) => {
  const all = own('totalPass') + others('totalPass');
  return all ? (own('totalPass') / all) * 100 : 50;
};

interface Statistic {
  name: string;
  figure: Figure;
  isShare?: boolean;
}

/** The statistics by their kind, as the server numbers them. */
const statistics = {
  3: { name: '射门', figure: sumOf('shots') },
  4: { name: '射正球门', figure: sumOf('shotsTarget') },
  34: { name: '射偏球门', figure: sumOf('shotsWide') },
  6: { name: '角球', figure: sumOf('corners') },
  9: { name: '越位', figure: sumOf('offsides') },
  43: { name: '进攻', figure: own => Math.floor(own('totalPass') * 0.22) + own('shots') },
  44: { name: '危险进攻', figure: own => Math.floor(own('totalPass') * 0.08) + own('shots') },
  14: { name: '控球率', figure: possession, isShare: true },
  41: { name: '传球', figure: sumOf('totalPass') },
  42: { name: '成功传球', figure: sumOf('accuratePass') },
  19: { name: '抢断', figure: sumOf('tackles') },
  15: { name: '拦截', figure: sumOf('interception') },
  16: { name: '解围', figure: sumOf('clearances') },
  22: { name: '扑救', figure: sumOf('saves') },
  8: { name: '犯规', figure: sumOf('fouls') },
  11: { name: '黄牌', figure: sumOf('yellow') },
  13: { name: '红牌', figure: sumOf('red') },
} as const satisfies Record<number, Statistic>;

type Kind = keyof typeof statistics;

const headlines: readonly Kind[] = [4, 34, 6, 11, 13, 43, 44, 14];

const groups: readonly (readonly [title: string, kinds: readonly Kind[]])[] = [
  ['进攻', [3, 4, 34, 6, 9, 43, 44]],
  ['控球', [14, 41, 42]],
  ['防守', [19, 15, 16, 22]],
  ['纪律', [8, 11, 13]],
];

const ofPeriod: readonly Kind[] = [14, 3, 4, 6, 8, 11, 13];
const periodNames = ['上半场', '下半场', '加时赛'];

type Sides = readonly ReturnType<typeof teamFigures>[];

/** What both sides have done between two times. */
const between = (match: FootballMatch, from: number, until: number): Sides =>
  ([0, 1] as const).map(side => {
    const [before, after] = [teamFigures(match, side, from), teamFigures(match, side, until)];
    return name => after(name) - before(name);
  });

const writeRows = (sides: Sides, kinds: readonly Kind[]) =>
  kinds.map(kind => {
    const { name, figure, isShare }: Statistic = statistics[kind];
    const home = Math.round(figure(sides[1]!, sides[0]!));
    const guest = isShare ? 100 - home : Math.round(figure(sides[0]!, sides[1]!));
    const write = (value: number) => `${value}${isShare ? '%' : ''}`;
    return { kind, technicCn: name, homeData: write(home), guestData: write(guest) };
  });

/** The statistics of both sides so far: the most important ones, and all in groups, at last those of each period. */
export function footballStatistics(match: FootballMatch, now: number) {
  const { kickOff } = match.fixture;
  const all = between(match, kickOff - 1, now);
  const begun = match.course.periods.filter(({ from }) => from <= match.elapsed(now));
  return {
    topDetail: writeRows(all, headlines),
    technicDetail: [
      ...groups.map(([title, kinds]) => ({ title, technicDetail: writeRows(all, kinds) })),
      ...begun.map(({ from, end }, i) => ({
        title: periodNames[i]!,
        technicDetail: writeRows(between(match, kickOff + from - 1, Math.min(now, kickOff + end)), ofPeriod),
      })),
    ],
  };
}
