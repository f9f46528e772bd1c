import { toInt } from '../../core/text';
import { onEvent } from '../../platform/analytics';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { AnalysisSport } from './AnalysisSport';
import type { LqHistoryMatchEntity } from './LqTeamMatchDataEntity';
import { type Column, dateColumn, nameColumn } from './MatchTable';
import { type Outcomes, tally } from './tally';

type Match = LqHistoryMatchEntity;

const [red, green, blue] = ['#e0402d', '#29a878', '#2766d6'];

const results: Outcomes = [
  [1, '胜'],
  [0, '负'],
];
const handicaps: Outcomes = [
  [11, '赢'],
  [13, '走'],
  [12, '输'],
];
const totals: Outcomes = [
  [1, '大'],
  [3, '走'],
  [2, '小'],
];
const sums: Outcomes = [
  [1, '单'],
  [0, '双'],
];

const eventId = 'lqbspd_lqbsxq';
const tell = (value: string) => onEvent(eventId, { [eventId]: value });

export const basketballAnalysis: AnalysisSport<Match> = {
  meetings: '主队',
  hasFinalOdds: false,
  showsEmptyLists: false,

  columns: list => {
    // In the meetings of both, neither stands out.
    const teamId = list.kind === 'vs' ? null : list.teamId;
    return [
      dateColumn('66px'),
      nameColumn('guest', 'minmax(48px, 1fr)', 'right', teamId),
      { head: '比分', width: '58px', cell: scoreOf },
      nameColumn('home', 'minmax(48px, 1fr)', 'left', teamId),
      ...(FeatureSwitches.matchDetailOdds ? lines : []),
    ];
  },

  figures: ({ rows }) => [
    tally('胜率', rows, ({ homeWin }) => (homeWin === 1 ? 1 : 0), results),
    tally('赢率', rows, ({ ypStatus }) => ypStatus, handicaps),
    tally('大率', rows, ({ dxStatus }) => dxStatus, totals),
    tally('单率', rows, parityOf, sums),
  ],

  onFilter: (_, filter) => tell(filter === 'sameHome' ? '8' : '9'),
  onCount: (_, index) => index > 0 && tell(String(index + 5)),
};

/** Whether both have scored an odd (1) or an even (0) number of points; null without whole scores. */
function parityOf({ homeScore, awayScore }: Match) {
  const [home, away] = [toInt(homeScore), toInt(awayScore)];
  return home === null || away === null ? null : (home + away) % 2;
}

const scoreOf = ({ homeScore, awayScore, homeHalfScore, awayHalfScore, homeWin }: Match) => (
  <span className="font-din" style={{ color: homeWin === 1 ? red : green }}>
    <span className="font-medium text-14">
      {awayScore}-{homeScore}
    </span>
    <span className="block text-11 text-faint">
      ({awayHalfScore}-{homeHalfScore})
    </span>
  </span>
);

const line = (
  head: string,
  width: string,
  read: (match: Match) => readonly [line: string | null, word: string | null, outcome: number | null],
  [won, , lost]: Outcomes,
): Column<Match> => ({
  head,
  width,
  cell: match => {
    const [text, word, outcome] = read(match);
    if (text === null && word === null) return '-';
    const color = outcome === won![0] ? red : outcome === lost![0] ? green : blue;
    return (
      <span className="font-din" style={{ color }}>
        {`${text ?? '-'}\n${word ?? '-'}`}
      </span>
    );
  },
});

const lines = [
  line('让分', '35px', ({ ypLine, ypStatusCn, ypStatus }) => [ypLine, ypStatusCn, ypStatus], handicaps),
  line('总分', '40px', ({ dxLine, dxStatusCn, dxStatus }) => [dxLine, dxStatusCn, dxStatus], totals),
];
