import { NetworkImage } from '../../../kit/NetworkImage';
import type { LqPlayoffSeriesEntity } from '../standings/LqLeaguePointsEntity';

interface Props {
  series: LqPlayoffSeriesEntity;
  onTeam: (id: number | null) => void;
  onTap: (series: LqPlayoffSeriesEntity) => void;
}

/** A series of the round of 16. A tap on a logo opens the team, one beside it the series. */
export const SeriesBlock = ({ series, onTeam, onTap }: Props) => {
  const { homeWon, list } = series;
  const teams = [
    { name: series.homeName, logo: series.homeLogo, id: series.homeTeamId, score: series.homeScore, won: homeWon },
    {
      name: series.awayName,
      logo: series.awayLogo,
      id: series.awayTeamId,
      score: series.awayScore,
      won: homeWon === null ? null : !homeWon,
    },
  ];
  return (
    <div className="relative h-50 rounded-2 bg-[#f5f7fa] py-4 text-10">
      <button
        type="button"
        aria-label={`${series.homeName ?? ''}-${series.awayName ?? ''}`}
        className="touch-all"
        onClick={() => !!list?.length && onTap(series)}
      />
      {teams.map(({ name, logo, id, score, won }, i) => (
        <div
          key={i ? 'away' : 'home'}
          className={`flex h-21 items-center gap-2 px-4 ${won === false ? 'opacity-70' : ''}`}
        >
          <button
            type="button"
            aria-label={name ?? ''}
            className="relative flex h-20 w-18 items-end"
            onClick={() => onTeam(id)}
          >
            <NetworkImage src={logo} fallback="lq_placeholder.png" className="size-14" />
            {won && <span className="absolute top-0 right-0 rounded-1 bg-brand text-8 text-white leading-10">晋</span>}
          </button>
          <span className="min-w-0 flex-1 truncate">{name}</span>
          <span>{score}</span>
        </div>
      ))}
    </div>
  );
};
