import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { EmptyView } from '../../kit/state/EmptyView';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';
import { basketballAnalysis } from './basketballAnalysis';
import { ComparisonCard } from './ComparisonCard';
import { LqAnalysisController } from './LqAnalysisController';
import { MatchCards } from './MatchCards';

/** The tab 数据 of a basketball match: how its teams compare, what they have played and what comes next. */
export default observer(function LqAnalysisView() {
  const match = useMatch();
  const analysis = useController(() => new LqAnalysisController(match.id));
  const { answers, data, compare, lists } = analysis;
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
            <AdBanner pageKey="match_lq_数据" className="mx-8 mt-8" eventId="ggw_bsxq_data" />
            {(compare?.hasStandings || compare?.hasAverages) && <ComparisonCard compare={compare} />}
            <MatchCards
              sport={basketballAnalysis}
              lists={lists}
              coming={{ home: data?.homeFuture, guest: data?.awayFuture }}
            />
            <div className="h-60 shrink-0" />
          </>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});
