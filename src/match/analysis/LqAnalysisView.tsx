import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { useMatch } from '../detail/MatchDetailController';
import { AnalysisList } from './AnalysisList';
import { basketballAnalysis } from './basketballAnalysis';
import { ComparisonCard } from './ComparisonCard';
import { LqAnalysisController } from './LqAnalysisController';

export default observer(function LqAnalysisView() {
  const match = useMatch();
  const { answers, compare, data, isEmpty, lists } = useController(() => new LqAnalysisController(match.id));
  return (
    <AnalysisList
      load={answers}
      isEmpty={isEmpty}
      adKey="match_lq_数据"
      sport={basketballAnalysis}
      lists={lists}
      coming={{ home: data?.homeFuture, guest: data?.awayFuture }}
    >
      {(compare?.hasStandings || compare?.hasAverages) && <ComparisonCard compare={compare} />}
    </AnalysisList>
  );
});
