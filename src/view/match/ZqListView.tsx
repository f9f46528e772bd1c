import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ZqMatchListController, type ZqMatchType } from '../../controller/match/list/ZqMatchListController';
import { container } from '../../core/Container';
import { Utils } from '../../utils/Utils';
import { GroupedList } from '../../widgets/list/GroupedList';
import { RefreshList } from '../../widgets/list/RefreshList';
import { MatchListGroupHeader } from '../../widgets/MatchListGroupHeader';
import { EmptyView } from '../../widgets/state/EmptyView';
import { SkeletonSliverList } from '../../widgets/state/SkeletonSliverList';
import { ZqMatchCell } from './ZqMatchCell';

const emptyTexts: Record<ZqMatchType, string> = { all: '暂无比赛', begin: '没有进行中的比赛~' };

/** A list of football matches under day headers. Its controller outlives it, so that its rows show at once again. */
export const ZqListView = observer(({ matchType, tag }: { matchType: ZqMatchType; tag: string }) => {
  const [list] = useState(() =>
    container.put('ZqMatchListController', () => new ZqMatchListController(matchType, tag), { tag }),
  );
  const onRefresh = () => {
    Utils.onEvent('bspd_sx');
    return list.getMatch();
  };
  return (
    <RefreshList
      handle={list.refresh}
      onRefresh={onRefresh}
      onScroll={() => container.tryFind('NavigationController')?.onMatchPageScroll()}
    >
      {list.isFirstLoad && <SkeletonSliverList />}
      {!list.isFirstLoad && !list.sections.length && <EmptyView text={emptyTexts[matchType]} fill />}
      <GroupedList
        sections={list.sections}
        renderHeader={section => <MatchListGroupHeader date={section.date} />}
        renderRow={(match, { last }) => <ZqMatchCell match={match} list={list} last={last} />}
      />
    </RefreshList>
  );
});
