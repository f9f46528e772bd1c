import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { formatedString, isInToday } from '../../core/DateFormatUtils';
import { TabBar, type TabBarProps } from './TabBar';
import { TabIndicatorDecoration } from './TabIndicatorDecoration';

interface Props extends Omit<TabBarProps, 'labels'> {
  dates: readonly Date[];
  datePattern?: string;
  dateClass?: string;
  /** Lies in the top right corner of the tabs at `markedIndexes`, whose weekday makes way. */
  marker?: ReactNode;
  markedIndexes?: readonly number[];
}

const dot = <TabIndicatorDecoration indicatorBottom={4} indicatorWidth={1} thickness={4} />;

/** One tab for each day: "今天" or the weekday, and the date below. */
export const DateTabBar = observer(
  ({ dates, datePattern = 'MM/dd', dateClass = '', marker, markedIndexes = [], ...props }: Props) => (
    <TabBar
      layout="scroll"
      className="h-46 text-12"
      tabClass="relative px-16 pb-4"
      selectedClass="font-medium text-ink"
      indicator={dot}
      {...props}
      labels={dates.map((date, i) => (
        <span key={date.getTime()} className="flex flex-col items-center leading-none">
          <span className={marker && markedIndexes.includes(i) ? '-translate-x-8' : ''}>
            {isInToday(date) ? '今天' : formatedString(date, 'E')}
          </span>
          <span className={`pt-6 ${dateClass}`}>{formatedString(date, datePattern)}</span>
          {markedIndexes.includes(i) && marker}
        </span>
      ))}
    />
  ),
);
