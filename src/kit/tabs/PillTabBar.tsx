import { TabBar, type TabBarProps } from './TabBar';

/** Tabs in a grey pill, on which a white one slides to the selected tab. */
export const PillTabBar = (props: Pick<TabBarProps, 'labels' | 'index' | 'onIndex'>) => (
  <TabBar
    {...props}
    className="mx-12 h-37 rounded-full bg-[#f7f7f7] text-14"
    // The labels lie over the white pill.
    tabClass="touch-40 z-1 px-4"
    selectedClass="font-medium text-brand"
    unselectedClass="text-sub"
    indicator={<div className="absolute inset-2 rounded-full bg-white" />}
  />
);
