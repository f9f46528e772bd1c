import { ZqCupBracket } from '../bracket/ZqCupBracket';
import { FootballTable } from './FootballTable';
import { FootballTie } from './FootballTie';
import type { ZqLeagueStageEntity, ZqStageGroupEntity } from './ZqLeaguePointsEntity';

/** The bracket of a cup, or the groups of a stage. */
export const FootballStage = ({ stage: { road, list } }: { stage: ZqLeagueStageEntity }) =>
  road ? (
    <ZqCupBracket road={road} />
  ) : (
    // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
    list?.map((group, i) => <Group key={i} group={group} />)
  );

function Group({ group }: { group: ZqStageGroupEntity }) {
  const { scheduleList, standingList } = group;
  if (scheduleList?.length) {
    // biome-ignore lint/suspicious/noArrayIndexKey: a tie is its place
    return scheduleList.map((tie, i) => <FootballTie key={i} tie={tie} place={i} />);
  }
  // A table that is missing still has its head.
  return standingList?.teamStanding?.length !== 0 && <FootballTable group={group} />;
}
