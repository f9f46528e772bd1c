/*
 * Draws the plans of one lobby tab as cards, one for each group, with an ad among them and a text
 * for an empty list. The LobbyTab supplies the list, the groups and the refresh handle, and
 * PagedRows renders the cards. These get the tab and its index through a context.
 */
import { observer } from 'mobx-react-lite';
import { createContext, useContext } from 'react';
import { User } from '../../account/User';
import { pages } from '../../core/pages';
import { Card } from '../../kit/Card';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { useVisits } from '../../kit/list/useVisits';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { AdBanner } from '../../resources/banner/AdBanner';
import type { LobbyTab } from './LobbyTab';
import { PlanGroupCell } from './PlanGroupCell';
import type { PlanGroup } from './PlanGroups';

interface Props {
  tab: LobbyTab;
  /** The place of the tab, by which its ads are found. */
  index: number;
}

/**
 * GroupCard is given to PagedRows as a component, so it cannot take the tab as a prop here. It
 * must be rendered inside LobbyPlans, since the value is null elsewhere.
 */
const PropsContext = createContext<Props | null>(null);

/** The plans under one tab of the lobby. */
export const LobbyPlans = observer((props: Props) => {
  const { tab } = props;
  const { plans, handle, choice } = tab;
  // What was seen before may have changed, and the user may have followed somebody.
  useVisits(plans);
  // The rows are groups and not single plans. Only the football tab has a choice, so the others
  // are never busy on that account.
  return (
    <PropsContext value={props}>
      <PagedRows
        list={plans}
        handle={handle}
        onRefresh={handle.load}
        sectionsOf={() => [{ key: 'groups', rows: tab.groups }]}
        cell={GroupCard}
        rowHeight={200}
        busy={choice?.isAhead ?? false}
        empty={<Nothing {...props} />}
        loadingView={<LoadingExpertList />}
      >
        <div className="h-8" />
      </PagedRows>
    </PropsContext>
  );
});

/**
 * The group before the ad is found by identity, not by key. With six groups or more the ad follows
 * the fourth; with five there is none.
 */
const GroupCard = observer(({ row: group }: CellProps<PlanGroup>) => {
  const { tab, index } = useContext(PropsContext)!;
  return (
    <>
      <Card className="mx-8 mb-8 px-12">
        <PlanGroupCell group={group} searchType={tab.searchType} />
      </Card>
      {group === tab.groupBeforeAd && (
        <AdBanner pageKey={`expert_${index}`} className="mx-8 mb-8" eventId="ggw_cj_zj" />
      )}
    </>
  );
});

/**
 * The cases are told apart by label, so these texts must match the labels given in
 * ExpertLobbyController. Under followed experts, a user who is logged in is led to more experts,
 * and one who is not to the login.
 */
const Nothing = observer(({ tab: { label } }: Props) => {
  const state =
    label !== '关注'
      ? { text: label === '免费' ? '暂无免费方案' : '暂无相关方案' }
      : User.isLogin
        ? {
            text: '关注专家暂无方案',
            buttonText: '关注更多专家',
            onTap: () => void pages.push('/expert/all', { args: 0 }),
          }
        : { text: '请登录后查看', buttonText: '去登录', onTap: () => void User.doLogin() };
  return <EmptyView {...state} imageWidth={100} fill />;
});
