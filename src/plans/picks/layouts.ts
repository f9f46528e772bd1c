import type { PlayCode } from '../PlanMatchPlaysEntity';
import type { MatchPlayType } from './PlanItemModel';

/** How the picks of a play are drawn. */
interface Layout {
  /** The keys of the options, a list for each row. The key "line" has the cell that tells the line. */
  rows: readonly (readonly string[])[];
  /** Stands at the left of the whole play in plan forms. */
  name?: string;
  /** What stands at the left of a line, if anything. */
  label?: (line: string, type: MatchPlayType) => string | undefined;
  /** What the cell of the line says: a text, and another one below. */
  lineCell?: (line: string) => readonly [string, string];
  /** Whether the stakes can go back, which ticks the line. Such a line needs both of its options. */
  mayGoBack?: true;
}

const threeWay = ['s', 'p', 'f'];

const signed = (line: string) => (/^\d/.test(line) ? `+${line}` : line);

export const layouts: Readonly<Record<PlayCode, Layout>> = {
  1001: { rows: [threeWay], label: (_, type) => (type === 'viewpoint' ? '0' : undefined) },
  1002: { rows: [threeWay], label: line => line },
  1004: {
    rows: [
      ['t0', 't1', 't2', 't3'],
      ['t4', 't5', 't6', 't7'],
    ],
    name: '总进球',
  },
  1005: { rows: threeWay.map(half => threeWay.map(full => half + full)), name: '半全场' },
  1006: {
    rows: [['s', 'line', 'f']],
    label: (_, type) => (type === 'planForm' ? '亚盘' : undefined),
    lineCell: line => [/^[-+\d]/.test(line) ? `主${signed(line)}` : line, ''],
    mayGoBack: true,
  },
  1007: { rows: [['d', 'line', 'x']], name: '大小球', lineCell: line => ['进球数', line], mayGoBack: true },
  1008: { rows: [threeWay], label: line => line || '0' },
  2001: { rows: [['f', 's']] },
  2002: { rows: [['f', 'line', 's']], lineCell: line => ['让分', `主${signed(line)}`] },
  2003: { rows: [['d', 'line', 'x']], lineCell: line => ['总分', line] },
};
