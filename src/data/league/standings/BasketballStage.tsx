/*
 * Picks one view for a basketball stage by which of its fields are there: the bracket comes first,
 * then the matches, then the tables. Two sets of tables share a card with tabs, while a single set
 * gets a plain heading. With none of these, nothing is drawn.
 */
import { TabbedCard } from '../../../kit/tabs/TabbedCard';
import { LqPlayoffBracket } from '../bracket/LqPlayoffBracket';
import { ScheduleCell } from '../schedule/ScheduleCell';
import { BasketballTable } from './BasketballTable';
import type { LqLeagueStageEntity, Points } from './LqLeaguePointsEntity';
import { StandingTables } from './StandingTable';

/**
 * The order counts: 0 belongs to rankGroupList and 1 to rankGroupList2. A heading without tabs
 * cuts off the last two characters, so 常规赛排行 becomes 常规赛.
 */
const labels = ['常规赛排行', '分区排行'];

/** The playoffs, the matches of a stage, or its tables: those of the season and those of its divisions. */
export const BasketballStage = ({ stage }: { stage: LqLeagueStageEntity }) => {
  const { road, scheduleList, rankGroupList, rankGroupList2 } = stage;
  if (road) return <LqPlayoffBracket road={road} />;
  // An empty list passes this check too, so such a stage shows nothing rather than its tables.
  if (scheduleList) {
    // biome-ignore lint/suspicious/noArrayIndexKey: the server may send no id
    return scheduleList.map((match, i) => <ScheduleCell key={i} match={match} shaded={i % 2 === 1} />);
  }
  if (rankGroupList && rankGroupList2) {
    return (
      <div className="bg-[#f5f7fa]">
        <TabbedCard
          tabs={labels}
          pages={[<Tables key="season" groups={rankGroupList} />, <Tables key="divisions" groups={rankGroupList2} />]}
          selectedClass="font-semibold text-brand"
        />
      </div>
    );
  }
  const groups = rankGroupList ?? rankGroupList2;
  return (
    groups && (
      <>
        <h3 className="h-38 text-center font-semibold text-13 leading-38">
          {labels[rankGroupList ? 0 : 1]!.slice(0, -2)}
        </h3>
        <Tables groups={groups} />
      </>
    )
  );
};

const Tables = ({ groups }: { groups: readonly Points[] }) => (
  <StandingTables groups={groups} teams={groups[0]?.rankList?.length ?? 0} table={BasketballTable} />
);
