import type { ReactNode } from 'react';
import { Card } from '../../kit/Card';
import type { Sides } from '../detail/DetailSport';
import { SectionTitle } from '../parts/SectionTitle';
import type { AnalysisSport } from './AnalysisSport';
import { type ComingMatch, ComingMatches } from './ComingMatches';
import type { ListedMatch, PastKind, PastMatches } from './PastMatches';
import { PastMatchesView } from './PastMatchesView';

interface Props<Past extends ListedMatch> {
  sport: AnalysisSport<Past>;
  lists: Readonly<Record<PastKind, PastMatches<Past>>>;
  coming: Sides<readonly ComingMatch[] | null | undefined>;
}

const sides = ['home', 'guest'] as const;

/** What the teams of a match have played, against each other and lately, and what comes next. */
export function MatchCards<Past extends ListedMatch>({ sport, lists, coming }: Props<Past>) {
  const isShown = (count: number | null | undefined) => count != null && (count > 0 || sport.showsEmptyLists);
  const recent = sides.filter(side => isShown(lists[side].total));
  return (
    <>
      {!!lists.vs.total && (
        <Part icon="zedivede" title="两队交锋">
          <PastMatchesView sport={sport} list={lists.vs} />
        </Part>
      )}
      {recent.length > 0 && (
        <Part icon="recent" title="近期战绩">
          {recent.map(side => (
            <PastMatchesView key={side} sport={sport} list={lists[side]} />
          ))}
        </Part>
      )}
      {sides.some(side => isShown(coming[side]?.length)) && (
        <Part icon="future" title="近期比赛">
          {sides.map(side => (
            <ComingMatches key={side} side={side} teamId={lists[side].teamId} rows={coming[side] ?? []} />
          ))}
        </Part>
      )}
    </>
  );
}

const Part = ({ icon, title, children }: { icon: string; title: string; children: ReactNode }) => (
  <Card className="mx-8 mt-8 px-12">
    <SectionTitle icon={`match_data_${icon}.png`} title={title} />
    {children}
  </Card>
);
