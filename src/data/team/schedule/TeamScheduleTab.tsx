/*
 * Shows the matches of one year under a bar that picks the year and a filter. The bar and the list
 * are drawn inside the LoadingWidget of the years, so both read years.value as loaded. A choice in
 * the bar goes to the shared TeamScheduleController, and the observers redraw from its filters and
 * months. Once the list is in the page, a layout effect lets the controller scroll it to its
 * place.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { ChoiceButton } from '../../../kit/ChoiceButton';
import { useVisits } from '../../../kit/list/useVisits';
import { Scroller } from '../../../kit/Scroller';
import { fades } from '../../../kit/state/fades';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { SegmentedSelector } from '../../../kit/tabs/SegmentedSelector';
import { useTeam } from '../TeamController';
import { MonthCard } from './MonthCard';
import type { TeamScheduleController } from './TeamScheduleController';

interface Props {
  schedule: TeamScheduleController;
}

/** The matches of the team in a year, month by month. */
export const TeamScheduleTab = observer(() => {
  const { schedule } = useTeam();
  const { years } = schedule;
  return (
    <div className="flex h-full flex-col bg-[#f7f7f7]">
      <LoadingWidget load={years}>
        {() => (
          <>
            <FilterBar schedule={schedule} />
            <Matches schedule={schedule} />
          </>
        )}
      </LoadingWidget>
    </div>
  );
});

/**
 * Both selectors speak in positions of the server's lists. Filter 0 stands for all matches, so
 * choosing it clears the filter.
 */
const FilterBar = observer(({ schedule }: Props) => (
  <div className="flex shrink-0 items-center gap-5 bg-white py-5 pr-8 pl-12">
    <ChoiceButton
      title="选择年份"
      items={schedule.years.value!.map(({ year }) => year)}
      index={schedule.yearIndex}
      onIndex={index => void schedule.chooseYear(index)}
      className="h-24 w-58 shrink-0 border-transparent bg-[#f5f7fa] text-ink!"
    />
    <SegmentedSelector
      items={schedule.filters.map(({ label }) => label)}
      index={schedule.filterIndex}
      onChanged={index => schedule.chooseFilter(index)}
      flexible
      itemClass="h-24 px-15 text-14"
      otherClass="text-sub"
      className="min-w-0 flex-1"
    />
  </div>
));

const Matches = observer(({ schedule }: Props) => {
  const { years, yearIndex, matches, months } = schedule;
  useVisits(matches);
  // A year that the server counts as 0 passes 0 at once, even while months still holds the matches
  // of the year before it.
  return (
    <Scroller className="flex flex-col">
      <LoadingWidget load={matches} data={years.value![yearIndex]!.isEmpty ? 0 : months.length}>
        {() => <Months schedule={schedule} />}
      </LoadingWidget>
    </Scroller>
  );
});

const Months = observer(({ schedule }: Props) => {
  const list = useRef<HTMLDivElement>(null);
  // The effect below depends on this value, so begin runs after each new result and before the
  // browser paints, and no jump is seen. A mere renewal keeps its chosen year, and begin then
  // leaves the scroll position alone.
  const { value } = schedule.matches;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another year has other months
  useLayoutEffect(() => schedule.begin(list.current!), [schedule, value]);
  return (
    <div ref={list} className={`pb-50 ${fades}`} aria-busy={schedule.isAhead}>
      {schedule.months.map((month, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may send no name
        <MonthCard key={i} month={month} />
      ))}
    </div>
  );
});
