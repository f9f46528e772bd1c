import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useController } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';
import { MatchIntelligenceController } from './MatchIntelligenceController';
import type { MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import { OverseasReports } from './OverseasReports';
import type { RemarkSport } from './RemarkSport';

interface Props {
  sport: RemarkSport;
  /** What the sport shows of the report. */
  children: (report: MatchIntelligenceEntity) => ReactNode;
}

/** The tab 情报 of a match: the reports from overseas, and under them what is known of the match. */
export const RemarkPage = observer(({ sport, children }: Props) => {
  const match = useMatch();
  const { intelligence, secretList } = useController(() => new MatchIntelligenceController(match, sport));
  useLoad(secretList);
  useVisits(intelligence);
  return (
    <RefreshList onRefresh={intelligence.reload}>
      <LoadingWidget load={intelligence}>
        {report => (
          <>
            <AdBanner pageKey={`match_${match.sport.key}_爆料`} className="mx-8 mt-8" eventId="ggw_bsxq_bl" />
            <OverseasReports reports={secretList.value ?? []} />
            {children(report)}
            <div className="h-60 shrink-0" />
          </>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});
