import type { Side } from '../detail/DetailSport';
import { useMatch } from '../detail/MatchDetailController';
import { SideLabel } from '../parts/SideLabel';
import { type Column, dateColumn, MatchTable, nameColumn } from './MatchTable';
import type { ListedMatch } from './PastMatches';

export interface ComingMatch extends ListedMatch {
  /** How many days lie between it and the current match. */
  readonly days: string | null;
}

interface Props {
  side: Side;
  teamId: number | null;
  rows: readonly ComingMatch[];
}

/** The next matches of a team; nothing when none is known. */
export function ComingMatches({ side, teamId, rows }: Props) {
  const { sides } = useMatch().sport;
  if (!rows.length) return null;
  const columns: readonly Column<ComingMatch>[] = [
    dateColumn('70px'),
    nameColumn(sides[0], '1fr', 'right', teamId),
    { head: '', width: '24px', cell: () => 'vs' },
    nameColumn(sides[1], '1fr', 'left', teamId),
    { head: '相隔', width: '40px', cell: ({ days }) => `${days ?? ''}天` },
  ];
  return (
    <div className="pb-12">
      <SideLabel side={side} logoClass="size-21" />
      <MatchTable rows={rows} columns={columns} />
    </div>
  );
}
