/*
 * Shows one ranking as a line of titles above a scrolling list of rows. Titles and cells both get
 * their columns from `columnsOf`, which keeps their widths in step. Each list entry carries the
 * sport and the header next to its row, since `StatsCell` works from that entry alone. The sport
 * decides how many columns show, who is named and whether a tap does something.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { ConfirmDialog } from '../../../kit/dialog/ConfirmDialog';
import { type CellProps, GroupedList } from '../../../kit/list/GroupedList';
import { RefreshList } from '../../../kit/list/RefreshList';
import { EmptyView } from '../../../kit/state/EmptyView';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import type { StatsController } from './StatsController';
import type { StatsRow, StatsSport } from './StatsSport';

/** On a narrow phone the columns give way to the names. */
const nameClass = 'min-w-92';

const titles = { team: '球队', player: '球员' };

/** One ranking: its rows below their titles. */
export const StatsTable = observer(({ stats: { stats, sport, handle } }: { stats: StatsController }) => {
  const { value } = stats;
  // `header!` relies on `StatsController`, which turns a ranking without a header into a
  // `Failure`. Before there is a value, no columns show.
  const columns = value ? columnsOf(sport, value.header!) : [];
  // Stays the same array until another ranking or sport comes, so other renders don't rebuild the
  // rows. `StatsRow` has no id of its own, which is why the position serves as one.
  const rows = useMemo(
    () => (value?.data?.all ?? []).map((row, i) => ({ id: i, row, sport, header: value!.header! })),
    [value, sport],
  );
  // After a failure the titles go, and the list area alone is left to tell of it.
  return (
    <div className="flex min-w-0 flex-1 flex-col">
      {stats.phase !== 'failed' && (
        <div className="flex h-38 shrink-0 items-center text-12 text-sub">
          <span className="w-34 shrink-0 text-center">{titles[sport.ranked]}</span>
          <span className={`flex-1 ${nameClass}`} />
          {columns.map(({ title, width }, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
            <Title key={i} title={title} width={width} note={sport.note} />
          ))}
        </div>
      )}
      <div className="min-h-0 flex-1">
        <RefreshList onRefresh={stats.reload} handle={handle} onlyRead={!sport.open}>
          <LoadingWidget load={stats} data={rows.length} emptyView={sport.tellsEmpty ? <EmptyView fill /> : null}>
            {() => <GroupedList sections={[{ key: 'rows', rows }]} cell={StatsCell} rowHeight={50} />}
          </LoadingWidget>
        </RefreshList>
      </div>
    </div>
  );
});

interface TitleProps {
  title: string;
  width: number;
  /** What a tap on it tells. */
  note: string | undefined;
}

/**
 * Becomes a button only where the sport has a note to show; otherwise there is nothing to tap.
 */
const Title = ({ title, width, note }: TitleProps) => {
  const className = 'min-w-0 truncate text-center';
  if (!note)
    return (
      <span className={className} style={{ width }}>
        {title}
      </span>
    );
  return (
    <button
      type="button"
      className={`touch-40 ${className}`}
      style={{ width }}
      onClick={() => void ConfirmDialog.single(note)}
    >
      {title}
    </button>
  );
};

/** The columns that show, by the place of their values. */
const columnsOf = ({ showsAll, widthOf }: StatsSport, header: readonly string[]) =>
  (showsAll ? header : [header.at(-1) ?? '']).map(title => ({ title, width: widthOf(title) }));

interface Row {
  row: StatsRow;
  sport: StatsSport;
  header: readonly string[];
}

/**
 * With `showsAll` the values are matched to the titles by position. Without it there is a single
 * column, whose `i` is 0, so the last value has to be asked for: of five values the fifth shows,
 * not the first.
 */
const StatsCell = ({ row: { row, sport, header } }: CellProps<Row>) => {
  const { Name, open, showsAll } = sport;
  // A row without values keeps its cells, which stay blank, so the widths still hold.
  const values = row.values ?? [];
  const content = (
    <>
      <span className="w-34 shrink-0 text-center">{row.index}</span>
      <div className={`flex flex-1 items-center ${nameClass}`}>
        <Name row={row} />
      </div>
      {columnsOf(sport, header).map(({ width }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
        <span key={i} className="line-clamp-2 min-w-0 text-balance text-center text-12 leading-16" style={{ width }}>
          {showsAll ? values[i] : values.at(-1)}
        </span>
      ))}
    </>
  );
  const className = 'flex h-50 w-full items-center text-left text-13';
  // Sports without `open` get a plain block, so that the row doesn't pose as a button.
  if (!open) return <div className={className}>{content}</div>;
  return (
    <button type="button" className={className} onClick={() => open(row)}>
      {content}
    </button>
  );
};
