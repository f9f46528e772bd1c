import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Load } from '../../core/Load';
import { hasValue } from '../../core/text';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { LoadingWidget } from '../../kit/state/LoadingWidget';

export interface PanelProps {
  code: string;
  matchId: number;
}

export interface Teams {
  homeName: string | null;
  guestName: string | null;
  homeScore: string | null;
  guestScore: string | null;
}

interface Props {
  load: Load;
  /** Who plays whom, once that is known. */
  teams: Teams | null | undefined;
  children: () => ReactNode;
}

/** A page about a match, under the names of its teams. */
export const AiPanel = observer(({ load, teams, children }: Props) => (
  <PageFrame wide title={teams && <Title teams={teams} />} className="bg-white">
    <Scroller>
      <LoadingWidget load={load} data={1} emptyView={null}>
        {children}
      </LoadingWidget>
    </Scroller>
  </PageFrame>
));

function Title({ teams: { homeName, guestName, homeScore, guestScore } }: { teams: Teams }) {
  if (homeName === null || guestName === null) return null;
  const hasScore = hasValue(homeScore) && hasValue(guestScore);
  return (
    <span className="flex gap-4 pr-32 font-normal text-14 *:flex-1 *:truncate">
      <span className="text-right">{homeName}</span>
      <span className="flex-none!">{hasScore ? `${homeScore}:${guestScore}` : 'vs'}</span>
      <span className="text-left">{guestName}</span>
    </span>
  );
}
