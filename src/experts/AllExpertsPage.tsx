import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AvatarNameLabel } from '../account/AvatarNameLabel';
import { FollowButton } from '../account/FollowButton';
import { PagedList } from '../core/PagedList';
import type { CellProps } from '../kit/list/GroupedList';
import { PagedRows } from '../kit/list/PagedRows';
import { PageFrame } from '../kit/PageFrame';
import { LoadingExpertList } from '../kit/state/LoadingExpertList';
import { Pager } from '../kit/tabs/Pager';
import { TabBar } from '../kit/tabs/TabBar';
import { useTabs } from '../kit/tabs/useTabs';
import { FeatureSwitches } from '../resources/FeatureSwitches';
import { sports } from '../sport/Sport';
import { ExpertApi } from './ExpertApi';
import type { ExpertEntity } from './ExpertEntity';

/** All experts of both sports. */
export default function AllExpertsPage({ args: start }: { args: number }) {
  const tabs = useTabs(start);
  return (
    <PageFrame
      title={<TabBar labels={sports.map(({ name }) => name)} {...tabs} className="h-44 text-18" tabClass="px-12" />}
      barClass="bg-transparent"
    >
      <Pager {...tabs}>
        {sports.map(({ id }) => (
          <AllExpertsView key={id} sportsId={id} />
        ))}
      </Pager>
    </PageFrame>
  );
}

function AllExpertsView({ sportsId }: { sportsId: number }) {
  const [experts] = useState(
    () =>
      new PagedList((page, how) => ExpertApi.getExpertAll(page, sportsId, how), {
        personal: 'partly',
        steady: true,
      }),
  );
  return <PagedRows list={experts} cell={ExpertCell} rowHeight={70} loadingView={<LoadingExpertList />} />;
}

const ExpertCell = observer(({ row: expert, first, last }: CellProps<ExpertEntity>) => (
  <div
    className={`mx-8 flex h-70 items-center justify-between gap-8 bg-white px-16 ${first ? 'rounded-t-8' : 'border-line border-t-[0.5px]'} ${last ? 'rounded-b-8' : ''}`}
  >
    <AvatarNameLabel
      logo={expert.expertLogo}
      userId={expert.id}
      name={expert.expertName}
      chips={FeatureSwitches.expertRecord ? [expert.firstTag, expert.secondTag] : []}
    />
    <FollowButton expertId={expert.id} focus={expert.isFocus} />
  </div>
));
