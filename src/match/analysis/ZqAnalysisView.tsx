import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useController } from '../../core/PageStackView';
import { Card } from '../../kit/Card';
import { RefreshList } from '../../kit/list/RefreshList';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';
import { SectionTitle } from '../detail/SectionTitle';
import { ComingMatches } from './ComingMatches';
import { football } from './football';
import { PastMatchesView } from './PastMatchesView';
import { StandingsCard } from './StandingsCard';
import { ZqAnalysisController } from './ZqAnalysisController';

/** The tab 数据 of a football match: where its teams stand, what they have played and what comes next. */
export default observer(function ZqAnalysisView() {
  const match = useMatch();
  const analysis = useController(() => new ZqAnalysisController(match.id));
  const { answers, data, lists, standings } = analysis;
  return (
    <RefreshList onRefresh={answers.reload}>
      <LoadingWidget load={answers} data={analysis.isEmpty || 1} emptyView={<EmptyView fill />}>
        {() => (
          <>
            <AdBanner pageKey="match_zq_数据" className="mx-8 mt-8" eventId="ggw_bsxq_data" />
            {!standings.isEmpty && <StandingsCard standings={standings} />}
            {!!data?.vsList?.length && (
              <Part icon="zedivede" title="两队交锋">
                <PastMatchesView sport={football} list={lists.vs} />
              </Part>
            )}
            {(data?.homeVsList || data?.guestVsList) && (
              <Part icon="recent" title="近期战绩">
                {data.homeVsList && <PastMatchesView sport={football} list={lists.home} />}
                {data.guestVsList && <PastMatchesView sport={football} list={lists.guest} />}
              </Part>
            )}
            {(data?.homeMatchList || data?.guestMatchList) && (
              <Part icon="future" title="近期比赛">
                <ComingMatches sport={football} side="home" teamId={data.homeId} rows={data.homeMatchList ?? []} />
                <ComingMatches sport={football} side="guest" teamId={data.guestId} rows={data.guestMatchList ?? []} />
              </Part>
            )}
            <div className="h-60 shrink-0" />
          </>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});

const Part = ({ icon, title, children }: { icon: string; title: string; children: ReactNode }) => (
  <Card className="mx-8 mt-8 px-12">
    <SectionTitle icon={`match_data_${icon}.png`} title={title} />
    {children}
  </Card>
);
