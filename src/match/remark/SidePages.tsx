import type { ReactNode } from 'react';
import { TabbedCard } from '../../kit/tabs/TabbedCard';
import type { Side } from '../detail/DetailSport';
import { useMatch } from '../detail/MatchDetailController';
import { SideLabel } from '../parts/SideLabel';

/** A card with a page for each team. */
export function SidePages({ children }: { children: (side: Side) => ReactNode }) {
  const { sides } = useMatch().sport;
  return (
    <TabbedCard
      tabs={sides.map(side => <SideLabel key={side} side={side} logoClass="size-20" className="justify-center" />)}
      pages={sides.map(side => (
        <div key={side} className="flex min-h-60 flex-col gap-8 px-12 py-16">
          {children(side)}
        </div>
      ))}
    />
  );
}
