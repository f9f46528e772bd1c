import { observer } from 'mobx-react-lite';
import type { Day } from '../../kit/days/DayStrip';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import type { KingHomeController } from './KingHomeController';
import type { KingHomeEntity } from './KingHomeEntity';
import { KingMatchCard } from './KingMatchCard';

/** The matches of a day. */
export const KingDayView = observer(
  ({ day: { load }, home }: { day: Day<KingHomeEntity>; home: KingHomeController }) => {
    useVisits(load);
    const matches = load.value?.list ?? [];
    const reload = async () => (await Promise.all([load, ...home.loads, home.notices].map(load => load.reload())))[0];
    return (
      <RefreshList onRefresh={reload}>
        <LoadingWidget load={load} data={matches.length}>
          {() => (
            <div className="flex flex-col gap-12 px-16 pt-12 pb-[calc(16px+env(safe-area-inset-bottom))]">
              {matches.map(match => (
                <KingMatchCard key={match.id} match={match} />
              ))}
            </div>
          )}
        </LoadingWidget>
      </RefreshList>
    );
  },
);
