import { ZqCupBracket } from '../bracket/ZqCupBracket';
import { FootballTable } from './FootballTable';
import { FootballTie } from './FootballTie';
import { useFirstTables } from './StandingTable';
import type { ZqLeagueStageEntity, ZqStageGroupEntity } from './ZqLeaguePointsEntity';

/** The bracket of a cup, or the groups of a stage. */
export const FootballStage = ({ stage: { road, list } }: { stage: ZqLeagueStageEntity }) =>
  road ? <ZqCupBracket road={road} /> : list && <Groups groups={list} />;

function Groups({ groups }: { groups: readonly ZqStageGroupEntity[] }) {
  const { shown, minHeight } = useFirstTables(groups, groups[0]?.standingList?.teamStanding?.length ?? 0);
  return (
    <div style={{ minHeight }}>
      {shown.map((group, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
        <Group key={i} group={group} />
      ))}
    </div>
  );
}

function Group({ group }: { group: ZqStageGroupEntity }) {
  const { scheduleList, standingList } = group;
  if (scheduleList?.length) {
    // biome-ignore lint/suspicious/noArrayIndexKey: a tie is its place
    return scheduleList.map((tie, i) => <FootballTie key={i} tie={tie} place={i} />);
  }
  // A table that is missing still has its head.
  return standingList?.teamStanding?.length !== 0 && <FootballTable group={group} />;
}
