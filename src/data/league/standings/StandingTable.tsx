import type { ComponentType, ReactNode } from 'react';
import { cssColor } from '../../../kit/color';
import { useFirstScreen } from '../../../kit/list/useFirstScreen';
import { NetworkImage } from '../../../kit/NetworkImage';
import { type Zone, zonesOfRows } from './zones';

/** A column of figures at the right of a table. */
export interface StandingColumn<Row> {
  title: string;
  width: number;
  cell(row: Row): ReactNode;
}

interface Props<Row> {
  title: string;
  rows: readonly Row[];
  zones: readonly Zone[];
  columns: readonly StandingColumn<Row>[];
  /** What stands before the team: its rank, or its place in the table, which counts from 0. */
  rankOf(row: Row, place: number): ReactNode;
  /** Stands for a logo that can't be shown. */
  placeholder: string;
  onTeam(id: number | null): void;
  /** Lies over the right end of a row. */
  markOf?(row: Row): ReactNode;
}

interface Team {
  teamId: number | null;
  teamName: string | null;
  teamLogo: string | null;
}

const rowHeight = 50;

/** How much of the screen is free for standings. */
const part = 3 / 4;

interface TablesProps<Group> {
  groups: readonly Group[];
  /** How many teams the first group has: at first all tables are taken for as high as its own. */
  teams: number;
  table: ComponentType<{ group: Group }>;
}

/** The groups of a stage, one below the other. */
export function StandingTables<Group>({ groups, teams, table: Table }: TablesProps<Group>) {
  const { shown, minHeight } = useFirstScreen(groups, 36 + teams * rowHeight, part);
  return (
    <div style={{ minHeight }}>
      {shown.map((group, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
        <Table key={i} group={group} />
      ))}
    </div>
  );
}

/** The teams of a group in their order, with the zones that lead up or down. */
export function StandingTable<Row extends Team>({ title, rows, zones, ...props }: Props<Row>) {
  const { columns, rankOf, placeholder, onTeam, markOf } = props;
  const zoneOf = zonesOfRows(zones, rows.length);
  const { shown, minHeight } = useFirstScreen(rows, rowHeight, part);
  return (
    <div className="bg-white text-13">
      <div className="flex h-36 items-center pr-16 text-sub">
        <span className="min-w-0 flex-1 truncate pl-16">{title}</span>
        <div className="flex w-8/13 shrink-0 justify-between text-center">
          {columns.map(({ title, width }) => (
            <span key={title} style={{ width }}>
              {title}
            </span>
          ))}
        </div>
      </div>
      <div style={{ minHeight }}>
        {shown.map((row, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          <div key={place} className="relative" style={{ background: colorOf(zoneOf[place], place + 1) }}>
            <button
              type="button"
              className="flex h-50 w-full items-center pr-16 text-left"
              onClick={() => onTeam(row.teamId)}
            >
              <span className="w-36 shrink-0 text-center">{rankOf(row, place)}</span>
              <NetworkImage src={row.teamLogo} fallback={placeholder} className="mr-8 size-24 shrink-0 rounded-1" />
              <span className="line-clamp-2 min-w-0 flex-1 text-balance break-all">{row.teamName}</span>
              <span className="flex w-8/13 shrink-0 justify-between text-center">
                {columns.map(({ title, width, cell }) => (
                  <span key={title} style={{ width }}>
                    {cell(row)}
                  </span>
                ))}
              </span>
            </button>
            <ZoneTag zone={zoneOf[place]} rank={place + 1} />
            {markOf?.(row)}
          </div>
        ))}
      </div>
    </div>
  );
}

function colorOf(zone: Zone | undefined, rank: number) {
  const { begin, end, color } = zone ?? {};
  return rank >= (begin ?? 0) && rank <= (end ?? -1) ? cssColor(color) : undefined;
}

/** Hangs from the top of the first row of a zone. */
function ZoneTag({ zone, rank }: { zone: Zone | undefined; rank: number }) {
  if (zone?.begin !== rank) return null;
  // Only this spelling of white means that there is no ground.
  const background = zone.tagColor === '#ffffff' ? undefined : cssColor(zone.tagColor);
  return (
    <span
      className="absolute top-0 left-1/2 -translate-x-1/2 whitespace-nowrap rounded-b-4 px-8 text-10 text-white leading-14"
      style={{ background }}
    >
      {zone.name}
    </span>
  );
}
