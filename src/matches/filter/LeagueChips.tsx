import type { LeagueEntity } from '../LeagueEntity';

interface Props {
  leagues: readonly LeagueEntity[];
  onTap: (league: LeagueEntity) => void;
}

/** Leagues with the number of their matches; a tap hides or shows one. */
export const LeagueChips = ({ leagues, onTap }: Props) => (
  <div className="grid grid-cols-3 gap-10">
    {leagues.map(league => (
      <button
        key={league.leagueId}
        type="button"
        aria-pressed={league.selected}
        className="touch-40 flex h-34 items-center gap-2 rounded-4 border border-[#cccccc] bg-white px-6 text-12 text-ink aria-pressed:border-[#fbb2b2] aria-pressed:bg-[#feecec] aria-pressed:text-brand"
        onClick={() => onTap(league)}
      >
        <span className="flex-1 truncate text-left">{league.leagueName}</span>
        <span className={`text-10 ${league.selected ? 'text-[#f76565]' : 'text-faint'}`}>{league.count}场</span>
      </button>
    ))}
  </div>
);
