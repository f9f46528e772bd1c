import { type ComponentType, memo, useMemo, useRef } from 'react';
import { fades } from '../state/fades';
import type { RowKey } from './RefreshHandle';
import { useDrawnRows } from './useDrawnRows';

interface Row {
  id: RowKey | null;
}

interface Section {
  key: string;
  rows: readonly Row[];
}

/** What the component that draws a row gets. */
export interface CellProps<R> {
  row: R;
  /** Whether it is the first or the last of its section. */
  first: boolean;
  last: boolean;
}

interface Props<S extends Section> {
  sections: readonly S[];
  /** Stays at the top while its section scrolls by. */
  header?: ComponentType<{ section: S }>;
  /** Drawn again only for another row or place: what else a cell shows, it observes or finds in a context. */
  cell: ComponentType<CellProps<S['rows'][number]>>;
  /** What a row is taken for until it has been drawn. */
  rowHeight?: number;
  /** Whether the user has asked for other rows, which are still on their way. */
  busy?: boolean | undefined;
}

const headerHeight = 28;

/**
 * A long list, of which only the rows near the screen are drawn. They lie in the normal flow, with gaps in the place of
 * the others, so that the browser keeps the list still under the finger whatever changes above.
 */
export function GroupedList<S extends Section>({ sections, header: Header, cell, rowHeight = 100, busy }: Props<S>) {
  const list = useRef<HTMLDivElement>(null);
  const { keys, starts } = useMemo(() => lineUp(sections), [sections]);
  const { drawn, heightOf } = useDrawnRows(list, {
    keys,
    starts,
    headerHeight: Header ? headerHeight : 0,
    rowHeight,
  });

  const headers = useMemo(
    () => Header && sections.map(section => <Header key={section.key} section={section} />),
    [Header, sections],
  );
  const gap = (from: number, to: number) => {
    let height = 0;
    for (let row = from; row < to; row++) height += heightOf(row);
    return <div className="[overflow-anchor:none]" style={{ height }} />;
  };

  return (
    <div ref={list} className={fades} aria-busy={busy}>
      {sections.map((section, i) => {
        const { rows } = section;
        const start = starts[i]!;
        const end = start + rows.length;
        const from = Math.min(Math.max(drawn.from, start), end);
        const to = Math.max(Math.min(drawn.from + drawn.count, end), from);
        return (
          <section key={section.key}>
            {headers && <header className="sticky top-0 z-1 [overflow-anchor:none]">{headers[i]}</header>}
            {gap(start, from)}
            {rows.slice(from - start, to - start).map((row, i) => (
              <ListRow
                key={keys[from + i]}
                row={row}
                first={from + i === start}
                last={from + i === end - 1}
                cell={cell}
              />
            ))}
            {gap(to, end)}
          </section>
        );
      })}
    </div>
  );
}

/** The keys of all rows, and where each section starts among them. */
function lineUp(sections: readonly Section[]) {
  const keys = new Set<RowKey>();
  const starts = sections.map(({ rows }) => {
    const start = keys.size;
    for (const { id } of rows) {
      let key = id ?? '';
      // The server may repeat an id or send none.
      while (keys.has(key)) key = `${key}'`;
      keys.add(key);
    }
    return start;
  });
  return { keys: [...keys], starts };
}

interface RowProps extends CellProps<Row> {
  cell: ComponentType<CellProps<Row>>;
}

const ListRow = memo(({ cell: Cell, ...props }: RowProps) => (
  <div data-row className="flow-root">
    <Cell {...props} />
  </div>
));
