import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { Pager } from '../../kit/tabs/Pager';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import type { TeamController } from './TeamController';
import { TeamHeader } from './TeamHeader';

interface Props {
  team: TeamController;
}

/** The page of a team of either sport: who it is, above its tabs. */
export const TeamPage = observer(({ team }: Props) => {
  const { profile, tabs } = team;
  useLoad(profile);
  // Its latest results stand above the matches.
  useVisits(profile);
  const isGone = profile.phase === 'failed' && profile.failure?.isGone;
  return (
    <PageFrame className="bg-[#20232d]" barClass="bg-transparent text-white" leadingColor="white">
      <AssetImage
        name="team_header.png"
        className="absolute inset-x-0 top-0 -z-1 h-250 w-full object-cover object-bottom"
      />
      {!isGone && <TeamHeader team={team} />}
      <div className="flex min-h-0 flex-1 flex-col overflow-hidden rounded-t-10 bg-white">
        {tabs.length && !isGone ? <Tabs team={team} /> : <LoadingWidget load={profile} emptyView={null} />}
      </div>
    </PageFrame>
  );
});

const Tabs = observer(({ team }: Props) => {
  const { tabs } = team;
  const pager = useTabs(team.index, index => team.show(index));
  function tap(index: number) {
    onEvent('sjpd_qdxq', { sjpd_qdxq: String(index) });
    team.show(index);
  }
  return (
    <>
      <TabBar labels={tabs.map(({ title }) => title)} {...pager} onIndex={tap} className="h-40 shrink-0 text-16" />
      <Pager {...pager}>
        {tabs.map(({ title, View }) => (
          <View key={title} />
        ))}
      </Pager>
    </>
  );
});
