import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { MatchTabController } from '../../controller/match/list/MatchTabController';
import { container } from '../../core/Container';
import { lifecycle } from '../../platform/lifecycle';
import { Pager } from '../../widgets/tabs/Pager';
import { TabBar } from '../../widgets/tabs/TabBar';
import { ZqListView } from './ZqListView';

const reloadTime = 10_000;

/** The tab "赛事". The list on show reloads while it can be seen: a covered page runs no effects. */
export default observer(function MatchTabView() {
  const [tab] = useState(() => container.put('MatchTabController', () => new MatchTabController()));

  useEffect(() => {
    const timer = setInterval(() => lifecycle.visible && void tab.getMatchController()?.getMatch(), reloadTime);
    return () => clearInterval(timer);
  }, [tab]);

  return (
    <div className="flex h-full flex-col bg-ground pt-[env(safe-area-inset-top)]">
      <TabBar labels={tab.zqLabels} index={tab.zqIndex} onIndex={index => tab.changeTab(index)} />
      <Pager index={tab.zqIndex} onIndex={index => tab.changeTab(index)}>
        <ZqListView matchType="all" tag="matchFilterTagAll" />
        <ZqListView matchType="begin" tag="matchFilterTagBegin" />
      </Pager>
    </div>
  );
});
