import { observer } from 'mobx-react-lite';
import { type ComponentType, type ReactNode, useMemo } from 'react';
import type { PagedList } from '../../core/PagedList';
import { LoadingWidget } from '../state/LoadingWidget';
import { type CellProps, GroupedList } from './GroupedList';
import type { RefreshHandle, RowKey } from './RefreshHandle';
import { RefreshList } from './RefreshList';

interface Row {
  id: RowKey | null;
}

interface Section<T> {
  key: string;
  rows: readonly T[];
}

interface Props<T extends Row, S extends Section<Row>> {
  list: PagedList<T>;
  cell: ComponentType<CellProps<S['rows'][number]>>;
  /** Parts the rows, each under a header that stays at the top. They may be shown as rows of another kind. */
  sectionsOf?: (rows: readonly T[]) => readonly S[];
  header?: ComponentType<{ section: S }>;
  /** Says that there is nothing: a text, or a view of its own. */
  empty?: ReactNode;
  /** Until the first rows are there. */
  loadingView?: ReactNode;
  /** What scrolls above the place where the refresh shows, and what stands above the rows. */
  above?: ReactNode;
  children?: ReactNode;
  /** In place of the list's own reload, when there is more to refresh; null lets nobody pull it. */
  onRefresh?: (() => Promise<unknown>) | null;
  handle?: RefreshHandle;
  noMoreText?: string;
  bodyClass?: string;
  floating?: ReactNode;
  onlyRead?: boolean;
  rowHeight?: number;
  /** Whether the user has asked for other rows, which are still on their way. */
  busy?: boolean;
}

/** A list that loads page by page, with all that may happen to it. */
export const PagedRows = observer(
  <T extends Row, S extends Section<Row> = Section<T>>({
    list,
    cell,
    sectionsOf,
    header,
    empty,
    loadingView,
    children,
    onRefresh = list.reload,
    rowHeight,
    busy,
    ...props
  }: Props<T, S>) => {
    const { rows } = list;
    // The same object for the same rows: what else changes around them doesn't measure them anew.
    const whole = useMemo(() => [{ key: 'rows', rows } as Section<Row> as S], [rows]);
    return (
      <RefreshList {...props} onRefresh={onRefresh} onLoad={rows.length ? list.loadMore : undefined} more={list.more}>
        {children}
        <LoadingWidget load={list} data={rows.length} loadingView={loadingView} emptyView={empty}>
          {() => (
            <GroupedList
              sections={sectionsOf?.(rows) ?? whole}
              cell={cell}
              busy={busy}
              {...(header && { header })}
              {...(rowHeight && { rowHeight })}
            />
          )}
        </LoadingWidget>
      </RefreshList>
    );
  },
);
