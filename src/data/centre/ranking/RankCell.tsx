import { AssetImage } from '../../../kit/AssetImage';
import type { CellProps } from '../../../kit/list/GroupedList';
import { NetworkImage } from '../../../kit/NetworkImage';
import { openTeam } from '../../../sport/openMatch';
import type { Sport } from '../../../sport/Sport';
import type { Rank } from './RankEntity';

interface RankRow {
  id: number | null;
  rank: Rank;
  sport: Sport;
  /** Whether it is the nation of the users. */
  isOwn: boolean;
}

/** A team in a world ranking. */
export const RankCell = ({ row: { rank, sport, isOwn } }: CellProps<RankRow>) => (
  <button
    type="button"
    className={`flex h-50 w-full items-center text-13 ${isOwn ? 'bg-[#ecf2fe]' : ''}`}
    onClick={() => openTeam(sport.id, rank.teamVtlId)}
  >
    <span className="w-36 shrink-0 text-center">{rank.rank ?? '-'}</span>
    <NetworkImage src={rank.logo} fallback="team_logo.png" className="size-24 rounded-1 object-contain" />
    <span className="ml-8 line-clamp-2 text-balance min-w-0 max-w-120 text-left">{rank.nameChs ?? '-'}</span>
    <Change places={rank.rankChange} />
    <span className="w-90 shrink-0 text-center">{rank.score ?? '-'}</span>
  </button>
);

function Change({ places }: { places: number | null }) {
  const look = 'ml-auto flex w-54 shrink-0 items-center justify-center gap-2';
  if (!places) return <span className={look}>{places ?? '-'}</span>;
  const hasRisen = places > 0;
  return (
    <span className={`${look} ${hasRisen ? 'text-[#f13333]' : 'text-[#29a878]'}`}>
      <AssetImage
        name={hasRisen ? 'up_arrow_red.png' : 'down_arrow_green.png'}
        width={7}
        alt={hasRisen ? '升' : '降'}
      />
      {Math.abs(places)}
    </span>
  );
}
