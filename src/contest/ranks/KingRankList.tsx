import { observer } from 'mobx-react-lite';
import type { Loaded } from '../../core/Loaded';
import { type CellProps, GroupedList } from '../../kit/list/GroupedList';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import type { KingRankItemEntity } from './KingRankEntity';
import { columns, KingRankRow } from './KingRankRow';

/** The best three stand out, whatever places they share. */
const podium = 3;

/** Who has won how many tickets in a period. The user comes first. */
export const KingRankList = observer(({ rows: load }: { rows: Loaded<readonly KingRankItemEntity[]> }) => {
  useVisits(load);
  const [own, ...others] = load.value ?? [];
  return (
    <RefreshList
      onRefresh={load.reload}
      onLoad={others.length ? load.renew : undefined}
      more={false}
      noMoreText="没有更多用户"
      bodyClass="bg-white"
    >
      <LoadingWidget load={load} data={others.length} emptyView="暂无排名，快去预测吧">
        {() => (
          <div className="px-16 pt-4">
            <KingRankRow row={own!} className="rounded-8 bg-[#f8f8f8]!" />
            <div className={`${columns} h-40 text-12 text-sub`}>
              <span className="text-center">排名</span>
              <span className="pl-48">用户昵称</span>
              <span className="text-center">球票</span>
            </div>
            {others.slice(0, podium).map((row, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a place is its row
              <KingRankRow key={i} row={row} className="mb-8 rounded-8" />
            ))}
            <GroupedList sections={[{ key: 'others', rows: others.slice(podium) }]} cell={Other} rowHeight={64} />
          </div>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});

const Other = ({ row }: CellProps<KingRankItemEntity>) => (
  <KingRankRow row={row} className="border-line border-b-[0.5px]" />
);
