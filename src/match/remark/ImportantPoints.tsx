import type { MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import { PointList } from './PointList';
import { RemarkSection } from './RemarkSection';
import { SidePages } from './SidePages';

/** What speaks for each team and against it; nothing when the report has none of it. */
export function ImportantPoints({ report }: { report: MatchIntelligenceEntity }) {
  const hasPoints = (['home', 'guest'] as const).some(side =>
    Object.values(report.pointsOn(side)).some(({ length }) => length),
  );
  if (!hasPoints) return null;
  return (
    <RemarkSection icon="important" title="重要情报">
      <SidePages>
        {side => {
          const { favourable, neutral, unfavourable } = report.pointsOn(side);
          return (
            <>
              <PointList lines={favourable} title="有利情报" />
              <PointList lines={neutral} title="中立情报" />
              <PointList lines={unfavourable} title="不利情报" />
            </>
          );
        }}
      </SidePages>
    </RemarkSection>
  );
}
