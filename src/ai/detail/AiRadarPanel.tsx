import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { AiApi } from '../AiApi';
import { AiPanel, type PanelProps } from './AiPanel';
import type { AiRadarModelEntity } from './AiRadarModelEntity';
import { FigureCard } from './FigureCard';
import { RadarChart } from './RadarChart';

/** What a model's verdict on a match rests on. */
export const AiRadarPanel = observer(({ code, matchId }: PanelProps) => {
  const [load] = useState(() => new Loaded(how => AiApi.getRadar(matchId, code, how), { personal: true }));
  return (
    <AiPanel load={load} teams={load.value}>
      {verdict => <Verdict verdict={verdict} />}
    </AiPanel>
  );
});

function Verdict({ verdict: { aiIndex, aiIndexName, option, list } }: { verdict: AiRadarModelEntity }) {
  const figures = [
    ...(aiIndex ? [{ value: aiIndex, title: aiIndexName }] : []),
    ...(option === null ? [] : [{ value: option, title: '选项建议' }]),
  ];
  if (!figures.length) return null;
  return (
    <>
      <div className="flex justify-between px-18 pt-32 pb-9">
        {figures.map(({ value, title }) => (
          <FigureCard key={title}>
            <p className="text-18">{value}</p>
            <p className="text-14 text-sub">{title}</p>
          </FigureCard>
        ))}
      </div>
      <RadarChart axes={list ?? []} />
    </>
  );
}
