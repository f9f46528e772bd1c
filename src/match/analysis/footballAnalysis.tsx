import type { ReactNode } from 'react';
import { onEvent } from '../../platform/analytics';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { AnalysisSport } from './AnalysisSport';
import { type Column, dateColumn, nameColumn } from './MatchTable';
import type { PastMatches } from './PastMatches';
import { type Outcomes, tally } from './tally';
import type { ZqHistoryMatchEntity } from './ZqAnalyseDataEntity';

type Match = ZqHistoryMatchEntity;
type List = PastMatches<Match>;

/** How the server numbers outcomes. */
const [won, drawn, lost] = [3, 1, 0];
const colors: Readonly<Record<number, string>> = { [won]: '#e0402d', [drawn]: '#2766d6', [lost]: '#29a878' };

const results: Outcomes = [
  [won, '胜'],
  [drawn, '平'],
  [lost, '负'],
];
const handicaps: Outcomes = [
  [won, '赢'],
  [drawn, '走'],
  [lost, '输'],
];
const totals: Outcomes = [
  [won, '大'],
  [drawn, '走'],
  [lost, '小'],
];

/** A match without a result counts as lost. */
const resultOf = ({ win }: Match) => (win === won || win === drawn ? win : lost);

const events = { vs: 'bsxq_sj_ldjf', home: 'bsxq_sj_jqzj_z', guest: 'bsxq_sj_jqzj_k' };

export const footballAnalysis: AnalysisSport<Match> = {
  meetings: '主队近',
  hasFinalOdds: true,
  showsEmptyLists: true,

  columns: list => {
    const teamId = list.kind === 'vs' ? undefined : list.teamId;
    return [
      dateColumn('66px'),
      nameColumn('home', '76px', 'right', teamId),
      column('比分', scoreOf, ({ win }) => win),
      nameColumn('guest', '76px', 'left', teamId),
      ...(FeatureSwitches.matchDetailOdds ? oddsColumns(list) : []),
      column('角球', ({ homeCorner, guestCorner }) => sumOf(homeCorner, guestCorner)),
      column('红牌', ({ homeRed, guestRed }) => sumOf(homeRed, guestRed)),
    ];
  },

  figures: ({ rows, teamId }) => [
    { value: goalsOf(rows, teamId).join('/'), note: '进球/失球' },
    tally('胜率', rows, resultOf, results),
    tally('赢率', rows, ({ ah1Win }) => ah1Win, handicaps),
    tally('大', rows, ({ sb1Win }) => sb1Win, totals),
  ],

  onFilter(kind, filter) {
    const id = `${events[kind]}1`;
    onEvent(id, { [id]: filter === 'sameHome' ? '1' : '2' });
  },
  onCount(kind, index) {
    const id = `${events[kind]}2`;
    onEvent(id, { [id]: String(index + 1) });
  },
};

const column = (
  head: string,
  textOf: (match: Match) => ReactNode,
  outcomeOf: (match: Match) => number | null = () => null,
): Column<Match> => ({
  head,
  width: '46px',
  cell: match => (
    <span className="font-din" style={{ color: colors[outcomeOf(match) ?? -1] }}>
      {textOf(match)}
    </span>
  ),
});

const wordOf = (outcome: number | null, outcomes: Outcomes) => outcomes.find(([code]) => code === outcome)?.[1];

/** They are coloured by the opening odds, also while the final ones show. */
const oddsColumns = ({ oddsIndex, teamId }: List) => {
  const odds = oddsIndex === 0 ? 1 : 2;
  return [
    column(
      '胜平负',
      match => `${priceOf(match, odds, teamId) ?? '-'}\n${wordOf(resultOf(match), results)}`,
      ({ win }) => win,
    ),
    column(
      '让球',
      match => lineOf(match[`ah${odds}`], match[`ah${odds}Win`], handicaps),
      ({ ah1Win }) => ah1Win,
    ),
    column(
      '进球',
      match => lineOf(match[`sb${odds}`], match[`sb${odds}Win`], totals),
      ({ sb1Win }) => sb1Win,
    ),
  ];
};

/** What was paid for the result. */
export function priceOf(match: Match, odds: 1 | 2, teamId: number | null) {
  const { win, homeId, odds1Win } = match;
  if (odds1Win === null || win === null || !(win in colors)) return null;
  if (win === drawn) return match[`odds${odds}D`];
  return (win === won) === (homeId === teamId) ? match[`odds${odds}W`] : match[`odds${odds}L`];
}

/** A line above what came of it. */
function lineOf(line: string | null, outcome: number | null, outcomes: Outcomes) {
  const word = wordOf(outcome, outcomes);
  return word ? `${line ?? '-'}\n${word}` : '-';
}

const scoreOf = ({ homeScore, guestScore, homeHalfScore, guestHalfScore }: Match) => (
  <>
    <span className="font-medium text-14">
      {homeScore}-{guestScore}
    </span>
    <span className="block text-11 text-faint">
      ({homeHalfScore}-{guestHalfScore})
    </span>
  </>
);

const sumOf = (home: number | null, guest: number | null) =>
  home === null || guest === null ? '-\n-' : `${home + guest}\n${home}-${guest}`;

/** The goals that a team has scored and conceded. */
function goalsOf(matches: readonly Match[], teamId: number | null) {
  let [scored, conceded] = [0, 0];
  for (const { homeId, homeScore, guestScore } of matches) {
    const [own, other] = homeId === teamId ? [homeScore, guestScore] : [guestScore, homeScore];
    scored += own ?? 0;
    conceded += other ?? 0;
  }
  return [scored, conceded];
}
