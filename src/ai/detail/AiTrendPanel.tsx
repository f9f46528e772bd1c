import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { AiApi } from '../AiApi';
import { AiPanel, type PanelProps } from './AiPanel';
import { HandicapCharts } from './HandicapCharts';
import { OutcomeChart } from './OutcomeChart';

/** How the odds of a match have moved, from the first price to the kick-off. */
export const AiTrendPanel = observer(({ code, matchId }: PanelProps) => {
  const [load] = useState(() => new Loaded(how => AiApi.getLine(matchId, code, how), { personal: true }));
  const match = load.value?.matchInfo;
  return (
    <AiPanel load={load} teams={match && { ...match, homeScore: match.homeScore90, guestScore: match.guestScore90 }}>
      {line => (
        <div className="pt-40">{code === 'ps' ? <HandicapCharts line={line} /> : <OutcomeChart line={line} />}</div>
      )}
    </AiPanel>
  );
});
