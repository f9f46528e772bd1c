/*
 * Draws a season's rounds as one refreshable list below a bar of rounds, with a shared
 * ScheduleController behind both. A choice in the bar goes through show and a scroll through
 * scrolled; either way the controller sets its index. Rounds hands the element that scrolls to
 * open once its rows are in the page, since the list can't be placed before that.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { type CellProps, GroupedList } from '../../../kit/list/GroupedList';
import { RefreshList } from '../../../kit/list/RefreshList';
import { scrollerOf } from '../../../kit/list/scroller';
import { useVisits } from '../../../kit/list/useVisits';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { RoundBar } from './RoundBar';
import { ScheduleCell } from './ScheduleCell';
import type { ScheduleController } from './ScheduleController';
import { matchHeight, type ScheduleRow } from './ScheduleLayout';

interface Props {
  schedule: ScheduleController;
}

/** All matches of a season, round by round, under a bar that leads through the rounds. */
export const ScheduleTab = observer(({ schedule }: Props) => {
  const { layout, handle } = schedule;
  const tab = useRef<HTMLDivElement>(null);
  // Undefined before a layout is there and 0 for a season without rounds. Both leave out the bar,
  // but only loading keeps a blank strip in its place.
  const count = layout.value?.rounds.length;
  useVisits(layout);
  return (
    <div ref={tab} className="flex h-full flex-col">
      {count ? (
        <RoundBar
          schedule={schedule}
          onRound={(round, slides) => schedule.show(tab.current!.querySelector('[data-scroller]')!, round, slides)}
        />
      ) : (
        layout.phase === 'loading' && <div className="h-38 shrink-0" />
      )}
      <div className="min-h-0 flex-1">
        <RefreshList onRefresh={layout.reload} handle={handle} onScroll={top => schedule.scrolled(top)}>
          <LoadingWidget load={layout} data={count}>
            {() => <Rounds schedule={schedule} />}
          </LoadingWidget>
        </RefreshList>
      </div>
    </div>
  );
});

const Rounds = observer(({ schedule }: Props) => {
  const list = useRef<HTMLDivElement>(null);
  // Read without a check, as open does too, so Rounds may be mounted only while a layout is
  // loaded.
  const layout = schedule.layout.value!;
  // Also on a return. While another season loads, there are no rounds; a list that is only renewed stays where it is.
  useLayoutEffect(() => schedule.open(scrollerOf(list.current!)), [schedule]);
  return (
    <div ref={list}>
      <GroupedList sections={[{ key: 'rows', rows: layout.rows }]} cell={ScheduleLine} rowHeight={matchHeight} />
    </div>
  );
});

/**
 * Only match rows have a match key, which tells the two kinds apart. The place counts within its
 * round, so shading starts anew below each heading: places 0, 1, 2 are white, grey, white.
 */
const ScheduleLine = ({ row }: CellProps<ScheduleRow>) =>
  'match' in row ? (
    <ScheduleCell match={row.match} shaded={row.place % 2 === 1} />
  ) : (
    <h2
      className="flex items-center justify-center px-16 font-medium text-13 text-brand"
      style={{ height: row.height }}
    >
      <span className="truncate">{row.title}</span>
    </h2>
  );
