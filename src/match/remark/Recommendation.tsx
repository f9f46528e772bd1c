import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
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
            <Stars count={stars ?? 0} />
          </div>
        )}
        {vsInfo && <Point text={vsInfo} />}
      </Card>
    </RemarkSection>
  );
}

const Stars = ({ count }: { count: number }) => (
  <span role="img" aria-label={`${count}星`} className="flex shrink-0">
    {[1, 2, 3, 4, 5].map(star =>
      star <= count ? (
        <AssetImage key={star} name="match_info_star.png" width={22} tint="#e0402d" />
      ) : (
        <AssetImage key={star} name="match_info_star_border.png" width={22} />
      ),
    )}
  </span>
);
