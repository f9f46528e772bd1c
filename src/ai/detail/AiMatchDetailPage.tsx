import { usePage } from '../../core/PageStackView';
import { toInt } from '../../core/text';
import { AppBar } from '../../kit/AppBar';
import { AiAssessPanel } from './AiAssessPanel';
import { AiRadarPanel } from './AiRadarPanel';
import { AiTrendPanel } from './AiTrendPanel';

const panels = {
  ld: AiRadarPanel,
  bl: AiRadarPanel,
  qs: AiTrendPanel,
  ps: AiTrendPanel,
  xx: AiAssessPanel,
  yj: AiAssessPanel,
};

/** What a model takes its verdict on a match from. */
export default function AiMatchDetailPage({ args: code }: { args: string | null }) {
  const matchId = toInt(usePage().params.id) ?? 0;
  // Only a link names another model: it leads nowhere but back.
  if (!code || !Object.hasOwn(panels, code)) return <AppBar />;
  const Panel = panels[code as keyof typeof panels];
  return <Panel code={code} matchId={matchId} />;
}
