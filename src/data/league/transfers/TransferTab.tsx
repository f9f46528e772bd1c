/*
 * Shows a menu of periods and teams beside the transfers that belong to the chosen entry. The
 * controller keeps the choice and derives `titles`, `index` and `rows` from it and from one load
 * of the whole season. A choice therefore only filters and sorts anew, without a call, and the
 * observer redraws.
 */
import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../../kit/AssetImage';
import { type CellProps, GroupedList } from '../../../kit/list/GroupedList';
import { RefreshList } from '../../../kit/list/RefreshList';
import { SideMenu } from '../../../kit/SideMenu';
import { EmptyView } from '../../../kit/state/EmptyView';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { onEvent } from '../../../platform/analytics';
import { PlayerLine } from '../../parts/PlayerLine';
import type { LeagueTransferController } from './LeagueTransferController';
import type { Transfers } from './LeagueTransferEntity';
import { TransferDetailSheet } from './TransferDetailSheet';

/**
 * Both the name of the event and the key of its value: `0` and `1` stand for the first two menu
 * entries, `2` for a tap on a transfer.
 */
const eventId = 'sjpd_zh/jf';

/** The transfers of a season: a menu of periods and teams, and those of the chosen one. */
export const TransferTab = observer(({ transfers }: { transfers: LeagueTransferController }) => {
  const { all, titles, index, rows } = transfers;
  // No titles means that nothing has come yet or that the answer has neither periods nor teams.
  // The list around it still allows a reload.
  if (!titles.length)
    return (
      <RefreshList onRefresh={all.reload}>
        <LoadingWidget load={all} />
      </RefreshList>
    );

  function choose(i: number) {
    // Only the first two are counted.
    if (i < 2) onEvent(eventId, { [eventId]: String(i) });
    // Runs for every entry, counted or not.
    transfers.choose(i);
  }
  // The `key` mounts a fresh list for another choice, so no state of the last one carries over. An
  // entry without transfers shows the empty view inside the list, where a refresh still works.
  return (
    <div className="flex h-full">
      <SideMenu titles={titles} selectedIndex={index} onTap={choose} />
      <div className="flex min-w-0 flex-1 flex-col">
        <div className="flex h-38 shrink-0 items-center px-8 text-12 text-sub">
          <span className="flex-1">球员</span>
          <span className="w-55 text-center">原球队</span>
          <span className="w-21" />
          <span className="w-55 text-center">新球队</span>
        </div>
        <div className="min-h-0 flex-1">
          <RefreshList key={index} onRefresh={all.reload}>
            {rows.length ? (
              <GroupedList sections={[{ key: 'rows', rows }]} cell={TransferCell} rowHeight={50} />
            ) : (
              <EmptyView fill />
            )}
          </RefreshList>
        </div>
      </div>
    </div>
  );
});

/**
 * The English name stands in where the Chinese one is null. The arrow, 13 wide with margins of 4,
 * fills the 21 left between the two team titles.
 */
const TransferCell = ({ row }: CellProps<Transfers>) => {
  function open() {
    onEvent(eventId, { [eventId]: '2' });
    TransferDetailSheet.show(row);
  }
  return (
    <button type="button" className="flex h-50 w-full items-center px-8 text-left text-12" onClick={open}>
      <PlayerLine photo={row.photo} name={row.nameChs ?? row.nameEn} detail={row.transferTypeCn} />
      <span className="line-clamp-2 w-55 shrink-0 text-balance break-all text-center">{row.fromTeamCn}</span>
      <AssetImage name="transfer_arrow.png" width={13} height={11} className="mx-4" />
      <span className="line-clamp-2 w-55 shrink-0 text-balance break-all text-center">{row.toTeamCn}</span>
    </button>
  );
};
