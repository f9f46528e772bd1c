import type { ReactNode } from 'react';
import { rewriteTime } from '../../core/DateFormatUtils';
import { openMatch } from '../../sport/openMatch';
import type { Side } from '../detail/DetailSport';
import { useMatch } from '../detail/MatchDetailController';
import type { ListedMatch } from './PastMatches';

export interface Column<Row> {
  head: string;
  /** As the browser's grid takes it. */
  width: string;
  align?: 'left' | 'center' | 'right';
  cell(row: Row): ReactNode;
}

interface Props<Row> {
  rows: readonly Row[];
  columns: readonly Column<Row>[];
}

/** Matches below each other. What is too wide for the screen has to scroll around it. */
export function MatchTable<Row extends ListedMatch>({ rows, columns }: Props<Row>) {
  const { sport } = useMatch();
  const gridTemplateColumns = columns.map(({ width }) => width).join(' ');
  const line = 'grid w-full items-center gap-x-4 py-6 text-center text-12';
  return (
    <div className="divide-y-[0.5px] divide-line">
      <div className={line} style={{ gridTemplateColumns }}>
        {columns.map(({ head, align }) => (
          <span key={head} style={{ textAlign: align }}>
            {head}
          </span>
        ))}
      </div>
      {rows.map((row, i) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: a match may come without an id
          key={i}
          type="button"
          className={line}
          style={{ gridTemplateColumns }}
          onClick={() => openMatch(sport.id, row.matchId)}
        >
          {columns.map(({ head, align, cell }) => (
            <span key={head} className="min-w-0 whitespace-pre-line" style={{ textAlign: align }}>
              {cell(row)}
            </span>
          ))}
        </button>
      ))}
    </div>
  );
}

/** When a match was or will be, above its league. */
export const dateColumn = (width: string): Column<ListedMatch> => ({
  head: '日期/赛事',
  width,
  align: 'left',
  cell: ({ matchTime, leagueName }) => (
    <span className="text-sub">
      {rewriteTime(matchTime, 'yyyy/MM/dd')?.slice(2) ?? matchTime}
      <span className="block truncate">{leagueName}</span>
    </span>
  ),
});

const heads = { home: '主队', guest: '客队' };

/** The names of one side. They lie towards the middle, and that of the team in question is dark; without one all are. */
export const nameColumn = (
  side: Side,
  width: string,
  align: 'left' | 'right',
  teamId?: number | null,
): Column<ListedMatch> => ({
  head: heads[side],
  width,
  align,
  cell: row => (
    <span
      className={`line-clamp-2 text-balance ${teamId === undefined || row[`${side}Id`] === teamId ? '' : 'text-sub'}`}
    >
      {row[`${side}Name`]}
    </span>
  ),
});
