import { TabBar, type TabBarProps } from './TabBar';

/** A choice of two words, under which a red pill slides. */
export const PillSwitch = (props: Pick<TabBarProps, 'labels' | 'index' | 'onIndex'>) => (
  <TabBar
    {...props}
    className="h-24 w-112 shrink-0 rounded-full bg-[#f7f7f7] text-12 *:last:duration-300"
    tabClass="touch-40 z-1"
    selectedClass="text-white"
    unselectedClass="text-sub"
    indicator={<div className="h-full rounded-full bg-brand" />}
  />
);
