import { useEffect, useState } from 'react';
import { afterPaint } from '../../core/afterPaint';
import { AssetImage } from '../../kit/AssetImage';
import { onEvent } from '../../platform/analytics';
import { type QuickFilter, quickFilters } from '../filter/FilterChoice';
import type { MatchSport } from '../sports/MatchSport';

const icons: Readonly<Record<QuickFilter, string>> = {
  all: 'match_select_quanbu.png',
  yiji: 'match_select_yiji.png',
  jingcai: 'match_select_jingzu.png',
  qingbao: 'match_select_qingbao.png',
  guandian: 'match_select_guandian.png',
};

const names = { all: '全部', yiji: '一级', qingbao: '情报', guandian: '方案' };

const nameOf = (quick: QuickFilter, { filterKinds, lotteryKind }: MatchSport) =>
  quick === 'jingcai' ? filterKinds[lotteryKind]!.label : names[quick];

interface Props {
  sport: MatchSport;
  /** Until the list has loaded there is nothing to choose. */
  loading?: boolean;
  quickFilter: QuickFilter;
  onChange: (quickFilter: QuickFilter) => void;
}

/** Shows the quick filter of the list below it. A tap opens a panel with all of them, which closes by itself. */
export function QuickFilterBar({ sport, loading = false, quickFilter, onChange }: Props) {
  const [closing, setClosing] = useState<{ after: number; chosen: QuickFilter } | null>(null);
  const isOpen = !!closing && !loading;
  const { event } = sport;

  useEffect(() => {
    if (!closing) return;
    const timer = setTimeout(() => {
      onEvent(event, { [event]: 8 });
      setClosing(null);
    }, closing.after);
    return () => clearTimeout(timer);
  }, [closing, event]);

  function open() {
    onEvent(event, { [event]: 8 });
    setClosing({ after: 4000, chosen: quickFilter });
  }

  /** The panel answers at once; a slow phone takes longer to draw the other matches. */
  function choose(quick: QuickFilter) {
    setClosing({ after: 500, chosen: quick });
    afterPaint(() => onChange(quick));
  }

  const label = (quick: QuickFilter) => (
    <>
      <AssetImage name={icons[quick]} width={16} height={16} />
      {nameOf(quick, sport)}
    </>
  );

  return (
    <div className="pointer-events-none absolute right-[var(--beside,0px)] bottom-40 left-0 flex h-40 items-center justify-center text-13">
      <button
        type="button"
        data-closer
        aria-label={`快速筛选：${nameOf(quickFilter, sport)}`}
        aria-expanded={isOpen}
        className={`touch-40 absolute right-12 flex h-32 items-center gap-4 rounded-full bg-brand px-12 text-white shadow-card transition duration-300 ${isOpen ? '-translate-x-100 opacity-0' : 'pointer-events-auto'}`}
        onClick={open}
      >
        {label(quickFilter)}
      </button>
      {isOpen && (
        <div className="pointer-events-auto flex rounded-full border border-brand bg-white p-2 text-brand shadow-card transition-opacity duration-300 starting:opacity-0">
          {quickFilters.map(quick => (
            <button
              key={quick}
              type="button"
              aria-pressed={quick === closing.chosen}
              className="touch-40 flex h-32 min-w-50 items-center justify-center gap-4 rounded-full px-12 aria-pressed:bg-brand aria-pressed:text-white"
              onClick={() => choose(quick)}
            >
              {quick === closing.chosen ? label(quick) : nameOf(quick, sport)}
            </button>
          ))}
        </div>
      )}
    </div>
  );
}
