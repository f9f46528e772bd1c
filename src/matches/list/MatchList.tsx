import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { type CellProps, GroupedList } from '../../kit/list/GroupedList';
import { RefreshList } from '../../kit/list/RefreshList';
import { shell } from '../../kit/shell';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { SkeletonSliverList } from '../../kit/state/SkeletonSliverList';
import { onEvent } from '../../platform/analytics';
import { AdBanner } from '../../resources/banner/AdBanner';
import { closedAds, mayShowAd } from '../../resources/banner/adSlots';
import type { QuickFilter } from '../filter/FilterChoice';
import type { ListKind, MatchRow } from '../sports/MatchSport';
import type { ListTraits } from './ListTraits';
import { LqMatchCell } from './LqMatchCell';
import type { MatchListController } from './MatchListController';
import { MatchListGroupHeader } from './MatchListGroupHeader';
import { ListContext } from './matchCard';
import { ZqMatchCell } from './ZqMatchCell';

/** Each gets the rows of its own sport. */
const cells = { zq: ZqMatchCell, lq: LqMatchCell } as Record<string, unknown>;

interface Props {
  list: MatchListController;
  /** Leads to the list of all matches, for a user who follows none. */
  onFollow?: () => void;
}

/** The matches of a list, by days unless it has only one. Its controller outlives it: its rows show at once again. */
export const MatchList = observer(({ list, onFollow }: Props) => {
  const refresh = () => {
    onEvent('bspd_sx');
    return list.matches.reload();
  };
  const cell = cells[list.tab.sport.key] as ComponentType<CellProps<MatchRow>>;
  const rows = () => (
    <ListContext value={list}>
      {list.date ? (
        <div className="pt-8">
          <GroupedList sections={[{ key: 'day', rows: list.showList }]} cell={cell} />
        </div>
      ) : (
        <GroupedList sections={list.sections} header={DayHeader} cell={cell} />
      )}
    </ListContext>
  );
  return (
    <RefreshList handle={list.refresh} onRefresh={refresh} onScroll={shell.onMatchScroll}>
      {ad(list.tab)}
      <LoadingWidget
        load={list.matches}
        data={list.showList.length}
        loadingView={list.showList.length ? rows() : <SkeletonSliverList />}
        emptyView={emptyView(list, onFollow)}
      >
        {rows}
      </LoadingWidget>
      {list.showList.length > 0 && <div className="h-80 shrink-0" />}
    </RefreshList>
  );
});

const DayHeader = ({ section }: { section: { date: Date } }) => <MatchListGroupHeader date={section.date} />;

/** Where the store keeps when the user has closed the ad of a list. */
const adSlots: Readonly<Record<ListKind, number>> = { hot: 0, all: 0, begin: 1, schedule: 2, end: 3, focus: 4 };

function ad({ sport, kind, names }: ListTraits) {
  const slotIndex = adSlots[kind];
  if (!mayShowAd(closedAds[sport.closedAds], slotIndex)) return null;
  const pageKey = sport.adKeys[kind] + (kind === 'hot' ? names.label : '');
  return <AdBanner pageKey={pageKey} slotIndex={slotIndex} eventId="ggw_bs" className="mx-8 mt-8" />;
}

function emptyView({ allList, filter, tab }: MatchListController, onFollow?: () => void) {
  if (onFollow && !allList?.length) {
    return <EmptyView text="暂无关注的比赛" buttonText="去关注" onTap={onFollow} fill />;
  }
  const { filterKinds, lotteryKind } = tab.sport;
  const texts: Partial<Record<QuickFilter, string>> = {
    yiji: '暂无一级比赛',
    jingcai: `暂无${filterKinds[lotteryKind]!.label}比赛`,
  };
  const text = texts[filter.quickFilter] ?? (tab.kind === 'begin' ? '没有进行中的比赛~' : '暂无比赛');
  return <EmptyView text={text} fill />;
}
