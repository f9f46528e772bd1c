/*
 * Describes the rankings of teams, football players and basketball players as `StatsSport` values,
 * which the controller, the tab and the table go by. Each ties the entity that reads the answer to
 * a component that draws its rows' names, so `type` and `Name` must change together. Teams share
 * one description for both sports, made from the sport given, while players have one for each, as
 * their rows differ in fields.
 */
import { NetworkImage } from '../../../kit/NetworkImage';
import { onEvent } from '../../../platform/analytics';
import { openTeam } from '../../../sport/openMatch';
import type { Sport } from '../../../sport/Sport';
import { PlayerLine } from '../../parts/PlayerLine';
import {
  LeaguePlayerStatsEntity,
  LeagueTeamStatsEntity,
  type LeagueTeamStatsRowEntity,
  LqLeaguePlayerStatsEntity,
  type LqLeaguePlayerStatsRowEntity,
  type ZqLeaguePlayerStatsRowEntity,
} from './StatsEntity';
import type { StatsSport } from './StatsSport';

const TeamName = ({ row: { teamLogo, teamName } }: { row: LeagueTeamStatsRowEntity }) => (
  <>
    <NetworkImage src={teamLogo} className="size-24" />
    <span className="ml-8 line-clamp-2 text-balance min-w-0 flex-1">{teamName}</span>
  </>
);

/** The teams of a league; a tap opens one. */
export const teamStats = ({ id, index }: Sport): StatsSport<LeagueTeamStatsRowEntity> => ({
  ranked: 'team',
  sportIndex: index,
  type: LeagueTeamStatsEntity,
  showsAll: false,
  // Only the last column shows, so one width does for whatever title it has.
  widthOf: () => 50,
  Name: TeamName,
  eventId: 'zqsjpd_qdb',
  open({ vtlTeamId }) {
    onEvent('sjpd_qdxq', { sjpd_qdxq: '4' });
    openTeam(id, vtlTeamId);
  },
  tellsEmpty: false,
});

export const footballPlayers: StatsSport<ZqLeaguePlayerStatsRowEntity> = {
  ranked: 'player',
  sportIndex: 0,
  type: LeaguePlayerStatsEntity,
  showsAll: false,
  widthOf: () => 70,
  // A missing position or team leaves an empty text, where the template would otherwise print
  // `null`.
  Name: ({ row: { playerLogo, playerName, playerPosition, teamLogo, teamName } }) => (
    <PlayerLine
      photo={playerLogo}
      badge={
        <NetworkImage src={teamLogo} fallback="zq_placeholder.png" className="absolute right-0 bottom-0 size-16" />
      }
      name={playerName}
      detail={`${playerPosition ?? ''} ${teamName ?? ''}`}
    />
  ),
  note: '进球数包含点球',
  eventId: 'zqsjpd_qyb',
  tellsEmpty: true,
};

export const basketballPlayers: StatsSport<LqLeaguePlayerStatsRowEntity> = {
  ranked: 'player',
  sportIndex: 1,
  type: LqLeaguePlayerStatsEntity,
  showsAll: true,
  // All columns show here, so their widths add up: 球队 and three others take 60 + 3 × 42 = 186.
  widthOf: title => (title === '球队' ? 60 : 42),
  // Missing figures read as 0: 21 points and 5 assists alone give `21分 0板 5助`.
  Name: ({ row: { playerLogo, playerName, playerPoints, playerRebounds, playerAssists } }) => (
    <PlayerLine
      photo={playerLogo}
      fallback="basket_team_logo.png"
      name={playerName}
      detail={`${playerPoints ?? 0}分 ${playerRebounds ?? 0}板 ${playerAssists ?? 0}助`}
    />
  ),
  tellsEmpty: true,
};
