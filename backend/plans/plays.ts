/** The score that picks go by, and that at half-time. */
export interface Score {
  home: number;
  away: number;
  half: () => readonly [home: number, away: number];
}

/** What can be picked in a match. */
export interface Play {
  code: number;
  name: string;
  /** The field that holds its blocks, and whether that is a list with a block for each line. */
  field: string;
  isList: boolean;
  /** The options in their order: their keys and names. */
  options: Readonly<Record<string, string>>;
  /** The key of the option that has come true; nothing when the stakes go back. */
  outcome: (score: Score, line: number) => string | undefined;
}

const compare = (home: number, away: number) => (home > away ? 's' : home < away ? 'f' : 'p');
const total = ({ home, away }: Score) => home + away;

const winner = { s: '主胜', p: '平局', f: '客胜' };
const handicapWinner = { s: '让胜', p: '让平', f: '让负' };
const halves = Object.fromEntries(
  ['s胜', 'p平', 'f负'].flatMap(half => ['s胜', 'p平', 'f负'].map(full => [half[0]! + full[0], half[1]! + full[1]])),
);
const goals = Object.fromEntries(Array.from({ length: 8 }, (_, n) => [`t${n}`, n === 7 ? '7+球' : `${n}球`]));

const byHandicap = ({ home, away }: Score, line: number) => compare(home + line, away);
const orBack = (outcome: Play['outcome']): Play['outcome'] => {
  return (score, line) => {
    const key = outcome(score, line);
    return key === 'p' ? undefined : key;
  };
};
const bigOrSmall: Play['outcome'] = (score, line) => ({ s: 'd', f: 'x', p: undefined })[compare(total(score), line)];

const play = (
  code: number,
  name: string,
  field: string,
  options: Play['options'],
  outcome: Play['outcome'],
  isList = true,
): Play => ({ code, name, field, isList, options, outcome });

const plays: readonly Play[] = [
  play(1001, '胜平负', 'spf', winner, ({ home, away }) => compare(home, away), false),
  play(1002, '让球胜平负', 'rqSpf', handicapWinner, byHandicap),
  play(1004, '总进球', 'jqs', goals, score => `t${Math.min(7, total(score))}`, false),
  play(1005, '半场胜平负', 'bqc', halves, ({ home, away, half }) => compare(...half()) + compare(home, away), false),
  play(1006, '亚盘', 'yp', { s: '主队', f: '客队' }, orBack(byHandicap)),
  play(1007, '大小球', 'dx', { d: '大球', x: '小球' }, bigOrSmall),
  play(1008, '双平', 'sp', winner, byHandicap),
  play(2001, '胜负', 'lqSf', { f: '客胜', s: '主胜' }, ({ home, away }) => compare(home, away), false),
  play(2002, '让球胜负', 'lqRqSf', { f: '让分客胜', s: '让分主胜' }, orBack(byHandicap)),
  play(2003, '大小分', 'lqDx', { d: '大分', x: '小分' }, bigOrSmall),
];

export const playOf = (code: number) => plays.find(play => play.code === code)!;
