/*
 * Lays out a titled card with two columns, one for each side in the order the match's sport gives.
 * The children are a function that is called once per side and returns that side's elements.
 */
import type { ReactElement } from 'react';
import { Card } from '../../kit/Card';
import type { Side } from '../detail/DetailSport';
import { useMatch } from '../detail/MatchDetailController';
import { SectionTitle } from './SectionTitle';
import { SideLabel } from './SideLabel';

interface Props {
  icon: string;
  title: string;
  /** The players of a side; nothing when nobody knows them. */
  children: (side: Side) => readonly ReactElement[] | undefined;
}

/** Players of both teams beside each other. */
export const SidesCard = ({ icon, title, children }: Props) => (
  <Card className="mx-8 mt-8 px-12 pb-16">
    <SectionTitle icon={icon} title={title} />
    <div className="grid grid-cols-2 gap-16">
      {useMatch().sport.sides.map(side => {
        // An empty array writes 暂无数据, while undefined leaves the column with just its label. The
        // elements are drawn as an array, so the caller must give them keys.
        const players = children(side);
        return (
          <div key={side} className="min-w-0">
            <SideLabel side={side} className="mb-8 h-40 font-medium text-14" nameClass="line-clamp-2 text-balance" />
            {players?.length === 0 ? <p className="py-8 text-11 text-sub">暂无数据</p> : players}
          </div>
        );
      })}
    </div>
  </Card>
);
