import { Card } from '../../kit/Card';
import { Stars } from '../../kit/Stars';
import type { MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import { Point } from './PointList';
import { RemarkSection } from './RemarkSection';

/** What the report recommends, how sure it is, and why; nothing when it recommends nothing. */
export function Recommendation({ report: { confident, stars, vsInfo } }: { report: MatchIntelligenceEntity }) {
  if (!confident && !vsInfo) return null;
  return (
    <RemarkSection icon="favor" title="心水建议">
      <Card className="px-12 py-16">
        {confident !== '' && (
          <div className="flex justify-between gap-8">
            <Point text={confident ?? ''} />
            <Stars level={stars} width={22} />
          </div>
        )}
        {vsInfo && <Point text={vsInfo} />}
      </Card>
    </RemarkSection>
  );
}
