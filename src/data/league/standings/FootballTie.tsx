import { ScheduleCell } from '../schedule/ScheduleCell';
import { aggregateOf } from './aggregateOf';
import type { ZqKnockoutTieEntity } from './ZqLeaguePointsEntity';

/** Two teams of whom one goes on: their match, or both legs below what they come to. */
export const FootballTie = ({ tie, place }: { tie: ZqKnockoutTieEntity; place: number }) => {
  const [first, second] = tie.scheduleList ?? [];
  if (!second) return <ScheduleCell match={first} shaded={place % 2 === 1} />;
  return (
    <div className="px-8 pb-8">
      <div className="px-24">
        <ScheduleCell match={aggregateOf([first!, second])} shaded={false} colored={false} />
      </div>
      <div className="overflow-hidden rounded-8">
        <ScheduleCell match={first} shaded className="px-8" />
        <ScheduleCell match={second} shaded className="px-8" />
      </div>
    </div>
  );
};
