import { Card } from '../../kit/Card';
import { footballRemark } from './footballRemark';
import { ImportantPoints } from './ImportantPoints';
import { linesOf, type MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import { MissingPlayers } from './MissingPlayers';
import { PointList } from './PointList';
import { Recommendation } from './Recommendation';
import { RemarkPage } from './RemarkPage';
import { RemarkSection } from './RemarkSection';
import { ScorePredictionBoard } from './ScorePredictionBoard';
import { SidePages } from './SidePages';

/** The tab 情报 of a football match. */
export default function ZqIntelligenceView() {
  return (
    <RemarkPage sport={footballRemark}>
      {report => (
        <>
          <SideTexts report={report} icon="worldwide" title="精选情报" part="News" />
          {(report.matchData || report.matchForecast) && (
            <RemarkSection icon="analysis" title="赛事解析">
              <Card className="flex flex-col gap-8 px-12 py-16">
                <PointList lines={linesOf(report.matchData)} title="赛事数据" />
                <PointList lines={linesOf(report.matchForecast)} title="赛事预测" />
              </Card>
            </RemarkSection>
          )}
          <ScorePredictionBoard report={report} />
          <SideTexts report={report} icon="strength" title="实力定位" part="Analysis" />
          <MissingPlayers report={report} sport={footballRemark} />
          <ImportantPoints report={report} />
          <Recommendation report={report} />
        </>
      )}
    </RemarkPage>
  );
}

interface SideTextsProps {
  report: MatchIntelligenceEntity;
  icon: string;
  title: string;
  part: 'News' | 'Analysis';
}

/** What the report says of each team on a subject; nothing when that is nothing. */
function SideTexts({ report, icon, title, part }: SideTextsProps) {
  if (!report[`home${part}`] && !report[`guest${part}`]) return null;
  return (
    <RemarkSection icon={icon} title={title}>
      <SidePages>{side => <PointList lines={linesOf(report[`${side}${part}`])} />}</SidePages>
    </RemarkSection>
  );
}
