import { useState } from 'react';
import { PagedList } from '../core/PagedList';
import { PagedRows } from '../kit/list/PagedRows';
import { useVisits } from '../kit/list/useVisits';
import { LoadingExpertList } from '../kit/state/LoadingExpertList';
import { FadingAppBarScaffold } from '../resources/scaffold/FadingAppBarScaffold';
import { SubsApi } from './SubsApi';
import { SubsExpertCard } from './SubsExpertCard';

/** The experts whose articles can be subscribed to. */
export default function SubsListPage() {
  const [experts] = useState(() => new PagedList(SubsApi.getSubsList, { personal: true }));
  // One of them may have been subscribed to.
  useVisits(experts);
  return (
    <FadingAppBarScaffold bannerKey="subs" title={<span className="sr-only">专家订阅</span>} needScroll>
      <PagedRows
        list={experts}
        cell={SubsExpertCard}
        empty={null}
        loadingView={<LoadingExpertList />}
        rowHeight={150}
        bodyClass="pb-[env(safe-area-inset-bottom)]"
      />
    </FadingAppBarScaffold>
  );
}
