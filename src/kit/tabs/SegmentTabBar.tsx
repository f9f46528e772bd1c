import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { SegmentTab } from './SegmentTab';
import { SegmentTabController } from './SegmentTabController';

interface Props {
  labels: readonly ReactNode[];
  /** Where the bar starts; the taps move it on. */
  initialIndex?: number;
  /** Where the bar stands, if whoever uses it keeps the selection. */
  index?: number;
  /** Called for a tap on any tab, the selected one included. */
  onTap?: (index: number) => void;
  /** Bars of one tag share their selection. */
  tag?: string;
  selectedClass?: string;
  unselectedClass?: string;
  /** Whether the last tab ends in a round corner like the first one. */
  needEnd?: boolean;
  /** Whether the tabs that are not selected are as wide as if they were. */
  keepSize?: boolean;
  scrollable?: boolean;
  labelClass?: string;
}

/** Tabs of which the selected one merges into the white card below. */
export const SegmentTabBar = observer(
  ({
    labels,
    initialIndex = 0,
    index,
    onTap,
    tag,
    selectedClass = 'font-semibold text-ink',
    unselectedClass = 'text-sub',
    needEnd = true,
    keepSize = true,
    scrollable = false,
    labelClass = '',
  }: Props) => {
    const { signal } = usePage();
    const [selection] = useState(() => {
      const create = () => new SegmentTabController();
      const controller = tag === undefined ? create() : container.put('SegmentTabController', create, { tag, signal });
      controller.select(initialIndex);
      return controller;
    });
    const selected = index ?? selection.index;
    return (
      <div role="tablist" className={`isolate flex h-34 text-14 ${scrollable ? 'hide-bar overflow-x-auto' : ''}`}>
        {labels.map((label, i) => (
          <SegmentTab
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
            key={i}
            position={i === 0 ? 'start' : needEnd && i === labels.length - 1 ? 'end' : 'middle'}
            selected={i === selected}
            keepSize={keepSize}
            className={`${scrollable ? 'shrink-0' : 'flex-1'} ${i === selected ? selectedClass : unselectedClass}`}
            onTap={() => {
              selection.select(i);
              onTap?.(i);
            }}
          >
            {/* Over the curves beside it, which come close on narrow phones. */}
            <span className={`relative z-1 truncate ${scrollable ? '' : '-mx-10'} ${labelClass}`}>{label}</span>
          </SegmentTab>
        ))}
      </div>
    );
  },
);
