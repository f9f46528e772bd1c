import { openMatch } from '../../../sport/openMatch';
import { basketball } from '../../../sport/Sport';
import type { LqPlayoffSeriesEntity, LqSeriesGameEntity } from '../standings/LqLeaguePointsEntity';
import { type Game, GamesSheet } from './GamesSheet';

const finished = 10;

/** A series with all its matches; none before the final is known. */
export function LqSeriesGamesSheet({ series }: { series: LqPlayoffSeriesEntity | undefined }) {
  const { name, homeName, homeLogo, awayName, awayLogo, homeScore, awayScore, list } = series ?? {};

  /** The teams take turns at home. */
  function readGame(game: LqSeriesGameEntity): Game {
    const isHome = game.awayTeamId === series!.awayTeamId;
    const scores = [game.homeScore, game.awayScore].map(points =>
      game.statusId === finished ? String(points ?? 0) : '-',
    );
    const [own, other] = isHome ? scores : scores.reverse();
    return {
      time: game.matchTime,
      scores: [own!, other!],
      isHome,
      onTap: game.id ? () => openMatch(basketball.id, game.id) : undefined,
    };
  }
  return (
    <GamesSheet
      teams={[
        { name: homeName ?? '', logo: homeLogo ?? null },
        { name: awayName ?? '', logo: awayLogo ?? null },
      ]}
      title={name ?? ''}
      score={awayScore == null ? 'vs' : `${homeScore ?? 0}-${awayScore}`}
      games={(list ?? []).map(readGame)}
      placeholder={basketball.placeholder}
    />
  );
}
