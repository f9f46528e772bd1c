import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Loaded } from '../../core/Loaded';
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

interface Props<T> {
  load: Loaded<T | null>;
  /** Who plays whom, once that is known. */
  teams: Teams | null | undefined;
  children: (value: T) => ReactNode;
}

/** A page about a match, under the names of its teams. */
export const AiPanel = observer(<T,>({ load, teams, children }: Props<T>) => (
  <PageFrame wide title={teams && <Title teams={teams} />} className="bg-white">
    <Scroller>
      <LoadingWidget load={load}>{children}</LoadingWidget>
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
