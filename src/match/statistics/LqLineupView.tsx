import { observer } from 'mobx-react-lite';
import { useShared } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useReload } from '../../kit/list/useReload';
import { EmptyView } from '../../kit/state/EmptyView';
import { FailedView } from '../../kit/state/FailedView';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { AdBanner } from '../../resources/banner/AdBanner';
import { canChange } from '../detail/canChange';
import { useMatch } from '../detail/MatchDetailController';
import { BoxScores } from './BoxScores';
import { KeyPlayers } from './KeyPlayers';
import { LqLineupController } from './LqLineupController';
import { PeriodScores } from './PeriodScores';
import { ScoreTrend } from './ScoreTrend';
import { SuspendedPlayers } from './SuspendedPlayers';
import { TeamComparison } from './TeamComparison';

/** The tabs 统计 and 伤禁 of a basketball match, which are the same. */
export default observer(function LqLineupView() {
  const match = useMatch();
  const lineup = useShared(LqLineupController, () => new LqLineupController(match.id));
  useLoad(...lineup.loads);
  // The players' points belong to the score board's.
  const isOpen = () => canChange(match, lineup.detail);
  useReload(30, lineup.detail, isOpen);
  useReload(30, lineup.leaders, isOpen);
  useReload(30, lineup.players.home, isOpen);
  useReload(30, lineup.players.guest, isOpen);
  const { phase } = lineup;
  return (
    <RefreshList onRefresh={lineup.reload}>
      {phase === 'loading' && <LateSpinner fill />}
      {phase === 'failed' && <FailedView onRetry={lineup.reload} />}
      {phase === 'empty' && <EmptyView fill />}
      {phase === 'ready' && <Sections lineup={lineup} />}
    </RefreshList>
  );
});

const Sections = observer(({ lineup }: { lineup: LqLineupController }) => {
  const detail = lineup.detail.value;
  const [trend] = detail?.appMatchTrends ?? [];
  return (
    <div className="pb-50">
      <AdBanner pageKey="match_lq_统计" className="mx-8 mt-8" eventId="ggw_bsxq_tj" />
      {detail && trend && <ScoreTrend trend={trend} detail={detail} />}
      {detail && trend && <PeriodScores detail={detail} />}
      {!!detail?.appMatchItems?.length && <TeamComparison detail={detail} />}
      <KeyPlayers />
      {lineup.knowsPlayers ? (
        <>
          <BoxScores />
          <SuspendedPlayers />
        </>
      ) : (
        <LateSpinner className="mx-auto mt-20" />
      )}
    </div>
  );
});
