import { rewriteTime } from '../../../core/DateFormatUtils';
import { pages } from '../../../core/pages';
import { openTeam } from '../../../sport/openMatch';
import { basketball } from '../../../sport/Sport';
import type { LqPlayoffSeriesEntity, Road } from '../standings/LqLeaguePointsEntity';
import { Bracket } from './Bracket';
import type { BracketRound, BracketTie } from './BracketTie';
import { LqSeriesGamesSheet } from './LqSeriesGamesSheet';
import { SeriesBlock } from './SeriesBlock';

/** The bracket of the playoffs. A tap on a team opens it, one on the score a sheet with the matches. */
export const LqPlayoffBracket = ({ road }: { road: Road }) => {
  const open = (id: number | null) => openTeam(basketball.id, id);
  const openSeries = (series: LqPlayoffSeriesEntity | undefined) =>
    void pages.popup('sheet', () => <LqSeriesGamesSheet series={series} />);

  function read(series: LqPlayoffSeriesEntity): BracketTie {
    const { homeScore, awayScore, homeName, awayName, homeLogo, awayLogo, homeTeamId, awayTeamId, list } = series;
    const date = rewriteTime(list?.[0]?.matchTime, 'MM/dd');
    const sideOf = (name: string | null, logo: string | null, id: number | null) => ({
      name: name ?? '',
      label: name ?? '待定',
      logo,
      onTap: () => open(id),
    });
    return {
      sides: [sideOf(homeName, homeLogo, homeTeamId), sideOf(awayName, awayLogo, awayTeamId)],
      homeWon: series.homeWon,
      score:
        homeScore === null ? (
          date && <span className="text-sub">{date}</span>
        ) : (
          <span className="font-semibold">{`${homeScore}-${awayScore ?? 0}`}</span>
        ),
      result: homeScore !== null && awayScore !== null && (
        <span className="font-bold text-22">{`${homeScore}-${awayScore}`}</span>
      ),
      onTap: () => list?.length && openSeries(series),
    };
  }
  /** In an incomplete round, each series has a gap before it. */
  function roundOf(list: readonly LqPlayoffSeriesEntity[] | null, size: number): BracketRound {
    const ties = (list ?? []).map(read);
    return ties.length === size ? ties : ties.flatMap(tie => [undefined, tie]);
  }
  const [final] = road.roadVs ?? [];
  const blocks = (places: readonly number[]) =>
    !!road.roadVs16?.length && (
      <div className="grid grid-cols-4 gap-5 px-8">
        {places.map(place => {
          const series = road.roadVs16!.findLast(({ sort }) => sort === place);
          return series ? (
            <SeriesBlock key={place} series={series} onTeam={open} onTap={openSeries} />
          ) : (
            <i key={place} />
          );
        })}
      </div>
    );
  return (
    <Bracket
      rounds={[roundOf(road.roadVs8, 4), roundOf(road.roadVs4, 2)]}
      final={final && read(final)}
      placeholder={basketball.placeholder}
      above={blocks([1, 2, 3, 4])}
      below={blocks([5, 6, 7, 8])}
      onFinal={() => openSeries(final)}
      homeCrown="left-0"
    />
  );
};
