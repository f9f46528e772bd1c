import { useLayoutEffect, useRef, useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { onEvent } from '../../platform/analytics';
import { RoundedButton } from '../RoundedButton';
import { DraggableSheet } from './DraggableSheet';
import './wheel.css';

interface Props {
  items: readonly string[];
  initialIndex: number;
  title: string;
  /** The event that a choice reports, with its place counted from 1. */
  eventId?: string;
}

const rowHeight = 36;

function Picker({ items, initialIndex, title, eventId }: Props) {
  const page = usePage();
  const wheel = useRef<HTMLDivElement>(null);
  // A text that was not found among the items has the index -1.
  const [index, setIndex] = useState(Math.max(0, initialIndex));

  useLayoutEffect(() => {
    wheel.current!.scrollTo({ top: initialIndex * rowHeight, behavior: 'instant' });
  }, [initialIndex]);

  function choose() {
    if (eventId) onEvent(eventId, { [eventId]: String(index + 1) });
    page.close(index);
  }

  return (
    <DraggableSheet title={title}>
      <h2 className="py-30 text-center text-16">{title}</h2>
      <div className="relative">
        <div className="absolute inset-x-9 top-1/2 h-36 -translate-y-1/2 rounded-8 bg-black/5" />
        <div
          ref={wheel}
          role="listbox"
          aria-label={title}
          tabIndex={0}
          className="wheel relative motion-safe:scroll-smooth"
          onScroll={({ currentTarget: { scrollTop } }) => setIndex(Math.round(scrollTop / rowHeight))}
        >
          {items.map((item, i) => (
            <div
              // biome-ignore lint/suspicious/noArrayIndexKey: a text may come twice
              key={i}
              role="option"
              tabIndex={-1}
              aria-selected={i === index}
              onClick={() => wheel.current!.scrollTo({ top: i * rowHeight })}
            >
              {item}
            </div>
          ))}
        </div>
      </div>
      <div className="flex gap-16 px-16 pt-30 pb-20">
        <RoundedButton className="h-44 w-full rounded-8 bg-[#f2f2f2] text-16 text-sub" onTap={() => page.close()}>
          取消
        </RoundedButton>
        <RoundedButton className="h-44 w-full rounded-8 bg-brand text-16 text-white" onTap={choose}>
          确定
        </RoundedButton>
      </div>
    </DraggableSheet>
  );
}

export const WheelPicker = {
  /** Lets the user turn a wheel to one of the texts, and answers its index; nothing when they cancel. */
  show: (items: readonly string[], initialIndex: number, title: string, options: { eventId?: string } = {}) =>
    pages.popup<number>('sheet', () => <Picker {...{ items, initialIndex, title }} {...options} />),
};
