import type { ReactNode } from 'react';
import { DateTabBar } from './DateTabBar';
import type { TabBarProps } from './TabBar';

interface Props extends Pick<TabBarProps, 'index' | 'onIndex' | 'swipe'> {
  dates: readonly Date[];
  /** Margin, fill and border of the box. */
  boxClass?: string;
  /** The fill behind the selected day. */
  selectedFill?: string;
  /** The colour of the selected day. */
  selectedColor?: string;
  marker?: ReactNode;
  markedIndexes?: readonly number[];
}

/** Days in a rounded box, the selected one on a filled block. By default the light look, red on white. */
export const BoxedDateTabBar = ({
  boxClass = 'mx-16 mt-12 border border-brand/20 bg-white',
  selectedFill = 'bg-linear-to-b from-[#f54d4f] to-[#f53c6a]',
  selectedColor = 'text-white',
  ...props
}: Props) => (
  <div className={`h-66 overflow-clip rounded-[7px] ${boxClass}`}>
    <DateTabBar
      layout="share"
      className="h-full text-12"
      tabClass="relative z-1"
      selectedClass={`font-medium ${selectedColor}`}
      indicator={<i className={`absolute inset-1 rounded-[7px] ${selectedFill}`} />}
      datePattern="dd"
      dateClass="pt-14 text-14"
      {...props}
    />
  </div>
);
