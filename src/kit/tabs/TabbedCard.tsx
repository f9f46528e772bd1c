import { type ReactNode, useState } from 'react';
import { SegmentTabBar } from './SegmentTabBar';

interface Props {
  tabs: readonly ReactNode[];
  /** One for each tab. */
  pages: readonly ReactNode[];
  selectedClass?: string;
  /** The tab that it opens on. */
  initialIndex?: number;
}

/** A white card under tabs, which shows the page of the selected one. */
export function TabbedCard({ tabs, pages, selectedClass, initialIndex = 0 }: Props) {
  const [index, setIndex] = useState(initialIndex);
  const corners = `${index === 0 ? '' : 'rounded-tl-8'} ${index === tabs.length - 1 ? '' : 'rounded-tr-8'}`;
  return (
    <div>
      <SegmentTabBar
        labels={tabs}
        initialIndex={initialIndex}
        onTap={setIndex}
        {...(selectedClass && { selectedClass })}
      />
      <div className={`overflow-clip rounded-b-8 bg-white shadow-[0_10px_12px_#0f499f0c] ${corners}`}>
        {pages[index]}
      </div>
    </div>
  );
}
