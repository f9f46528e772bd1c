import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { EmptyView } from '../../kit/state/EmptyView';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';
import { footballAnalysis } from './footballAnalysis';
import { MatchCards } from './MatchCards';
import { StandingsCard } from './StandingsCard';
import { ZqAnalysisController } from './ZqAnalysisController';

/** The tab 数据 of a football match: where its teams stand, what they have played and what comes next. */
export default observer(function ZqAnalysisView() {
  const match = useMatch();
  const analysis = useController(() => new ZqAnalysisController(match.id));
  const { answers, data, lists, standings } = analysis;
  return (
    <RefreshList onRefresh={answers.reload}>
      <LoadingWidget
        load={answers}
        data={analysis.isEmpty || 1}
        loadingView={<LateSpinner fill />}
        emptyView={<EmptyView fill />}
      >
        {() => (
          <>
            <AdBanner pageKey="match_zq_数据" className="mx-8 mt-8" eventId="ggw_bsxq_data" />
            {!standings.isEmpty && <StandingsCard standings={standings} />}
            <MatchCards
              sport={footballAnalysis}
              lists={lists}
              coming={{ home: data?.homeMatchList, guest: data?.guestMatchList }}
            />
            <div className="h-60 shrink-0" />
          </>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});
