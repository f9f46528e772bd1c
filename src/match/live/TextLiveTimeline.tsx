import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';
import { isStill } from '../../core/isStill';
import { useFound } from '../../core/PageStackView';
import { type CellProps, GroupedList } from '../../kit/list/GroupedList';
import { useFirstScreen } from '../../kit/list/useFirstScreen';
import { ZqLiveController } from './ZqLiveController';
import type { ZqTextLiveEntity } from './ZqTextLiveEntity';

const fadeTime = 500;
/** Of a line that has room enough. */
const lineHeight = 45;

/** The match in words, the newest line on top. */
export const TextLiveTimeline = observer(() => {
  const { text } = useFound(ZqLiveController);
  const rows = text.value ?? [];
  const { shown, minHeight } = useFirstScreen(rows, lineHeight);
  const sections = useMemo(() => [{ key: 'text', rows: shown }], [shown]);

  useEffect(() => {
    const show = () => {
      for (const row of rows) row.isShown = true;
    };
    const timer = setTimeout(show, fadeTime);
    return () => clearTimeout(timer);
  }, [rows]);

  return (
    <div
      // The browser must hold on to a line that is read, and not to the upright one beside them.
      className="relative pt-10 before:absolute before:top-20 before:bottom-30 before:left-22 before:w-1 before:bg-[#cccccc] before:content-[''] before:[overflow-anchor:none]"
      style={{ minHeight }}
    >
      <GroupedList sections={sections} cell={TextLine} rowHeight={lineHeight} />
    </div>
  );
});

const TextLine = ({ row }: CellProps<ZqTextLiveEntity>) => (
  <div ref={element => fadeIn(element, row)} className="relative flex items-start pt-8 pr-12">
    <p className="h-20 w-44 shrink-0 bg-white text-center text-14 text-sub leading-20">{row.time}</p>
    <p className="min-w-0 flex-1 rounded-8 bg-[#f7f7f7] p-8 text-14 wrap-anywhere">{row.text}</p>
  </div>
);

/** Not by a style: that would start again whenever the tab comes back. */
function fadeIn(element: HTMLElement | null, row: ZqTextLiveEntity) {
  if (!element || row.isShown || isStill()) return;
  element.animate({ opacity: [0, 1] }, fadeTime);
}
