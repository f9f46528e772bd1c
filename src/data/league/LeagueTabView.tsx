import type { ReactNode } from 'react';
import { useLeague } from './LeagueContext';
import type { LeagueTab } from './LeagueDataController';
import { ScheduleTab } from './schedule/ScheduleTab';
import { StandingsTab } from './standings/StandingsTab';
import { StatsTab } from './statistics/StatsTab';
import { TransferTab } from './transfers/TransferTab';

/** What a tab of a league shows. */
export const LeagueTabView = ({ title }: { title: LeagueTab }): ReactNode => {
  const { schedule, players, teams, transfers } = useLeague();
  switch (title) {
    case '积分':
      return <StandingsTab />;
    case '赛程':
      return <ScheduleTab schedule={schedule} />;
    case '球员':
      return <StatsTab stats={players} />;
    case '球队':
      return <StatsTab stats={teams} />;
    case '转会':
      return <TransferTab transfers={transfers} />;
  }
};
