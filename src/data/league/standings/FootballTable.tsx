/*
 * Fits a football group into the shared StandingTable. Ranks come from the rows themselves, with
 * "-" where one is missing, and zones from the group's qualifying list. A team with an explained
 * deduction also gets a button that lies beside the row's own button, not inside it, so a tap
 * there opens the dialog and not the team.
 */
import { AssetImage } from '../../../kit/AssetImage';
import { ConfirmDialog } from '../../../kit/dialog/ConfirmDialog';
import { openTeam } from '../../../sport/openMatch';
import { football } from '../../../sport/Sport';
import { type StandingColumn, StandingTable } from './StandingTable';
import type { ZqLeagueStandingEntity, ZqStageGroupEntity } from './ZqLeaguePointsEntity';

/**
 * StandingTable uses each title as a React key, so titles must differ, and gives heading and cells
 * the same width, which keeps them aligned.
 */
const columns: readonly StandingColumn<ZqLeagueStandingEntity>[] = [
  { title: '赛', width: 28, cell: row => row.totalCount ?? 0 },
  {
    title: '胜/平/负',
    width: 60,
    // Each missing count becomes 0 by itself: 5 wins, no draws given and 2 losses show as 5/0/2.
    cell: ({ winCount, drawCount, loseCount }) => `${winCount ?? 0}/${drawCount ?? 0}/${loseCount ?? 0}`,
  },
  { title: '进/失', width: 45, cell: ({ getScore, loseScore }) => `${getScore ?? 0}/${loseScore ?? 0}` },
  { title: '净', width: 28, cell: row => row.goalDifference ?? 0 },
  { title: '积分', width: 28, cell: row => row.integral ?? 0 },
];

/** Explains why a team has lost points. */
const Deduction = ({ explanation }: { explanation: string }) => (
  <button
    type="button"
    aria-label="扣分说明"
    className="touch-40 absolute! top-0 right-0 flex h-50 w-24 items-center pl-4"
    onClick={() => void ConfirmDialog.single('扣分说明', { content: explanation, confirmText: '我知道了' })}
  >
    <AssetImage name="question_mark.png" width={12} height={12} />
  </button>
);

/** The table of a group, or of a whole league. */
export const FootballTable = ({ group: { name, standingList } }: { group: ZqStageGroupEntity }) => (
  <StandingTable
    title={!name || name === '联赛' ? '球队' : name}
    rows={standingList?.teamStanding ?? []}
    zones={standingList?.qualifying ?? []}
    columns={columns}
    rankOf={({ rank }) => rank ?? '-'}
    placeholder={football.placeholder}
    onTeam={id => openTeam(football.id, id)}
    markOf={({ deductionExplainCn }) => deductionExplainCn && <Deduction explanation={deductionExplainCn} />}
  />
);
