import type { ReactNode } from 'react';
import type { Load } from '../../core/Load';
import { Card } from '../../kit/Card';
import { RefreshList } from '../../kit/list/RefreshList';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { AdBanner } from '../../resources/banner/AdBanner';
import type { Sides } from '../detail/DetailSport';
import { SectionTitle } from '../parts/SectionTitle';
import type { AnalysisSport } from './AnalysisSport';
import { type ComingMatch, ComingMatches } from './ComingMatches';
import type { ListedMatch, PastKind, PastMatches } from './PastMatches';
import { PastMatchesView } from './PastMatchesView';

interface CardsProps<Past extends ListedMatch> {
  sport: AnalysisSport<Past>;
  lists: Readonly<Record<PastKind, PastMatches<Past>>>;
  coming: Sides<readonly ComingMatch[] | null | undefined>;
}

interface Props<Past extends ListedMatch> extends CardsProps<Past> {
  load: Load;
  isEmpty: boolean;
  adKey: string;
  /** How the teams compare. */
  children: ReactNode;
}

/** The tab 数据 of a match: how its teams compare, what they have played and what comes next. */
export const AnalysisList = <Past extends ListedMatch>({ load, isEmpty, adKey, children, ...cards }: Props<Past>) => (
  <RefreshList onRefresh={load.reload}>
    <LoadingWidget load={load} data={isEmpty} loadingView={<LateSpinner fill />}>
      {() => (
        <>
          <AdBanner pageKey={adKey} className="mx-8 mt-8" eventId="ggw_bsxq_data" />
          {children}
          <MatchCards {...cards} />
          <div className="h-60 shrink-0" />
        </>
      )}
    </LoadingWidget>
  </RefreshList>
);

const sides = ['home', 'guest'] as const;

function MatchCards<Past extends ListedMatch>({ sport, lists, coming }: CardsProps<Past>) {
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
