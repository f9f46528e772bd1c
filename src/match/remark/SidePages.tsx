import type { ReactNode } from 'react';
import { TabbedCard } from '../../kit/tabs/TabbedCard';
import { SideLabel } from '../detail/SideLabel';
import type { RemarkSport } from './RemarkSport';

interface Props {
  sport: RemarkSport;
  children: (side: 'home' | 'guest') => ReactNode;
}

/** A card with a page for each team. */
export const SidePages = ({ sport: { sides }, children }: Props) => (
  <TabbedCard
    tabs={sides.map(side => <SideLabel key={side} side={side} logoClass="size-20" className="justify-center" />)}
    pages={sides.map(side => (
      <div key={side} className="flex min-h-60 flex-col gap-8 px-12 py-16">
        {children(side)}
      </div>
    ))}
  />
);
