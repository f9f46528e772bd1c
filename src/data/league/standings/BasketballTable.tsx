/*
 * Fits a basketball group into the shared StandingTable by giving it columns, zones and a way to
 * open a team. Ranks are counted from the order of the rows, so that order must already be the
 * standing.
 */
import { openTeam } from '../../../sport/openMatch';
import { basketball } from '../../../sport/Sport';
import type { LqLeagueStandingEntity, Points } from './LqLeaguePointsEntity';
import { type StandingColumn, StandingTable } from './StandingTable';

/**
 * "-3" becomes 3连败 and "4" becomes 4连胜. The first character is cut off unseen, so a minus has to
 * stand there.
 */
const streakOf = (streaks: string | null) =>
  !streaks ? '-' : streaks.includes('-') ? `${streaks.slice(1)}连败` : `${streaks}连胜`;

const columns: readonly StandingColumn<LqLeagueStandingEntity>[] = [
  { title: '胜/负', width: 60, cell: ({ won, lost }) => `${won ?? 0}/${lost ?? 0}` },
  { title: '胜率', width: 45, cell: ({ wonRate }) => `${((wonRate ?? 0) * 100).toFixed(1)}%` },
  { title: '胜差', width: 28, cell: ({ gameBack }) => gameBack ?? '0' },
  { title: '近况', width: 45, cell: ({ streaks }) => streakOf(streaks) },
];

/** The table of a group, or of a whole league. */
export const BasketballTable = ({ group: { name, lineList, rankList } }: { group: Points }) => (
  <StandingTable
    title={name || '球队'}
    rows={rankList ?? []}
    zones={lineList ?? []}
    columns={columns}
    rankOf={(_, place) => place + 1}
    placeholder="team_logo.png"
    onTeam={id => openTeam(basketball.id, id)}
  />
);
