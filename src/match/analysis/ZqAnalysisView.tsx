import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { useMatch } from '../detail/MatchDetailController';
import { AnalysisList } from './AnalysisList';
import { footballAnalysis } from './footballAnalysis';
import { StandingsCard } from './StandingsCard';
import { ZqAnalysisController } from './ZqAnalysisController';

export default observer(function ZqAnalysisView() {
  const match = useMatch();
  const { answers, data, isEmpty, lists, standings } = useController(() => new ZqAnalysisController(match.id));
  return (
    <AnalysisList
      load={answers}
      isEmpty={isEmpty}
      adKey="match_zq_数据"
      sport={footballAnalysis}
      lists={lists}
      coming={{ home: data?.homeMatchList, guest: data?.guestMatchList }}
    >
      {!standings.isEmpty && <StandingsCard standings={standings} />}
    </AnalysisList>
  );
});
