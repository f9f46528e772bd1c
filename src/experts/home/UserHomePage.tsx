/*
 * Puts a home page together: bar, header, tab strip and the views of the tabs. It creates the
 * controller, which the parts below find through useHome. The controller's tabs give both the
 * labels and the views, in the same order, so one index fits both. A choice goes through the pager
 * to showTab, and the resulting tabIndex comes back to the pager.
 */
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { useController, usePage } from '../../core/PageStackView';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { NestedTabs } from '../../kit/tabs/NestedTabs';
import { TabBar } from '../../kit/tabs/TabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import type { ListType } from './homeTabs';
import { UserHomeBar } from './UserHomeBar';
import { UserHomeController } from './UserHomeController';
import { UserHomeHeader } from './UserHomeHeader';
import { UserListView } from './UserListView';
import { UserPlanFormView } from './UserPlanFormView';
import { UserPlanView } from './UserPlanView';

/** How far the page has been scrolled when the name has left it, and stands in the bar instead. */
const nameHeight = 160;

/** The home page of a user or expert: who it is, and what they publish. */
export default observer(function UserHomePage({ args: id }: { args: string }) {
  const { params } = usePage();
  const home = useController(() => new UserHomeController(id, params));
  const pager = useTabs(home.tabIndex, index => home.showTab(index));
  // One box for the life of the page, set on scrolling: at 160 the title is still hidden, at 161
  // it shows.
  const [showTitle] = useState(() => observable.box(false));
  useLoad(home.home);

  // With no tabs the strip is left out and NoTabs shows the state of the load instead. The views
  // are keyed by type and not by place, so a tab that comes in before others doesn't make React
  // take one list for another.
  const { tabs } = home;
  return (
    <div className="flex h-full flex-col bg-ground">
      <NestedTabs
        {...pager}
        isWaiting={home.home.phase === 'loading'}
        onFold={(_, scrollTop) => runInAction(() => showTitle.set(scrollTop > nameHeight))}
        bar={<UserHomeBar showTitle={showTitle} />}
        header={<UserHomeHeader />}
        tabs={
          tabs.length > 0 && (
            <TabBar
              layout="scroll"
              className="h-40 border-line border-t-[0.5px] bg-white text-15"
              tabClass="px-12"
              labels={tabs.map(({ title }) => title)}
              {...pager}
            />
          )
        }
      >
        {tabs.length ? tabs.map(({ type }) => <HomeTabView key={type} type={type} />) : <NoTabs home={home} />}
      </NestedTabs>
    </div>
  );
});

/**
 * Chooses the view by the tab's type. Both sports share one view and differ only in the number
 * they pass.
 */
const HomeTabView = ({ type }: { type: ListType }): ReactNode => {
  switch (type) {
    case 'soccer':
      return <UserPlanView sportsId={1} />;
    case 'basket':
      return <UserPlanView sportsId={2} />;
    case 'planForm':
      return <UserPlanFormView />;
    // The remaining types share a view that picks its request by type.
    default:
      return <UserListView type={type} />;
  }
};

/** Until the person is known. */
const NoTabs = ({ home: { home } }: { home: UserHomeController }) => (
  <RefreshList onRefresh={home.reload}>
    <LoadingWidget load={home} loadingView={<LoadingExpertList />} emptyView={null} />
  </RefreshList>
);
