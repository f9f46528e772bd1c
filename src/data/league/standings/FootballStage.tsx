import { ZqCupBracket } from '../bracket/ZqCupBracket';
import { FootballTable } from './FootballTable';
import { FootballTie } from './FootballTie';
import { StandingTables } from './StandingTable';
import type { ZqLeagueStageEntity, ZqStageGroupEntity } from './ZqLeaguePointsEntity';

/** The bracket of a cup, or the groups of a stage. */
export function FootballStage({ stage: { road, list } }: { stage: ZqLeagueStageEntity }) {
  if (road) return <ZqCupBracket road={road} />;
  if (!list) return null;
  return <StandingTables groups={list} teams={list[0]?.standingList?.teamStanding?.length ?? 0} table={Group} />;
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
