import { observer } from 'mobx-react-lite';
import { RefreshList } from '../../../kit/list/RefreshList';
import { useVisits } from '../../../kit/list/useVisits';
import { SideMenu } from '../../../kit/SideMenu';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { onEvent } from '../../../platform/analytics';
import type { StatsController } from './StatsController';
import { StatsTable } from './StatsTable';

/** The rankings of a season: a menu of what can be ranked, and the one that is chosen. */
export const StatsTab = observer(({ stats }: { stats: StatsController }) => {
  const { kinds, sport, index, handle } = stats;
  // More matches may be over, which the table counts already.
  useVisits(stats.stats);
  if (!kinds.value?.length)
    return (
      <RefreshList onRefresh={kinds.reload} handle={handle}>
        <LoadingWidget load={kinds} />
      </RefreshList>
    );

  function choose(i: number) {
    const { eventId } = sport;
    if (eventId) onEvent(eventId, { [eventId]: kinds.value![i]!.value });
    stats.choose(i);
  }
  return (
    <div className="flex h-full">
      <SideMenu titles={kinds.value.map(({ value }) => value ?? '')} selectedIndex={index} onTap={choose} />
      <StatsTable key={index} stats={stats} />
    </div>
  );
});
